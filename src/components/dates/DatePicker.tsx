import FontAwesome from "@expo/vector-icons/FontAwesome";
import { useState } from "react";
import { Platform, StyleSheet, Text, View } from "react-native";
import { fontMaker, formatDate } from "../../core/formatting";
import { Strings, useLanguage } from "../../core/texts";
import Colors from "../Colors";
import { useColumnWidth } from "../columnWidth";
import { Touchable } from "../controls/Touchable";
import { fontSize, radius, space } from "../spacing";
import { DateChoice } from "./DateChoice";

const latestDate = new Date(2016, 11, 31);

interface DatePickerProps {
  /** Where the picker opens while the user has chosen nothing. */
  initialDate: Date;
  /** Receives each chosen date, written in `format`. */
  getDate: (date: string) => void;
  format: string;
  /** A line with an icon in place of a box. */
  iconDatePicker?: boolean;
  /** With an icon the field shows the caller's date, given as `placeHolder`; without one its own. */
  icon?: keyof typeof FontAwesome.glyphMap;
  iconSize?: number;
  iconAccessibilityLabel?: string;
  placeHolder?: string;
}

/** The field for a date of birth. */
export function DatePicker({ initialDate, getDate, format, placeHolder = "", ...look }: DatePickerProps) {
  useLanguage();
  const [open, setOpen] = useState(false);
  const [chosen, setChosen] = useState<Date | null>(null);
  // A caller that empties its date also takes back the choice.
  const current = look.icon && !placeHolder ? null : chosen;
  const shown = look.icon ? placeHolder : chosen;
  const opensAt = current ?? (initialDate > latestDate ? latestDate : initialDate);

  const choose = (date: Date) => {
    setChosen(date);
    getDate(formatDate(date, format));
  };
  return (
    <>
      <Field {...look} date={shown ? formatDate(shown, format) : ""} onPress={() => setOpen(true)} />
      {open && (
        <DateChoice
          value={opensAt}
          maximumDate={latestDate}
          onChoose={choose}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}

type FieldProps = Pick<DatePickerProps, "icon" | "iconDatePicker" | "iconSize" | "iconAccessibilityLabel"> & {
  date: string;
  onPress: () => void;
};

function Field({ date, onPress, icon, iconDatePicker, iconSize = 0, iconAccessibilityLabel }: FieldProps) {
  const width = useColumnWidth(0.8);
  const { DOB } = Strings.PLACEHOLDERS;
  const spoken = `${DOB} ${date}`.trim();
  if (iconDatePicker) {
    return (
      <View style={styles.row}>
        {icon && <FontAwesome name={icon} size={iconSize} color="#ccc" aria-label={iconAccessibilityLabel} />}
        <Touchable aria-label={spoken} onPress={onPress} style={[styles.line, { width }]}>
          <Text style={styles.text}>{date || DOB}</Text>
        </Touchable>
      </View>
    );
  }
  return (
    <Touchable aria-label={spoken} onPress={onPress} style={[styles.box, { width }]}>
      <Text style={[styles.text, date ? styles.chosen : styles.empty]}>{date || DOB}</Text>
    </Touchable>
  );
}

const android = Platform.OS === "android";

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center", marginBottom: 20 },
  line: { flexShrink: 1, minHeight: 50, paddingLeft: 15, borderBottomWidth: 1, borderBottomColor: "#ccc" },
  box: {
    minHeight: 50,
    paddingHorizontal: space.m,
    borderWidth: 1,
    borderColor: "#eaeaea",
    borderRadius: radius.s,
    backgroundColor: "#fafafa",
  },
  text: { ...fontMaker("regular"), color: Colors.BLACK, fontSize: fontSize.s },
  empty: { color: Colors.PLACEHOLDER, opacity: android ? 0.6 : 1 },
  chosen: { color: "#000", opacity: android ? 0.9 : 1 },
});
