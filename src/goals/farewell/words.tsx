import type { ReactNode } from "react";
import { StyleSheet, Text } from "react-native";
import { typography } from "../../components";
import Colors from "../../components/Colors";

/** What a sentence stresses. */
export const Strong = ({ children }: { children: ReactNode }) => (
  <Text style={typography.strong}>{children}</Text>
);

/** Whom a title speaks to or about; letters keep the size of what surrounds them. */
export const Accent = ({ children }: { children: ReactNode }) => (
  <Text style={styles.accent}>{children}</Text>
);

const styles = StyleSheet.create({ accent: { color: Colors.LOGO } });
