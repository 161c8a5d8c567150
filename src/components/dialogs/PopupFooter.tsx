import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Colors from "../Colors";
import { space } from "../spacing";

/** Below the content of a pop-up, also while that scrolls: as a rule the main button. */
export const PopupFooter = ({ children }: { children: ReactNode }) => (
  <View style={styles.footer}>{children}</View>
);

const styles = StyleSheet.create({
  footer: {
    gap: space.s,
    paddingHorizontal: space.l,
    paddingVertical: space.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.CHANNEL_SEPARATOR_COLOR,
  },
});
