/*
 * Draws one answer as a checkbox with a numbered badge, the answer's text and, when selected, a
 * checkmark. The selection belongs to the parent: a press calls `onPress`, and the new state comes
 * back through `selected`. The card itself only keeps `blinking`, which starts the animation,
 * blocks presses and is cleared by a timer.
 */
import { useEffect, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { MovingView, useReducedMotion } from "../../platform/views/Moving";
import { Touchable } from "../buttons/Touchable";
import Colors, { withAlpha } from "../Colors";
import { Icon } from "../icons/Icon";
import { radius, space } from "../spacing";
import { typography } from "../typography";

interface OptionCardProps {
  /** Index of the answer, from 0. */
  place: number;
  name: string;
  selected: boolean;
  /** Without it the card is read-only. */
  onPress?: () => void;
  /** Replaces the default colour. Six-digit hex. */
  color?: string;
}

/**
 * In milliseconds. The timer and the animation share it, so presses are accepted again about when
 * the blinking ends.
 */
const blinkTime = 450;

/** One answer of a question. Blinks when chosen and ignores presses meanwhile. */
export function OptionCard({ place, name, selected, onPress, color }: OptionCardProps) {
  const still = useReducedMotion();
  const [blinking, setBlinking] = useState(false);
  // The cleanup stops the timer if the card disappears in the middle of a blink.
  useEffect(() => {
    if (!blinking) return;
    const timer = setTimeout(() => setBlinking(false), blinkTime);
    return () => clearTimeout(timer);
  }, [blinking]);
  const press = () => {
    if (blinking) return;
    onPress?.();
    // `selected` is still the value from before the press, so choosing an answer blinks and
    // pressing a selected one doesn't. With reduced motion `blinking` stays false, and no press is
    // held back.
    if (!selected && !still) setBlinking(true);
  };

  const accent = color ?? Colors.TF_OPTION_TEXT;
  // A card with its own colour gets a stronger tint when selected. The default background is the
  // same in both states.
  const backgroundColor = color ? withAlpha(color, selected ? "40" : "10") : Colors.TF_OPTION_BG;
  // 65 is the character code of "A", so place 2 is read out as "Option C" while its badge shows 3.
  // Letters last up to place 25, "Z".
  const letter = String.fromCharCode(65 + place);
  return (
    <MovingView style={blinking && blink}>
      <Touchable
        role="checkbox"
        aria-checked={selected}
        aria-label={`Option ${letter} ${name}`}
        disabled={!onPress}
        onPress={press}
        style={[styles.card, { backgroundColor, borderColor: selected ? accent : withAlpha(accent, "80") }]}
      >
        <View
          style={[
            styles.badge,
            { backgroundColor: selected ? accent : Colors.WHITE, borderColor: withAlpha(accent, "40") },
          ]}
        >
          <Text style={[typography.small, { color: selected ? Colors.WHITE : accent }]}>{place + 1}</Text>
        </View>
        <Text style={[typography.body, styles.name, { color: accent }]}>{name}</Text>
        {selected && <Icon name="checkmark" size={22} color={accent} />}
      </Touchable>
    </MovingView>
  );
}

/**
 * Two dips in opacity, at 28% and 78% of the time: about 126 and 351 ms after the start.
 */
const blink = {
  animationName: {
    "0%": { opacity: 1 },
    "28%": { opacity: 0.2 },
    "50%": { opacity: 1 },
    "78%": { opacity: 0.2 },
    "100%": { opacity: 1 },
  },
  animationDuration: `${blinkTime}ms`,
} as const;

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-start",
    gap: space.s,
    padding: space.s,
    borderWidth: 1,
    borderRadius: radius.m,
  },
  badge: {
    alignItems: "center",
    justifyContent: "center",
    minWidth: 28,
    minHeight: 28,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  name: { flex: 1 },
});
