/*
 * Plays an entry animation on a view around its children, picked by name from `ways`.
 */
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { MovingView, useReducedMotion } from "../../platform/views/Moving";

/**
 * Each way ends at full size and in the normal position, which is also how the view looks without
 * animation.
 */
const ways = {
  growing: {
    animationName: { from: { transform: [{ scale: 0 }] }, to: { transform: [{ scale: 1 }] } },
    animationDuration: "180ms",
    animationTimingFunction: "ease-out",
  },
  rising: {
    animationName: {
      from: { opacity: 0, transform: [{ translateY: 24 }] },
      to: { opacity: 1, transform: [{ translateY: 0 }] },
    },
    animationDuration: "200ms",
    animationTimingFunction: "ease-out",
  },
} as const;

interface AppearingProps {
  way: keyof typeof ways;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Animates pop-ups and notices, unless the user prefers reduced motion. */
export function Appearing({ way, style, children }: AppearingProps) {
  // With reduced motion, the style entry below becomes `false`, which React Native ignores, and
  // the content appears at once.
  const isStill = useReducedMotion();
  return <MovingView style={[style, !isStill && ways[way]]}>{children}</MovingView>;
}
