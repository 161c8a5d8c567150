import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

/**
 * Whatever a panel of the same screen may cover: it then hides it from screen readers, too. iPhones learn of it from
 * the panel's `aria-modal`.
 */
export const Behind = ({ covered, children }: { covered: boolean; children: ReactNode }) => (
  <View style={styles.whole} importantForAccessibility={covered ? "no-hide-descendants" : "auto"}>
    {children}
  </View>
);

const styles = StyleSheet.create({ whole: { flex: 1 } });
