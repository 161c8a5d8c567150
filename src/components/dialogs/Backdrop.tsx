import { Pressable, type StyleProp, type ViewStyle } from "react-native";
import { usePress } from "../buttons/usePress";

interface BackdropProps {
  onPress?: () => void;
  style: StyleProp<ViewStyle>;
}

/** What lies around a pop-up: fingers can close it there, keyboards and screen readers pass it by. */
export function Backdrop({ onPress, style }: BackdropProps) {
  const press = usePress(onPress);
  return (
    <Pressable onPress={press} style={style} accessible={false} aria-hidden focusable={false} tabIndex={-1} />
  );
}
