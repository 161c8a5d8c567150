import type { ReactNode } from "react";
import { type DimensionValue, StyleSheet, View } from "react-native";
import { Strings, useLanguage } from "../../core/texts";
import Colors from "../Colors";
import { radius, space } from "../spacing";

interface PlaceholderProps {
  height: number;
  width?: DimensionValue;
  /** Corner radius. Half the height makes a circle. */
  corner?: number;
}

/** Skeleton with the size of the content that is loading, to avoid a layout shift. */
export const Placeholder = ({ height, width = "100%", corner = radius.m }: PlaceholderProps) => (
  <View aria-hidden style={[styles.place, { height, width, borderRadius: corner }]} />
);

/** One loading message for all placeholders inside, for screen readers. */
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
