import type { ReactNode } from "react";
import { type DimensionValue, StyleSheet, View } from "react-native";
import { Strings, useLanguage } from "../../core/texts";
import Colors from "../Colors";
import { radius, space } from "../spacing";

interface PlaceholderProps {
  height: number;
  width?: DimensionValue;
  /** Half the height for something round. */
  corner?: number;
}

/** Keeps the place of something that is still loading, at its size, so that nothing jumps when it comes. */
export const Placeholder = ({ height, width = "100%", corner = radius.m }: PlaceholderProps) => (
  <View aria-hidden style={[styles.place, { height, width, borderRadius: corner }]} />
);

/** Speaks for all placeholders inside. */
export function Placeholders({ children }: { children: ReactNode }) {
  useLanguage();
  return (
    <View accessible role="progressbar" aria-label={Strings.APP_NOTICES.LOADING} style={styles.all}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { backgroundColor: Colors.IMAGE_BACKGROUND_COLOR, opacity: 0.6 },
  all: { alignSelf: "stretch", alignItems: "center", gap: space.m },
});
