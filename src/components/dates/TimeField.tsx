import type { ChoiceBoxProps } from "../fields/ChoiceBox";
import { ChoiceField } from "../fields/ChoiceField";
import type { FieldOfForm } from "../fields/useFields";

interface TimeFieldProps extends Partial<FieldOfForm>, Pick<ChoiceBoxProps, "icon"> {
  label: string;
  /** For example "16:30". */
  value: string;
  onChange: (time: string) => void;
}

const quarters = ["00", "15", "30", "45"];
const timeOf = (hour: number, quarter = "00") => `${String(hour).padStart(2, "0")}:${quarter}`;

/** Quarter hours in groups. The group with the current value is expanded. */
const parts = Array.from({ length: 6 }, (_, part) => {
  const hours = Array.from({ length: 4 }, (_, hour) => part * 4 + hour);
  const times = hours.flatMap((hour) => quarters.map((quarter) => timeOf(hour, quarter)));
  return { id: part, name: `${times[0]} – ${times.at(-1)}`, children: times.map((id) => ({ id, name: id })) };
});

/** Field for a time of day, in steps of 15 minutes. */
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
