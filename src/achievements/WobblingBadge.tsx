import { useState } from "react";
import { Pressable, type StyleProp, type ViewStyle } from "react-native";
import type { AnyPicture } from "../components/Images";
import Picture from "../components/Picture";
import { MovingView, useReducedMotion } from "../platform/views/Moving";

interface WobblingBadgeProps {
  picture: AnyPicture;
  label: string;
  style: StyleProp<ViewStyle>;
}

/** An earned badge, which wobbles while it is pressed. */
export function WobblingBadge({ picture, label, style }: WobblingBadgeProps) {
  const [isHeld, setHeld] = useState(false);
  const still = useReducedMotion();
  return (
    <Pressable
      // Decorative only, so screen readers skip it.
      accessible={false}
      focusable={false}
      tabIndex={-1}
      onPressIn={() => setHeld(true)}
      onPressOut={() => setHeld(false)}
    >
      <MovingView style={isHeld && !still ? wobble : upright}>
        <Picture of={picture} label={label} style={style} />
      </MovingView>
    </Pressable>
  );
}

const tilted = (angle: `${number}rad`) => ({ transform: [{ rotate: angle }] });
const upright = tilted("0rad");
const wobble = {
  animationName: {
    "0%": upright,
    "25%": tilted("0.1rad"),
    "75%": tilted("-0.1rad"),
    "100%": upright,
  },
  animationDuration: "600ms",
  animationTimingFunction: "linear",
  animationIterationCount: "infinite",
} as const;
