import { Strings } from "../../core/texts";
import type { ChoiceBoxProps } from "../fields/ChoiceBox";
import { ChoiceField } from "../fields/ChoiceField";
import type { FieldOfForm } from "../fields/useFields";
import { genders } from "./genders";

interface GenderFieldProps extends Partial<FieldOfForm>, Pick<ChoiceBoxProps, "icon"> {
  gender: string | null | undefined;
  onChoose: (gender: string | null) => void;
}

export function GenderField({ gender, onChoose, ...field }: GenderFieldProps) {
  const choices = genders();
  return (
    <ChoiceField
      label={Strings.SIGN_UP_SCREEN.GENDER}
      placeholder={Strings.PLACEHOLDERS.PLEASE_SELECT}
      chosen={gender ? choices.find(({ id }) => id === gender)?.name : undefined}
      sections={[{ id: 0, children: choices }]}
      onChoose={({ id }) => onChoose(id)}
      {...field}
    />
  );
}
