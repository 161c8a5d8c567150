import { Strings } from "../../core/texts";

export const SELF_DESCRIBED = "prefer to self-describe";

/** The server's ids with names in the current language. Null: no answer. */
export function genders(): { id: string | null; name: string }[] {
  const { MALE, FEMALE, NON_BINARY, I_PREFER, NOT_TO_SAY } = Strings.SIGN_UP_SCREEN.GENDER_DROPDOWNS;
  return [
    { id: null, name: Strings.PLACEHOLDERS.PLEASE_SELECT },
    { id: "male", name: MALE },
    { id: "female", name: FEMALE },
    { id: "non-binary", name: NON_BINARY },
    { id: SELF_DESCRIBED, name: I_PREFER },
    { id: "prefer not to say", name: NOT_TO_SAY },
  ];
}
