import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

/**
 * Content that a panel of the same screen may cover. Hides it from Android screen readers; on iOS the panel does so
 * through `inFront`.
 */
export const Behind = ({ covered, children }: { covered: boolean; children: ReactNode }) => (
  <View style={styles.whole} importantForAccessibility={covered ? "no-hide-descendants" : "auto"}>
    {children}
  </View>
);

/** For the covering panel. Browsers need `aria-modal`, iOS needs `accessibilityViewIsModal`. */
export const inFront = { role: "dialog", "aria-modal": true, accessibilityViewIsModal: true } as const;

const styles = StyleSheet.create({ whole: { flex: 1 } });
