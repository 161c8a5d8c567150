import type { ReactNode } from "react";
import { Pressable, StyleSheet } from "react-native";
import { space } from "../../components";

interface StepWordsProps {
  onPress: () => void;
  children: ReactNode;
}

/**
 * Description of a step, which also opens it when pressed. Not focusable: screen readers and keyboards use the button
 * beside it.
 */
export const StepWords = ({ onPress, children }: StepWordsProps) => (
  <Pressable accessible={false} focusable={false} tabIndex={-1} onPress={onPress} style={styles.words}>
    {children}
  </Pressable>
);

const styles = StyleSheet.create({ words: { flex: 1, gap: space.s } });
