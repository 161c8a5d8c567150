import DateTimePicker from "@react-native-community/datetimepicker";

interface DateFieldProps {
  value: Date;
  maximumDate: Date;
  onValueChange: (date: Date) => void;
  /** Android: its dialog was closed without a choice. */
  onDismiss?: () => void;
}

/** The phone's own way to choose a day: wheels on iOS, a dialog on Android. */
export const DateField = ({ onValueChange, ...rest }: DateFieldProps) => (
  <DateTimePicker {...rest} mode="date" display="spinner" onValueChange={(_, date) => onValueChange(date)} />
);
