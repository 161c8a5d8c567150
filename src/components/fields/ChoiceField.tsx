import { useState } from "react";
import { type Choice, ChoiceList, type ChoiceSection } from "../dialogs/ChoiceList";
import { ChoiceBox, type ChoiceBoxProps } from "./ChoiceBox";

interface ChoiceFieldProps<Id> extends Omit<ChoiceBoxProps, "onPress"> {
  /** `label` is also the title of the list. */
  sections: ChoiceSection<Id>[];
  onChoose: (choice: Choice<Id>) => void;
}

/** A field that opens a list for a single choice. */
export function ChoiceField<Id extends string | number | null>({
  sections,
  onChoose,
  ...box
}: ChoiceFieldProps<Id>) {
  const [open, setOpen] = useState(false);
  const { label, chosen } = box;
  return (
    <>
      <ChoiceBox {...box} onPress={() => setOpen(true)} />
      {open && (
        <ChoiceList
          title={label}
          chosen={chosen}
          sections={sections}
          onChoose={onChoose}
          close={() => setOpen(false)}
        />
      )}
    </>
  );
}
