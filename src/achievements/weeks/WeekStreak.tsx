import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Card, Icon, space, Touchable, useColumnWidth } from "../../components";
import Colors, { withAlpha } from "../../components/Colors";
import { hasEnded, runningStreak } from "../../core/programmeDates";
import { Strings, useLanguage } from "../../core/texts";
import { firstPage, turned, weeksOnPage } from "./paging";
import { Shield } from "./Shield";
import { StreakPair } from "./StreakPair";

/** The fields of a dashboard record that concern weeks. */
interface Weeks {
  /** One entry per week of the programme: 1 if its badge was earned. */
  weekly_checkin_weeks?: readonly number[];
  current_week?: number;
  current_weekly_streak?: number;
  record_weekly_streak?: number;
  end_date?: string;
}

interface WeekStreakProps {
  weeks: Weeks;
  /** Opens the badge of an earned week. Without it the weeks aren't pressable. */
  onOpenWeek?: (week: number) => void;
}

/** The streak of weekly check-ins, with a badge for each week of the programme. */
export function WeekStreak({ weeks, onOpenWeek }: WeekStreakProps) {
  useLanguage();
  const { current_weekly_streak = 0, record_weekly_streak = 0, end_date } = weeks;
  const { WEEK, WEEKS } = Strings.DASHBOARD_SCREEN;
  const inWeeks = (count: number) => `${count} ${count === 1 ? WEEK : WEEKS}`;
  return (
    <Card style={styles.card}>
      <StreakPair
        current={inWeeks(runningStreak(current_weekly_streak, end_date))}
        record={inWeeks(record_weekly_streak)}
        colors={[Colors.WEEK_STREAK_FLAG_BG, Colors.WEEK_STREAK_MEDAL_BG]}
      />
      <Shields weeks={weeks} onOpenWeek={onOpenWeek} />
    </Card>
  );
}

function Shields({ weeks, onOpenWeek }: WeekStreakProps) {
  const { weekly_checkin_weeks: earned = [], current_week = 0, end_date } = weeks;
  const count = earned.length;
  const [start, setStart] = useState(0);
  useEffect(() => {
    if (current_week > 0) setStart(firstPage(current_week, count));
  }, [current_week, count]);
  if (count === 0) return null;
  const shown = earned.slice(start, start + weeksOnPage);
  const current = hasEnded(end_date) ? 0 : current_week;
  return (
    <View style={styles.row}>
      {count > weeksOnPage && <Arrow way="left" onPress={() => setStart(turned(start, -1, count))} />}
      <View style={styles.weeks}>
        {shown.map((value, place) => {
          const week = start + place + 1;
          const isEarned = Number(value) === 1;
          return (
            <Week
              key={week}
              week={week}
              isEarned={isEarned}
              isCurrent={week === current}
              onOpen={onOpenWeek}
            />
          );
        })}
      </View>
      {count > weeksOnPage && <Arrow way="right" onPress={() => setStart(turned(start, 1, count))} />}
    </View>
  );
}

interface WeekProps {
  week: number;
  isEarned: boolean;
  isCurrent: boolean;
  onOpen?: (week: number) => void;
}

function Week({ week, isEarned, isCurrent, onOpen }: WeekProps) {
  const size = useColumnWidth(0.115);
  const { WEEK_EARNED, WEEK_NOT_EARNED, WEEK_NOW } = Strings.STREAKS;
  const label = [
    Strings.formatString(isEarned ? WEEK_EARNED : WEEK_NOT_EARNED, { week }),
    isCurrent && WEEK_NOW,
  ]
    .filter(Boolean)
    .join(", ");
  const place = [styles.week, { maxWidth: size }];
  const look = (
    <>
      <Shield
        week={week}
        size={size}
        color={isEarned ? Colors.DASHBOARD_BTN : withAlpha(Colors.GRAY, "30")}
        ink={isEarned ? undefined : Colors.SUBTITLE_TEXT}
      />
      <View style={[styles.marker, isCurrent && styles.current]} />
    </>
  );
  if (!onOpen || !isEarned) {
    return (
      <View accessible role="img" aria-label={label} style={place}>
        {look}
      </View>
    );
  }
  return (
    <Touchable aria-label={label} onPress={() => onOpen(week)} style={[place, styles.pressable]}>
      {look}
    </Touchable>
  );
}

function Arrow({ way, onPress }: { way: "left" | "right"; onPress: () => void }) {
  const { EARLIER_WEEKS, LATER_WEEKS } = Strings.STREAKS;
  return (
    <Touchable
      aria-label={way === "left" ? EARLIER_WEEKS : LATER_WEEKS}
      onPress={onPress}
      style={styles.arrow}
    >
      <Icon set="awesome" name={`chevron-${way}`} size={20} color={Colors.ACTION_BUTTON} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.m, borderWidth: 0 },
  // Negative margin: the arrows extend into the card's padding, as the weeks need the space.
  row: { flexDirection: "row", alignItems: "center", marginHorizontal: -space.m },
  weeks: { flex: 1, flexDirection: "row", justifyContent: "center", gap: space.xs },
  week: { flex: 1, alignItems: "center", gap: 6 },
  pressable: { minWidth: 0 },
  marker: { width: "50%", height: 3, borderRadius: 2 },
  current: { backgroundColor: Colors.DASHBOARD_BTN },
  arrow: { alignItems: "center" },
});
