import { Strings } from "../texts";
import { isEmail, isUkPhone, isUkPostcode } from "./forms";

type Rule = [passes: (value: string) => boolean, message: () => string];

const messages = () => Strings.VALIDATION_MESSAGES;

// Functions, so that the messages follow the current language.
const rules = {
  email: [isEmail, () => messages().INVALID_USERNAME],
  username: [(value) => isUkPhone(value) || isEmail(value), () => messages().INVALID_USERNAME],
  phoneNumber: [isUkPhone, () => messages().INVALID_PHONE_NUMBER],
  password: [(value) => value.length >= 8, () => messages().INVALID_PASSWORD_LENGTH],
  postalCode: [isUkPostcode, () => messages().INVALID_POSTAL_CODE],
  projectCode: [(value) => value.length >= 6, () => `Project code ${messages().INVALID_PROJECT_CODE}`],
} satisfies Record<string, Rule>;

/** Validates one field: returns the error text, or null if it is valid. */
export function validate(rule: keyof typeof rules, value: string | null | undefined): string | null;
/** For `textRequired`, the caller's message completes the error text. */
export function validate(
  rule: "textRequired",
  value: string | null | undefined,
  message: string,
): string | null;
export function validate(
  rule: keyof typeof rules | "textRequired",
  value: string | null | undefined,
  message = "",
): string | null {
  const [passes, complaint]: Rule =
    rule === "textRequired" ? [(text) => text !== "", () => `Text required ${message}`] : rules[rule];
  return passes(value ?? "") ? null : complaint();
}

/** True for an empty or blank text. */
export const checkNullOrWhiteSpaces = (text: string | null | undefined) => !text?.trim();

/** True for an empty text or one with leading white space. */
export const checkWhiteSpaces = (text: string | null | undefined) => !text || /^\s/.test(text);
