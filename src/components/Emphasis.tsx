import type { ReactNode } from "react";
import { StyleSheet, Text } from "react-native";
import Colors from "./Colors";
import { typography } from "./typography";

interface EmphasisProps {
  children: ReactNode;
}

/** What a sentence stresses. */
export const Strong = ({ children }: EmphasisProps) => <Text style={typography.strong}>{children}</Text>;

/** Whom or what a title is about; the letters keep the size of those around them. */
export const Accent = ({ children }: EmphasisProps) => <Text style={styles.accent}>{children}</Text>;

const styles = StyleSheet.create({ accent: { color: Colors.FAINT_LOGO } });
