/*
 * Shows a pressable field that opens `DateChoice` and hands the chosen date to the caller as text.
 * One value, `shown`, supplies both the field and the picker. A choice runs through `choose`,
 * which stores the date and passes it on formatted, and `withinRange` finds a permitted date for
 * the picker to start from.
 */
import { useState } from "react";
import { Platform, StyleSheet, Text, View } from "react-native";
import { fontMaker, formatDate, parseTime } from "../../core/formatting";
import { Strings, useLanguage } from "../../core/texts";
import { Touchable } from "../buttons/Touchable";
import Colors from "../Colors";
import { useColumnWidth } from "../columnWidth";
import { FaultText, faultStyle, spokenFault } from "../fields/FaultText";
import { fieldFrame } from "../fields/fieldFrame";
import { IconLine, iconLine, type LineIcon } from "../fields/IconLine";
import type { FieldOfForm } from "../fields/useFields";
import { fontSize } from "../spacing";
import { DateChoice } from "./DateChoice";

/**
 * Months count from 0, so this is 31 December 2016. It limits both the picker and the date it
 * starts from.
 */
const latestDate = new Date(2016, 11, 31);

interface DatePickerProps extends Partial<FieldOfForm> {
  /** Where the picker starts if no date is set. */
  initialDate: Date;
  /** Called with the chosen date, formatted with `format`. */
  getDate: (date: string) => void;
  /**
   * Applies to the text in the field as well as to the one given to `getDate`.
   */
  format: string;
  /** Look: a line with an icon instead of a box. */
  iconDatePicker?: boolean;
  /**
   * With an icon, the field shows the date that the caller passes as `placeHolder`. Without one, it keeps the date
   * itself.
   */
  icon?: LineIcon;
  iconSize?: number;
  iconAccessibilityLabel?: string;
  placeHolder?: string;
}

/** Field for a date of birth. */
export function DatePicker({ initialDate, getDate, format, placeHolder = "", ...look }: DatePickerProps) {
  useLanguage();
  // `DateChoice` is mounted only while this is true. It reads its start date on mounting, so each
  // opening begins at the current date.
  const [open, setOpen] = useState(false);
  const [chosen, setChosen] = useState<Date | null>(null);
  const shown = look.icon ? placeHolder : chosen;

  // Can run several times during one opening, because `DateChoice` may report each turn of the
  // picker.
  const choose = (date: Date) => {
    setChosen(date);
    getDate(formatDate(date, format));
  };
  return (
    <>
      <Field {...look} date={shown ? formatDate(shown, format) : ""} onPress={() => setOpen(true)} />
      {open && (
        <DateChoice
          value={withinRange(shown, initialDate)}
          maximumDate={latestDate}
          onChoose={choose}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}

/** The first valid date, or the latest date allowed. */
function withinRange(...wishes: (Date | string | null)[]): Date {
  // The order of the arguments is their priority: the date shown comes before `initialDate`. Null
  // means that nothing was chosen yet and is dropped before parsing.
  const days = wishes.filter((wish) => wish !== null).map((wish) => parseTime(wish));
  const day = days.find((wish) => wish.isValid());
  // A start in 2020 becomes 31 December 2016, while one in 1990 stays as it is. Without a valid
  // wish, `day` is undefined and the limit is used too.
  return day?.isBefore(latestDate) ? day.toDate() : latestDate;
}

type FieldProps = Omit<DatePickerProps, "initialDate" | "getDate" | "format" | "placeHolder"> & {
  date: string;
  onPress: () => void;
};

function Field({ date, onPress, inputRef, fault, iconDatePicker, ...line }: FieldProps) {
  // A hook has to run on every render, so it stands before the branch although only the box uses
  // the width.
  const width = useColumnWidth(0.8);
  const { DOB } = Strings.PLACEHOLDERS;
  // Shared by both looks. The visible text is either the date or the name of the field, so the
  // label joins them; `trim` removes the space left over without a date.
  const button = {
    ref: inputRef,
    "aria-label": `${DOB} ${date}`.trim(),
    ...spokenFault(fault),
    onPress,
  };
  // Decides only the look. Where the date comes from depends on `icon` instead.
  if (iconDatePicker) {
    return (
      <IconLine {...line}>
        <Touchable {...button} style={[iconLine.field, faultStyle(fault)]}>
          <Text style={[styles.text, styles.large, !date && styles.empty]}>{date || DOB}</Text>
        </Touchable>
        <FaultText>{fault}</FaultText>
      </IconLine>
    );
  }
  return (
    <View style={{ width }}>
      <Touchable {...button} style={[styles.box, faultStyle(fault)]}>
        <Text style={[styles.text, date ? styles.chosen : styles.empty]}>{date || DOB}</Text>
      </Touchable>
      <FaultText>{fault}</FaultText>
    </View>
  );
}

const android = Platform.OS === "android";

const styles = StyleSheet.create({
  box: fieldFrame,
  text: { ...fontMaker("regular"), color: Colors.BLACK, fontSize: fontSize.s },
  large: { fontSize: fontSize.m },
  empty: { color: Colors.PLACEHOLDER, opacity: android ? 0.6 : 1 },
  chosen: { color: "#000", opacity: android ? 0.9 : 1 },
});
