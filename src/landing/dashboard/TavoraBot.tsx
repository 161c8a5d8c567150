/*
 * Puts the buddy's picture beside a bubble that holds whatever the caller passes, from plain texts
 * to rendered HTML.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { radius, space } from "../../components";
import Colors, { withAlpha } from "../../components/Colors";
import Images from "../../components/Images";
import Picture from "../../components/Picture";

/** A message from the buddy. */
export const TavoraBot = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    <Picture of={Images.TAVORA_BOT_CIRCLE} style={styles.buddy} />
    <View style={styles.bubble}>{children}</View>
  </View>
);

/**
 * The bubble takes the width that the picture leaves. Its top left corner, next to the picture,
 * has a radius of its own.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: space.xs },
  buddy: { width: 50, height: 50 },
  bubble: {
    flex: 1,
    gap: space.xs,
    padding: space.m,
    borderRadius: radius.l,
    borderTopLeftRadius: radius.s,
    backgroundColor: withAlpha(Colors.LIGHT_BLUE, "16"),
  },
});
