import { Strings } from "../../core/texts";
import { validate } from "../../core/validation";

/** A field for what people sign in with, an e-mail address or a phone number: what their phone should offer. */
export const identifierField = {
  inputMode: "email",
  autoComplete: "username",
  textContentType: "username",
} as const;

/** What to say of a text that is neither an e-mail address nor a UK phone number. */
export const identifierProblem = (text: string) =>
  validate("username", text) && Strings.VALIDATION_MESSAGES.INVALID_USERNAME_PHONE_NUMBER;
