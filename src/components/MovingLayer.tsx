/*
 * Draws one image layer and moves it with the entry of `moves` that `motion` selects. The
 * animation belongs to the wrapping view, so the image and its optional copy move as one sheet.
 * `placing` is spread on both images, which keeps fit and position identical and lets the copy
 * continue the picture without a visible seam.
 */
import { Image, type ImageProps } from "expo-image";
import { StyleSheet } from "react-native";
import { MovingView, useReducedMotion } from "../platform/views/Moving";
import type { Layer } from "./Images";

type MovingLayerProps = Layer & { placing: Omit<ImageProps, "source" | "style"> };

/**
 * One layer of an animated picture. Stops after five seconds: longer animations would need a pause button to be
 * accessible.
 */
export function MovingLayer({ file, motion, placing }: MovingLayerProps) {
  // With reduced motion no animation style is applied, so the layer rests in the position its
  // animation starts from.
  const still = useReducedMotion();
  return (
    <MovingView style={[styles.sheet, still ? null : moves[motion]]}>
      <Image source={file} {...placing} style={styles.sheet} />
      {motion === "fall" || motion === "drift" ? (
        <Image source={file} {...placing} style={styles.sheetAbove} />
      ) : null}
    </MovingView>
  );
}

/**
 * The copy is as tall as the sheet and ends where the sheet begins. It stays out of view until the
 * layer moves down, provided that the parent clips its overflow, as the frame in `Picture` does.
 */
const styles = StyleSheet.create({
  sheet: StyleSheet.absoluteFill,
  sheetAbove: { position: "absolute", left: 0, right: 0, top: "-100%", height: "100%" },
});

/**
 * Percentages refer to the layer's own height. Halfway through, a layer 200 points high has moved
 * down by 100, and the lower half of the copy fills the gap at the top. At 100% the copy covers
 * the place where the sheet began, so the next run starts without a jump.
 */
const falling = {
  from: { transform: [{ translateY: "0%" }] },
  to: { transform: [{ translateY: "100%" }] },
} as const;

// Each animation ends in its initial state.
const moves = {
  turn: {
    animationName: { from: { transform: [{ rotate: "0deg" }] }, to: { transform: [{ rotate: "60deg" }] } },
    animationDuration: "5s",
    animationTimingFunction: "ease-out",
  },
  jump: {
    animationName: {
      "0%": { transform: [{ scale: 1 }] },
      "40%": { transform: [{ scale: 1.1 }] },
      "100%": { transform: [{ scale: 1 }] },
    },
    animationDuration: "1.25s",
    animationIterationCount: 4,
  },
  twinkle: {
    animationName: { "0%": { opacity: 1 }, "50%": { opacity: 0.2 }, "100%": { opacity: 1 } },
    animationDuration: "1s",
    animationIterationCount: 5,
  },
  sway: {
    animationName: {
      "0%": { transform: [{ translateY: "0%" }] },
      "50%": { transform: [{ translateY: "4%" }] },
      "100%": { transform: [{ translateY: "0%" }] },
    },
    animationDuration: "2.5s",
    animationIterationCount: 2,
  },
  fall: {
    animationName: falling,
    animationDuration: "2.5s",
    animationIterationCount: 2,
    animationTimingFunction: "linear",
  },
  drift: { animationName: falling, animationDuration: "5s", animationTimingFunction: "linear" },
} as const;
