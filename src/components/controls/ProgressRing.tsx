/*
 * Draws progress as an arc over a pale full circle. SVG circles start at the right, so the drawing
 * is turned by -90 degrees to start at the top.
 */
import { View } from "react-native";
import Svg, { Circle } from "react-native-svg";
import Colors, { withAlpha } from "../Colors";
import { percentOf, spokenProgress } from "./spokenProgress";

interface ProgressRingProps {
  /** From 0 to 1. */
  progress: number;
  /** For screen readers. */
  label: string;
  size?: number;
}

export function ProgressRing({ progress, label, size = 20 }: ProgressRingProps) {
  const percent = percentOf(progress);
  const stroke = size / 10;
  // Half of the stroke lies outside the radius. Size 20 gives stroke 2 and radius 9, so the outer
  // edge at 10 just fits.
  const radius = (size - stroke) / 2;
  // The circumference serves as the length of a single dash, and the offset hides the part not yet
  // done: at size 20 it is about 56.5, and 25 percent hides 42.4 of it.
  const whole = 2 * Math.PI * radius;
  const circle = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: stroke, fill: "none" };
  return (
    <View {...spokenProgress(percent, label)}>
      <Svg width={size} height={size} style={{ transform: [{ rotate: "-90deg" }] }}>
        <Circle {...circle} stroke={withAlpha(Colors.GRAY, "30")} />
        <Circle
          {...circle}
          stroke={Colors.DASHBOARD_BTN}
          strokeDasharray={whole}
          strokeDashoffset={whole * (1 - percent / 100)}
        />
      </Svg>
    </View>
  );
}
