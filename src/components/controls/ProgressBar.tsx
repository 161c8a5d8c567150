import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Colors from "../Colors";
import { useProjectColour } from "../projectColour";
import { radius } from "../spacing";

interface ProgressBarProps {
  /** From 0 to 1. */
  progress: number;
  /** What a screen reader says is progressing. */
  label: string;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export function ProgressBar({ progress, label, color, style }: ProgressBarProps) {
  const projectColour = useProjectColour();
  const percent = Math.round(Math.min(1, Math.max(0, progress || 0)) * 100);
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={[styles.track, style]}
    >
      <View style={[styles.done, { width: `${percent}%`, backgroundColor: color ?? projectColour }]} />
    </View>
  );
}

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
