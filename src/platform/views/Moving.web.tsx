/*
 * Translates animation styles written for phones into those of React Native for Web, so that the
 * browser runs them. `MovingView` flattens the style, turns the transform list of each keyframe
 * into a CSS string and passes the result to a plain `View`.
 */
import type { ComponentProps } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import type { MovingView as OnPhones } from "./Moving";

type Frame = { transform?: Record<string, string | number>[] };

/**
 * ["translateY", 20] becomes "translateY(20px)", while ["scale", 0.9] gets no unit: "scale(0.9)".
 */
const call = ([name, value]: [string, string | number]) =>
  `${name}(${typeof value === "number" && name.startsWith("translate") ? `${value}px` : value})`;

const frameInCss = ({ transform, ...rest }: Frame) => ({
  ...rest,
  ...(transform && { transform: transform.flatMap((each) => Object.entries(each).map(call)).join(" ") }),
});

/** Browsers animate with plain CSS, which keeps the animation library out of the web bundle. */
export function MovingView({ style, ...props }: ComponentProps<typeof OnPhones>) {
  const { animationName: frames, ...flat } = StyleSheet.flatten(style as ViewStyle) as {
    animationName?: Record<string, Frame>;
  };
  const animationKeyframes =
    frames && Object.fromEntries(Object.entries(frames).map(([at, frame]) => [at, frameInCss(frame)]));
  const { moving } = StyleSheet.create({
    moving: { ...flat, ...(animationKeyframes && { animationKeyframes }) } as ViewStyle,
  });
  return <View {...(props as ComponentProps<typeof View>)} style={moving} />;
}

const lessMotion = matchMedia("(prefers-reduced-motion: reduce)");

/**
 * Read at each render; a change of the setting doesn't cause one by itself.
 */
export const useReducedMotion = () => lessMotion.matches;
