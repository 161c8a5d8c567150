/*
 * Sets content apart with a line on top and an optional heading. Without a title, the heading is
 * left out and takes no space.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { space, typography } from "../../components";
import Colors from "../../components/Colors";

/** One matter of a dashboard under its title, below a line. */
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

/**
 * The line belongs to the section itself, so the first section has one too.
 */
const styles = StyleSheet.create({
  section: {
    gap: space.m,
    paddingTop: space.l,
    borderTopWidth: 1,
    borderTopColor: Colors.CHANNEL_SEPARATOR_COLOR,
  },
});
