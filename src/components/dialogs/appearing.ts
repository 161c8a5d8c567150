import { useReducedMotion } from "react-native-reanimated";

const growing = {
  animationName: { from: { transform: [{ scale: 0 }] }, to: { transform: [{ scale: 1 }] } },
  animationDuration: "180ms",
  animationTimingFunction: "ease-out",
} as const;

const rising = {
  animationName: {
    from: { opacity: 0, transform: [{ translateY: 24 }] },
    to: { opacity: 1, transform: [{ translateY: 0 }] },
  },
  animationDuration: "200ms",
  animationTimingFunction: "ease-out",
} as const;

/** How pop-ups and notices come in: at once for people who asked their phone for less motion. */
export function useAppearing(way: "growing" | "rising") {
  const still = useReducedMotion();
  if (still) return undefined;
  return way === "growing" ? growing : rising;
}
