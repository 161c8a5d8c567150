/*
 * Passes on the result of the dialog: a choice first closes and then reports the date, a dismissal
 * only closes.
 */
import { DateField } from "../../platform/views/DateField";
import type { DateChoiceProps } from "./DateChoice";

/** Android's native dialog. Closes with the choice. */
export function DateChoice({ onChoose, onClose, ...rest }: DateChoiceProps) {
  const choose = (date: Date) => {
    onClose();
    onChoose(date);
  };
  return <DateField {...rest} onValueChange={choose} onDismiss={onClose} />;
}
