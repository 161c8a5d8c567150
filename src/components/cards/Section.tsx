/*
 * Stacks its children under a line that separates them from what comes before, with an optional
 * heading on top. Without a title the line and the spacing remain.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import Colors from "../Colors";
import { space } from "../spacing";
import { typography } from "../typography";

export const Section = ({ title, children }: { title?: ReactNode; children: ReactNode }) => (
  <View style={styles.section}>
    {title && (
      <Text role="heading" style={typography.heading}>
        {title}
      </Text>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: {
    gap: space.m,
    paddingTop: space.l,
    borderTopWidth: 1,
    borderTopColor: Colors.CHANNEL_SEPARATOR_COLOR,
  },
});
