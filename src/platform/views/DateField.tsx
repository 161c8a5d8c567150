import DateTimePicker from "@react-native-community/datetimepicker";
import { useEffect, useRef, useState } from "react";

interface DateFieldProps {
  value: Date;
  maximumDate: Date;
  onValueChange: (date: Date) => void;
  /** Android: the dialog was cancelled. */
  onDismiss?: () => void;
}

/** Native date picker: wheels on iOS, a dialog on Android. */
export function DateField({ onValueChange, onDismiss, ...rest }: DateFieldProps) {
  const latest = useRef({ onValueChange, onDismiss });
  useEffect(() => {
    latest.current = { onValueChange, onDismiss };
  });
  // Stable callbacks: on Android, new ones would reset the open dialog to `value`.
  const [answers] = useState(() => ({
    onValueChange: (_: unknown, date: Date) => latest.current.onValueChange(date),
    onDismiss: () => latest.current.onDismiss?.(),
  }));
  return <DateTimePicker {...rest} {...answers} mode="date" display="spinner" />;
}
