import type { ReactNode } from "react";
import { StyleSheet, Text } from "react-native";
import Colors from "./Colors";
import { typography } from "./typography";

interface EmphasisProps {
  children: ReactNode;
}

export const Strong = ({ children }: EmphasisProps) => <Text style={typography.strong}>{children}</Text>;

/** Highlighted part of a title. Inherits the font size. */
export const Accent = ({ children }: EmphasisProps) => <Text style={styles.accent}>{children}</Text>;

const styles = StyleSheet.create({ accent: { color: Colors.FAINT_LOGO } });
