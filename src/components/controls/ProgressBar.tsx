/*
 * Draws a horizontal bar whose filled part takes a percentage of the track's width. `percentOf`
 * turns the progress into one number that serves both the screen reader and the width, so the two
 * agree. The filled part either grows from 0 or glides to a new width, and with reduced motion it
 * does neither.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { MovingView, useReducedMotion } from "../../platform/views/Moving";
import Colors from "../Colors";
import { useProjectColour } from "../projectColour";
import { radius } from "../spacing";
import { percentOf, spokenProgress } from "./spokenProgress";

interface ProgressProps {
  /** From 0 to 1. */
  progress: number;
  /** For screen readers. */
  label: string;
  /**
   * Replaces the project's colour.
   */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

interface ProgressBarProps extends ProgressProps {
  /** Initial animation from 0, in milliseconds. */
  filling?: number;
}

/** Animates changes of the value. */
export function ProgressBar({ progress, label, color, filling, style }: ProgressBarProps) {
  const projectColour = useProjectColour();
  const still = useReducedMotion();
  const percent = percentOf(progress);
  // `as const` keeps the type as a number with a percent sign, which `fill` requires, instead of a
  // plain string.
  const width = `${percent}%` as const;
  return (
    <View {...spokenProgress(percent, label)} style={[styles.track, style]}>
      <MovingView
        style={[
          styles.done,
          { width, backgroundColor: color ?? projectColour },
          !still && (filling ? fill(width, filling) : glide),
        ]}
      />
    </View>
  );
}

/**
 * Used when `filling` is missing or 0: only a change of width is animated, not the first
 * appearance.
 */
const glide = { transitionProperty: "width", transitionDuration: "200ms" } as const;
/**
 * The last keyframe equals the bar's own width, so nothing jumps when the animation ends and the
 * plain style applies again.
 */
const fill = (width: `${number}%`, duration: number) =>
  ({
    animationName: { from: { width: "0%" }, to: { width } },
    animationDuration: `${duration}ms`,
    animationTimingFunction: "ease-out",
  }) as const;

const styles = StyleSheet.create({
  track: {
    alignSelf: "stretch",
    height: 8,
    borderRadius: radius.pill,
    backgroundColor: Colors.IMAGE_BACKGROUND_COLOR,
    overflow: "hidden",
  },
  done: { height: "100%", borderRadius: radius.pill },
});
