import { type ReactNode, useState } from "react";
import { StyleSheet, Text } from "react-native";
import { typography, useReadOut } from "../../components";
import Colors from "../../components/Colors";
import { MovingView, useReducedMotion } from "../../platform/views/Moving";

/** Slides in a page: the next one from below, the previous one from above. The first page isn't animated. */
export function PageMotion({ page, children }: { page: number; children: ReactNode }) {
  const still = useReducedMotion();
  const [shown, setShown] = useState({ page, from: 0 });
  if (shown.page !== page) setShown({ page, from: page > shown.page ? 80 : -80 });
  const motion = {
    animationName: {
      from: { opacity: 0, transform: [{ translateY: shown.from }] },
      "75%": { transform: [{ translateY: 0 }] },
      to: { opacity: 1, transform: [{ translateY: 0 }] },
    },
    animationDuration: "800ms",
    animationTimingFunction: "ease-in-out",
  } as const;
  return (
    <MovingView key={page} style={!still && motion}>
      {children}
    </MovingView>
  );
}

/** An error message that shakes once when it appears. */
export function ShakingFault({ children }: { children: string | undefined }) {
  const still = useReducedMotion();
  useReadOut(children);
  if (!children) return null;
  return (
    <MovingView key={children} role="alert" style={!still && shake}>
      <Text style={[typography.body, styles.fault]}>{children}</Text>
    </MovingView>
  );
}

const shake = {
  animationName: {
    "33%": { transform: [{ translateX: 10 }] },
    "66%": { transform: [{ translateX: -10 }] },
    to: { transform: [{ translateX: 0 }] },
  },
  animationDuration: "150ms",
  animationIterationCount: 5,
} as const;

const styles = StyleSheet.create({ fault: { color: Colors.ALERT_TEXT } });
