import type { ReactNode } from "react";
import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { touchSize } from "../spacing";

export interface TouchableProps extends Omit<PressableProps, "style" | "children"> {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Everything that can be pressed: dims while pressed, speaks as a button and is large enough to hit. */
export function Touchable({ style, ...rest }: TouchableProps) {
  return (
    <Pressable
      role="button"
      {...rest}
      style={({ pressed }) => [styles.reachable, style, pressed && styles.pressed]}
    />
  );
}

const styles = StyleSheet.create({
  reachable: { minWidth: touchSize, minHeight: touchSize, justifyContent: "center" },
  pressed: { opacity: 0.5 },
});
