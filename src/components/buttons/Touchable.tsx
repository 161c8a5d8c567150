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
  /** Identifies the content, if the same button is reused for different content. See `usePress`. */
  shown?: unknown;
}

/** Base of everything that can be pressed: feedback, accessibility role and minimum touch size. */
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

// In browsers, React Native handles the space key only for the role "button".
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
