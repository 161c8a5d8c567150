import type { ComponentRef, ReactNode, Ref } from "react";
import {
  type KeyDownEvent,
  Platform,
  Pressable,
  type PressableProps,
  type Role,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from "react-native";
import { touchSize } from "../spacing";

export interface TouchableProps extends Omit<PressableProps, "style" | "children"> {
  ref?: Ref<ComponentRef<typeof View>>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Everything that can be pressed: dims while pressed, speaks as a button and is large enough to hit. */
export function Touchable({ style, ...rest }: TouchableProps) {
  return (
    <Pressable
      role="button"
      {...(rest.role && choiceRoles.has(rest.role) && spaceBar)}
      {...rest}
      style={({ pressed }) => [styles.reachable, style, pressed && styles.pressed]}
    />
  );
}

// In a browser, React Native's own controls answer to the space bar only as buttons.
const choiceRoles = new Set<Role>(["checkbox", "combobox", "radio", "switch", "tab"]);
const spaceBar = Platform.OS === "web" && {
  onKeyDown(event: KeyDownEvent) {
    if (event.nativeEvent.key !== " ") return;
    event.preventDefault();
    (event.currentTarget as unknown as HTMLElement).click();
  },
};

const styles = StyleSheet.create({
  reachable: { minWidth: touchSize, minHeight: touchSize, justifyContent: "center" },
  pressed: { opacity: 0.5 },
});
