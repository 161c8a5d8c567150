import { Strings } from "../texts";
import { isEmail, isUkPhone, isUkPostcode } from "./forms";

type Rule = [passes: (value: string) => boolean, message: () => string];

const messages = () => Strings.VALIDATION_MESSAGES;

// Messages are looked up at the check, so that they follow the language.
const rules = {
  email: [isEmail, () => messages().INVALID_USERNAME],
  username: [(value) => isUkPhone(value) || isEmail(value), () => messages().INVALID_USERNAME],
  phoneNumber: [isUkPhone, () => messages().INVALID_PHONE_NUMBER],
  password: [(value) => value.length >= 8, () => messages().INVALID_PASSWORD_LENGTH],
  postalCode: [isUkPostcode, () => messages().INVALID_POSTAL_CODE],
  projectCode: [(value) => value.length >= 6, () => `Project code ${messages().INVALID_PROJECT_CODE}`],
} satisfies Record<string, Rule>;

/** Checks one field; gives the message to show, or null when the value passes. */
export function validate(rule: keyof typeof rules, value: string | null | undefined): string | null;
/** `textRequired` completes its label with the caller's message. */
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

/** Nothing but white space, or nothing at all. */
export const checkNullOrWhiteSpaces = (text: string | null | undefined) => !text?.trim();

/** Nothing at all, or a text that begins with white space. */
export const checkWhiteSpaces = (text: string | null | undefined) => !text || /^\s/.test(text);
