/*
 * Renders one month as a grid of days, with arrows to turn to other months. The month on display
 * is local state, which starts at `value` and changes only through `turn`; the chosen day belongs
 * to the caller and returns through `value`. `monthDays` supplies the weeks, with null for a blank
 * cell. Days are compared as local midnights, so the time of day in `value` and `minimumDate` has
 * no effect.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { formatLocalDate } from "../../core/formatting";
import { Strings, useLanguage } from "../../core/texts";
import { Touchable } from "../buttons/Touchable";
import Colors from "../Colors";
import { inkOn, useProjectColour } from "../projectColour";
import { radius, touchSize } from "../spacing";
import { typography } from "../typography";
import { useLive } from "../useReadOut";
import { dayOf, monthDays } from "./monthDays";

interface MonthCalendarProps {
  value: Date;
  /** Earlier days are disabled. */
  minimumDate: Date;
  /**
   * Receives local midnight of the day. The time of day in `value` is not carried over.
   */
  onChoose: (day: Date) => void;
}

export function MonthCalendar({ value, minimumDate, onChoose }: MonthCalendarProps) {
  useLanguage();
  // Read once, so a later change of `value` marks another day but doesn't turn to its month.
  const [month, setMonth] = useState(value);
  // Day 1 exists in every month. Keeping the day would turn 31 January into 31 February, which
  // `Date` moves on into March. Months beyond the year roll over: December plus one is month 12,
  // which becomes January of the next year.
  const turn = (months: number) => setMonth(new Date(month.getFullYear(), month.getMonth() + months, 1));
  const { WEEKDAYS, PREVIOUS_MONTH, NEXT_MONTH } = Strings.APP_NOTICES.CALENDAR;
  const name = formatLocalDate(month, "MMMM YYYY");
  useLive(name);
  // Without the cut to midnight, a minimum of 5 May at 14:00 would disable 5 May itself, whose
  // cell stands for 00:00.
  const earliest = dayOf(minimumDate);
  // With a minimum of 10 May, May begins before it and the way back is closed; June begins after
  // it and the way back is open.
  const isFirst = new Date(month.getFullYear(), month.getMonth(), 1) <= earliest;
  return (
    <View style={styles.month}>
      <View style={styles.row}>
        <Arrow sign="<" label={PREVIOUS_MONTH} disabled={isFirst} onPress={() => turn(-1)} />
        <View aria-live="polite">
          <Text role="heading" style={typography.strong}>
            {name}
          </Text>
        </View>
        <Arrow sign=">" label={NEXT_MONTH} onPress={() => turn(1)} />
      </View>
      <View style={styles.row} aria-hidden>
        {WEEKDAYS.split(" ").map((weekday) => (
          <Text key={weekday} style={[typography.small, typography.centred, styles.cell]}>
            {weekday}
          </Text>
        ))}
      </View>
      <View role="radiogroup" aria-label={name}>
        {monthDays(month).map((week, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: weeks have no identity besides their position
          <View key={index} style={styles.row}>
            {week.map((day, weekday) =>
              day ? (
                <Day
                  key={day.getDate()}
                  day={day}
                  isChosen={dayOf(value).getTime() === day.getTime()}
                  disabled={day < earliest}
                  onPress={() => onChoose(day)}
                />
              ) : (
                // biome-ignore lint/suspicious/noArrayIndexKey: nor have empty cells
                <View key={`empty ${weekday}`} style={styles.cell} />
              ),
            )}
          </View>
        ))}
      </View>
    </View>
  );
}

interface ArrowProps {
  label: string;
  disabled?: boolean;
  onPress: () => void;
  sign: string;
}

/**
 * The label replaces the bare sign for screen readers. `rest` passes `disabled` on to the button,
 * and the same flag dims it.
 */
const Arrow = ({ label, sign, ...rest }: ArrowProps) => (
  <Touchable {...rest} aria-label={label} style={rest.disabled && styles.unavailable}>
    <Text style={[typography.heading, typography.centred]}>{sign}</Text>
  </Touchable>
);

/**
 * Shows only the number, so the label has to carry month and year for screen readers.
 */
function Day({
  day,
  isChosen,
  ...rest
}: {
  day: Date;
  isChosen: boolean;
  disabled: boolean;
  onPress: () => void;
}) {
  // Fills the cell only if the day is chosen. The number then takes its colour from `inkOn`, to
  // suit this background.
  const backgroundColor = useProjectColour();
  return (
    <Touchable
      {...rest}
      aria-label={formatLocalDate(day, "D MMMM YYYY")}
      role="radio"
      aria-checked={isChosen}
      style={[styles.cell, styles.day, isChosen && { backgroundColor }, rest.disabled && styles.unavailable]}
    >
      <Text style={[typography.body, typography.centred, isChosen && { color: inkOn(backgroundColor) }]}>
        {day.getDate()}
      </Text>
    </Touchable>
  );
}

/**
 * Cells share the row evenly, and `minWidth: 0` lets them shrink below their content. At the full
 * width of 320, each of the seven gets about 45.
 */
const styles = StyleSheet.create({
  month: { width: "100%", maxWidth: 320, alignSelf: "center" },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  cell: { flex: 1, minWidth: 0 },
  day: { height: touchSize, borderRadius: radius.s, backgroundColor: Colors.transparent },
  unavailable: { opacity: 0.35 },
});
