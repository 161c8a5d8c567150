interface DateFieldProps {
  value: Date;
  maximumDate: Date;
  onValueChange: (date: Date) => void;
}

// Formats in local time: east of Greenwich `toISOString` can return the previous day.
const asText = (date: Date) =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map((part, place) => String(part).padStart(place ? 2 : 4, "0"))
    .join("-");

/** The browser's own date picker. */
export const DateField = ({ value, maximumDate, onValueChange }: DateFieldProps) => (
  <input
    type="date"
    aria-label="date"
    defaultValue={asText(value)}
    max={asText(maximumDate)}
    onChange={({ target }) => {
      const date = new Date(`${target.value}T00:00`);
      if (target.validity.valid && !Number.isNaN(date.getTime())) onValueChange(date);
    }}
    style={{ alignSelf: "center", margin: 24, padding: 12, fontFamily: "OpenSans-Regular", fontSize: 18 }}
  />
);
