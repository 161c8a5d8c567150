/*
 * Draws up to two bars for one result, before and after the programme, and puts the same
 * comparison into one spoken label. Zero stands for a missing answer throughout. A missing first
 * result is left out, while a missing second one becomes a dashed bar with a question mark. Legend
 * explains the two colours and is meant to stand beside the cards.
 */
import { type DimensionValue, StyleSheet, Text, View } from "react-native";
import { radius, space, typography } from "../../components";
import Colors from "../../components/Colors";
import { Strings } from "../../core/texts";

interface RecapProgressCardProps {
  title: string;
  /** In percent. 0 or undefined: no answer. */
  before: number | undefined;
  after: number | undefined;
}

/** Compares the results on one scale at the start and at the end of the programme. */
export function RecapProgressCard({ title, before = 0, after = 0 }: RecapProgressCardProps) {
  // With 40 and 70 the bars take 32% and 56% of the row. With 40 and 0 the dashed bar is as long
  // as the first one, 32%.
  return (
    <View accessible aria-label={spoken(title, before, after)} style={styles.card}>
      <Text style={typography.strong}>{title}</Text>
      {before > 0 && <Bar width={before} style={styles.before} figure={`${before}%`} />}
      {after > 0 ? (
        <Bar width={after} style={styles.after} figure={`${after}%`} />
      ) : (
        <Bar width={before} style={styles.open} figure="?" />
      )}
    </View>
  );
}

/**
 * The figure is passed separately from the width, because the dashed bar has a length but no
 * number to show.
 */
const Bar = ({ width, style, figure }: { width: number; style: object; figure: string }) => (
  <View style={styles.row}>
    <View style={[styles.bar, style, { width: widthOf(width) }]} />
    <Text style={typography.strong}>{figure}</Text>
  </View>
);

/** The longest bar leaves room for its number. */
const widthOf = (percent: number): DimensionValue => `${Math.min(100, percent) * 0.8}%`;

/**
 * Zero is falsy, so the two tests cover four cases: both results, only the first, only the second,
 * or none.
 */
function spoken(title: string, before: number, after: number): string {
  const { GROWN, BEFORE_ONLY, AFTER_ONLY, NEITHER } = Strings.RESULTS;
  if (before && after) return Strings.formatString(GROWN, { title, before, after });
  if (before) return Strings.formatString(BEFORE_ONLY, { title, before });
  return after
    ? Strings.formatString(AFTER_ONLY, { title, after })
    : Strings.formatString(NEITHER, { title });
}

/**
 * Hidden from screen readers, because the label of a card already puts its results into words.
 */
export const Legend = () => (
  <View aria-hidden style={[styles.row, styles.legend]}>
    <View style={[styles.mark, styles.before]} />
    <Text style={typography.small}>{Strings.RESULTS.BEFORE}</Text>
    <View style={[styles.mark, styles.after]} />
    <Text style={typography.small}>{Strings.RESULTS.AFTER}</Text>
  </View>
);

/**
 * If both results are missing, the dashed bar has a width of 0%; its minimum width of 28 keeps it
 * visible.
 */
const styles = StyleSheet.create({
  card: { gap: space.s },
  row: { flexDirection: "row", alignItems: "center", gap: space.s },
  bar: { height: 28, borderRadius: 8 },
  before: { backgroundColor: Colors.PRGOESS_BAR_BG_ONE },
  after: { backgroundColor: Colors.PRGOESS_BAR_BG_TWO },
  open: { minWidth: 28, borderWidth: 2, borderStyle: "dashed", borderColor: Colors.PRGOESS_BAR_BG_TWO },
  legend: { flexWrap: "wrap" },
  mark: { width: 16, height: 16, borderRadius: radius.s },
});
