import DateTimePicker from "@react-native-community/datetimepicker";
import { useEffect, useRef, useState } from "react";

interface DateFieldProps {
  value: Date;
  maximumDate: Date;
  onValueChange: (date: Date) => void;
  /** Android: its dialog was closed without a choice. */
  onDismiss?: () => void;
}

/** The phone's own way to choose a day: wheels on iOS, a dialog on Android. */
export function DateField({ onValueChange, onDismiss, ...rest }: DateFieldProps) {
  const latest = useRef({ onValueChange, onDismiss });
  useEffect(() => {
    latest.current = { onValueChange, onDismiss };
  });
  // Android turns its open dialog back to `value` whenever it is given other functions.
  const [answers] = useState(() => ({
    onValueChange: (_: unknown, date: Date) => latest.current.onValueChange(date),
    onDismiss: () => latest.current.onDismiss?.(),
  }));
  return <DateTimePicker {...rest} {...answers} mode="date" display="spinner" />;
}
