import { Pressable, type StyleProp, type ViewStyle } from "react-native";
import { usePress } from "../buttons/usePress";

interface BackdropProps {
  onPress?: () => void;
  style: StyleProp<ViewStyle>;
}

/** The area around a pop-up. A touch closes the pop-up; keyboards and screen readers skip it. */
export function Backdrop({ onPress, style }: BackdropProps) {
  const press = usePress(onPress);
  return (
    <Pressable onPress={press} style={style} accessible={false} aria-hidden focusable={false} tabIndex={-1} />
  );
}
