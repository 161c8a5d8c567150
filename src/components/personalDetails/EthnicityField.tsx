import { Strings } from "../../core/texts";
import type { ChoiceBoxProps } from "../fields/ChoiceBox";
import { ChoiceField } from "../fields/ChoiceField";
import type { FieldOfForm } from "../fields/useFields";
import { type Ethnicity, ethnicityItems, welshEthnicityItems } from "./ethnicities";

interface EthnicityFieldProps extends Partial<FieldOfForm>, Pick<ChoiceBoxProps, "icon"> {
  /** Name of the choice in the current language. */
  ethnicity: string;
  onChoose: (ethnicity: Ethnicity) => void;
}

export const EthnicityField = ({ ethnicity, onChoose, ...field }: EthnicityFieldProps) => (
  <ChoiceField
    label={Strings.SIGN_UP_SCREEN.ETHINICITY}
    placeholder={Strings.PLACEHOLDERS.PLEASE_SELECT}
    chosen={ethnicity}
    sections={Strings.getLanguage() === "en" ? ethnicityItems : welshEthnicityItems}
    onChoose={onChoose}
    {...field}
  />
);
