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
import { usePress } from "./usePress";

export interface TouchableProps extends Omit<PressableProps, "style" | "children"> {
  ref?: Ref<ComponentRef<typeof View>>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** Tells that it is another one now, though it stands in the same place: its row, say. */
  shown?: unknown;
}

/** Everything that can be pressed: dims while pressed, speaks as a button and is large enough to hit. */
export function Touchable({ style, shown, onPress, ...rest }: TouchableProps) {
  const press = usePress(onPress, shown);
  return (
    <Pressable
      role="button"
      {...(rest.role && choiceRoles.has(rest.role) && spaceBar)}
      {...rest}
      onPress={press}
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
