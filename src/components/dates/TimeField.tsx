import type { ChoiceBoxProps } from "../fields/ChoiceBox";
import { ChoiceField } from "../fields/ChoiceField";
import type { FieldOfForm } from "../fields/useFields";

interface TimeFieldProps extends Partial<FieldOfForm>, Pick<ChoiceBoxProps, "icon"> {
  label: string;
  /** "16:30" */
  value: string;
  onChange: (time: string) => void;
}

const quarters = ["00", "15", "30", "45"];
const timeOf = (hour: number, quarter = "00") => `${String(hour).padStart(2, "0")}:${quarter}`;

/** The quarter hours of a day, by parts of the day: the one that holds the choice is open. */
const parts = Array.from({ length: 6 }, (_, part) => {
  const hours = Array.from({ length: 4 }, (_, hour) => part * 4 + hour);
  const times = hours.flatMap((hour) => quarters.map((quarter) => timeOf(hour, quarter)));
  return { id: part, name: `${times[0]} – ${times.at(-1)}`, children: times.map((id) => ({ id, name: id })) };
});

/** A time of the day, in steps of a quarter of an hour. */
export const TimeField = ({ label, value, onChange, ...field }: TimeFieldProps) => (
  <ChoiceField
    {...field}
    label={label}
    placeholder={label}
    chosen={value}
    sections={parts}
    onChoose={({ id }) => onChange(id)}
  />
);
