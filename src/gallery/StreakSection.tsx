import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { EarnedBadgeCard, WeekStreak } from "../achievements";
import { space, typography } from "../components";

const daysFromNow = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

const weeks = (earned: string) => Array.from(earned, Number);
const streak = { current_weekly_streak: 2, record_weekly_streak: 5 };

/** Weekly check-ins for programmes of different lengths, at different times. */
const states = {
  "twenty weeks, in the third": { weekly_checkin_weeks: weeks("11000000000000000000"), current_week: 3 },
  "nine weeks, in the fifth": { weekly_checkin_weeks: weeks("101110000"), current_week: 5 },
  "a short programme": { weekly_checkin_weeks: weeks("1100"), current_week: 2, end_date: daysFromNow(14) },
  "ended long ago": { weekly_checkin_weeks: weeks("110111"), current_week: 6, end_date: daysFromNow(-30) },
  "a week beyond the last": { weekly_checkin_weeks: weeks("11011101"), current_week: 25 },
  "no weeks": {},
};

export function StreakSection() {
  const [week, setWeek] = useState<number>();
  return (
    <View style={styles.column}>
      {Object.entries(states).map(([name, state]) => (
        <View key={name} style={styles.state}>
          <Text style={typography.small}>{name}</Text>
          <WeekStreak weeks={{ ...streak, ...state }} onOpenWeek={setWeek} />
        </View>
      ))}
      <EarnedBadgeCard badgeCount={week} onClose={() => setWeek(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignSelf: "stretch", gap: space.m, paddingHorizontal: space.m },
  state: { gap: space.xs },
});
