import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

/**
 * Whatever a panel of the same screen may cover: it then hides it from screen readers, too. iPhones learn of it from
 * the panel, which is marked as `inFront`.
 */
export const Behind = ({ covered, children }: { covered: boolean; children: ReactNode }) => (
  <View style={styles.whole} importantForAccessibility={covered ? "no-hide-descendants" : "auto"}>
    {children}
  </View>
);

/** For a View that covers the rest. Phones don't know the browsers' word for it. */
export const inFront = { role: "dialog", "aria-modal": true, accessibilityViewIsModal: true } as const;

const styles = StyleSheet.create({ whole: { flex: 1 } });
