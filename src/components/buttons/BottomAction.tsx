/*
 * Pins buttons below a scrolling page, either one main button or a pair of steps. Both variants
 * put their content into `Fade`, which handles the safe area, the gradient and the maximum width,
 * so a change there affects both.
 */
import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import Colors, { withAlpha } from "../Colors";
import { Icon } from "../icons/Icon";
import { space } from "../spacing";
import { typography } from "../typography";
import { MainButton, type MainButtonProps } from "./MainButton";
import { Touchable } from "./Touchable";

/** Main button pinned below a scrolling page, with a gradient above it. */
export const BottomAction = (props: MainButtonProps) => (
  <Fade>
    <MainButton {...props} />
  </Fade>
);

/**
 * Either step may be missing, for example on the first or last page. If both are given, they are
 * stacked, back on the left above next on the right.
 */
interface Step {
  title: string;
  onPress: () => unknown;
}

/** Back and next buttons in the same place, for pages in a sequence. */
export const BottomSteps = ({ back, next }: { back?: Step; next?: Step }) => (
  <Fade>
    {back && (
      <Touchable onPress={back.onPress} style={styles.step}>
        <Icon name="chevron-back" size={22} color={Colors.BLACK} />
        <Text style={[typography.strong, styles.words]} maxFontSizeMultiplier={1.5}>
          {back.title}
        </Text>
      </Touchable>
    )}
    {next && (
      <Touchable onPress={next.onPress} style={[styles.step, styles.next]}>
        <Text style={[typography.strong, styles.words, styles.nextWords]} maxFontSizeMultiplier={1.5}>
          {next.title}
        </Text>
        <Icon name="chevron-forward" size={22} color={Colors.BLACK} />
      </Touchable>
    )}
  </Fade>
);

function Fade({ children }: { children: ReactNode }) {
  // The larger value wins instead of the sum: without an inset, `space.m` still separates the
  // button from the edge of the screen.
  const { bottom } = useSafeAreaInsets();
  // `box-none` lets touches beside the buttons through to the page, and the gradient ignores
  // touches altogether. The gradient starts from white with zero alpha, because a transparent
  // black could tint the blend grey.
  return (
    <View style={[styles.strip, { paddingBottom: Math.max(bottom, space.m) }]} pointerEvents="box-none">
      <LinearGradient
        colors={[withAlpha("#ffffff", "00"), "#ffffff"]}
        style={styles.fade}
        pointerEvents="none"
      />
      <View style={styles.column}>{children}</View>
    </View>
  );
}

/**
 * The negative margin pulls the strip up over the page, and the equal padding pushes the buttons
 * back down. The overlap is therefore exactly as high as `fade`.
 */
const styles = StyleSheet.create({
  strip: {
    // Overlaps only the padding at the end of the page, never its content.
    marginTop: -space.m,
    paddingTop: space.m,
    paddingHorizontal: space.l,
  },
  fade: { position: "absolute", top: 0, right: 0, left: 0, height: space.m },
  // On tablets no wider than on a phone.
  column: { alignSelf: "center", width: "100%", maxWidth: 480, gap: space.s },
  step: { flexDirection: "row", alignItems: "center", justifyContent: "flex-start", gap: space.xs },
  next: { justifyContent: "flex-end" },
  words: { flexShrink: 1 },
  nextWords: { textAlign: "right" },
});
