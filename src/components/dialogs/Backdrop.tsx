import { Pressable, type StyleProp, type ViewStyle } from "react-native";

interface BackdropProps {
  onPress?: () => void;
  style: StyleProp<ViewStyle>;
}

/** What lies around a pop-up: fingers can close it there, keyboards and screen readers pass it by. */
export const Backdrop = (props: BackdropProps) => (
  <Pressable {...props} accessible={false} aria-hidden focusable={false} tabIndex={-1} />
);
