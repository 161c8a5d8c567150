/*
 * Shows the current and the record streak, and below them a row with one circle for each weekday.
 * The end date of the programme runs through it all: it decides whether the streak still runs,
 * whether the check-ins of the week count and whether today is marked. Positions in the row count
 * from Monday, so the check-ins, the letters and the names of the days have to keep the same
 * order.
 */
import { StyleSheet, Text, View } from "react-native";
import { StreakPair } from "../../achievements";
import { Card, inkOn, space, typography, useColumnWidth } from "../../components";
import Colors, { withAlpha } from "../../components/Colors";
import { parseTime } from "../../core/formatting";
import { endsThisWeek, hasEnded, runningStreak } from "../../core/programmeDates";
import { Strings } from "../../core/texts";
import type { DashboardDetails } from "../records";

/** The mentee's check-in streak and the days of this week. */
export function CheckInCard({ details }: { details: Partial<DashboardDetails> }) {
  // Missing streaks count as 0. The days have no default, so the row is left out until they are
  // known, whereas an empty list draws it with no day done.
  const { current_daily_streak = 0, record_daily_streak = 0, current_week_checkin_days, end_date } = details;
  return (
    <Card style={styles.card}>
      <StreakPair
        current={inDays(runningStreak(current_daily_streak, end_date), current_daily_streak)}
        record={inDays(record_daily_streak)}
        colors={[Colors.DAY_STREAK_FLAG_BG, Colors.DAY_STREAK_MEDAL_BG]}
      />
      {current_week_checkin_days && <Days checkIns={current_week_checkin_days} end={end_date} />}
    </Card>
  );
}

/** A finished streak shows 0, with the unit that fits its length. */
function inDays(count: number, length = count): string {
  const { DAY, DAYS } = Strings.DASHBOARD_SCREEN;
  // A count of 2 has its own word. Otherwise `length` decides: a streak of 5 that has ended gives
  // a count of 0 with DAYS, and a count of 1 gives DAY.
  return `${count} ${count === 2 ? Strings.DASHBOARDS.TWO_DAYS : length <= 1 ? DAY : DAYS}`;
}

/** Index of the weekday, with Monday as 0. */
const today = () => (parseTime(new Date()).day() + 6) % 7;

function Days({ checkIns, end }: { checkIns: readonly number[]; end?: string }) {
  const size = useColumnWidth(0.09);
  // Both texts are lists separated by spaces and need the same number of entries. The names also
  // serve as keys, as single letters can repeat.
  const { DAY_LETTERS, DAY_NAMES, CHECKED_IN_ON, NOT_CHECKED_IN } = Strings.DASHBOARDS;
  const isOver = hasEnded(end);
  // After the end, check-ins still count if the programme ended in the current week. Later, no day
  // is shown as done.
  const counts = !isOver || endsThisWeek(end);
  // `Number` lets "1" pass as well as 1. A missing entry becomes NaN and so isn't done.
  const isDone = (place: number) => counts && Number(checkIns[place]) === 1;
  const days = DAY_NAMES.split(" ").filter((_, place) => isDone(place));
  // The row is one image to a screen reader, which gets this sentence instead of the separate
  // letters.
  const spoken =
    days.length > 0 ? Strings.formatString(CHECKED_IN_ON, { days: days.join(", ") }) : NOT_CHECKED_IN;
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View accessible role="img" aria-label={spoken} style={styles.days}>
      {DAY_LETTERS.split(" ").map((letter, place) => (
        <View key={DAY_NAMES.split(" ")[place]} style={styles.day}>
          <View style={[styles.circle, circle, isDone(place) && styles.done]}>
            <Text allowFontScaling={false} style={[typography.strong, isDone(place) && styles.onDone]}>
              {letter}
            </Text>
          </View>
          {!isOver && <View style={[styles.marker, place === today() && styles.today]} />}
        </View>
      ))}
    </View>
  );
}

/**
 * Each day has a marker while the programme runs, and `today` only colours it, so the circles stay
 * aligned.
 */
const styles = StyleSheet.create({
  card: { gap: space.m, borderWidth: 0 },
  days: { flexDirection: "row", justifyContent: "space-between" },
  day: { alignItems: "center", gap: 6 },
  circle: { alignItems: "center", justifyContent: "center", backgroundColor: withAlpha(Colors.GRAY, "30") },
  done: { backgroundColor: Colors.DASHBOARD_BTN },
  onDone: { color: inkOn(Colors.DASHBOARD_BTN) },
  marker: { width: "50%", height: 3, borderRadius: 2 },
  today: { backgroundColor: Colors.DASHBOARD_BTN },
});
