import { Strings } from "../../core/texts";
import { validate } from "../../core/validation";

/** Keyboard and autofill settings for a field that takes an e-mail address or a phone number. */
export const identifierField = {
  inputMode: "email",
  autoComplete: "username",
  textContentType: "username",
} as const;

/** Error message for a text that is neither an e-mail address nor a UK phone number. */
export const identifierProblem = (text: string) =>
  validate("username", text) && Strings.VALIDATION_MESSAGES.INVALID_USERNAME_PHONE_NUMBER;
