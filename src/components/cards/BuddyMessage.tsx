/*
 * Shows tips one at a time in a card that has a close button. `place` picks the tip and `shift`
 * holds its sideways offset: the next button slides the old tip out to the left, advances `place`
 * and slides the new tip in from the right. The tip's plain words, gathered by `wordsOf`, go to
 * `useLive`. The card has no closed state of its own, so hiding it is up to the owner through
 * `onClose`.
 */
import { isValidElement, type ReactNode, useState } from "react";
import { AccessibilityInfo, Animated, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { Strings, useLanguage } from "../../core/texts";
import { Touchable } from "../buttons/Touchable";
import Colors, { withAlpha } from "../Colors";
import Images from "../Images";
import { Icon } from "../icons/Icon";
import Picture from "../Picture";
import { radius, space } from "../spacing";
import { typography } from "../typography";
import { useLive } from "../useReadOut";

interface BuddyMessageProps {
  /** Shown one after another. Texts or formatted content. */
  tips: ReactNode[];
  onClose: () => void;
}

/**
 * Walks down through arrays and the children of elements and joins the strings it finds: "Tap "
 * followed by an element around "here" gives "Tap here". Other values, such as null or a number,
 * add nothing.
 */
function wordsOf(tip: ReactNode): string {
  if (typeof tip === "string") return tip;
  if (Array.isArray(tip)) return tip.map(wordsOf).join("");
  return isValidElement<{ children?: ReactNode }>(tip) ? wordsOf(tip.props.children) : "";
}

/** The buddy's introduction to a page, for first-time visitors. */
export function BuddyMessage({ tips, onClose }: BuddyMessageProps) {
  useLanguage();
  const { width } = useWindowDimensions();
  const [place, setPlace] = useState(0);
  const [shift] = useState(() => new Animated.Value(0));
  useLive(wordsOf(tips[place]));
  const next = async () => {
    // With reduced motion the slides take 0 ms but still run, because the tip changes in the
    // callback of the first one.
    const duration = (await AccessibilityInfo.isReduceMotionEnabled()) ? 0 : 150;
    const slide = (toValue: number) => Animated.timing(shift, { toValue, duration, useNativeDriver: true });
    // The tip is swapped only once the old one is out of sight. With a width of 400, `shift` goes
    // from 0 to -400, jumps to 400 and returns to 0.
    slide(-width).start(() => {
      // Counts from the latest state and stops at the last index, so repeated presses can't run
      // past the end: with 3 tips, 2 stays 2.
      setPlace((shown) => Math.min(shown + 1, tips.length - 1));
      shift.setValue(width);
      slide(0).start();
    });
  };
  const hasNext = place < tips.length - 1;
  const { CLOSE, NEXT_TIP } = Strings.APP_NOTICES.SPOKEN;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Picture of={Images.TAVORA_BOT_CIRCLE_TRANSPARENT} style={styles.buddy} />
        <Text role="heading" style={[typography.strong, styles.words]}>
          Message from Tavora Buddy...
        </Text>
        <Touchable aria-label={CLOSE} onPress={onClose} style={styles.button}>
          <Icon name="close" size={22} color={Colors.GRAY} />
        </Touchable>
      </View>
      <View style={[styles.row, !hasNext && styles.last]}>
        <Animated.View aria-live="polite" style={[styles.words, { transform: [{ translateX: shift }] }]}>
          <Text style={typography.body}>{tips[place]}</Text>
        </Animated.View>
        {hasNext && (
          <Touchable aria-label={NEXT_TIP} onPress={next} style={styles.button}>
            <Icon name="chevron-forward" size={24} color={Colors.ACTION_BUTTON} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: space.xs,
    paddingVertical: space.s,
    paddingLeft: space.m,
    paddingRight: space.xs,
    borderRadius: radius.l,
    backgroundColor: withAlpha(Colors.LOGO, "10"),
    overflow: "hidden",
  },
  row: { flexDirection: "row", alignItems: "center", gap: space.s },
  /** Without the next button, the text needs the card's normal padding. */
  last: { paddingRight: space.m - space.xs },
  buddy: { width: 40, height: 40 },
  words: { flex: 1, paddingBottom: space.xs },
  button: { alignItems: "center" },
});
