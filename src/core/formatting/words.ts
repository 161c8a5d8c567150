import { Strings } from "../texts";

/** Null for an empty text, so that callers can use `??` for a fallback. */
export const capitalizeFirstLetter = (text: string | null | undefined): string | null =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : null;

/** Conversation names start with the person's first name. */
export const firstWord = (text = "") => text.trim().split(/\s+/, 1)[0] ?? "";

// Hermes has no `Intl.Segmenter`. Flags are pairs of code points; accents, skin tones and joined emoji belong to the
// character before them.
const visible =
  /[\u{1f1e6}-\u{1f1ff}]{2}|.(?:[\u0300-\u036f\u20e3\ufe00-\ufe0f]|[\u{1f3fb}-\u{1f3ff}]|[\u{e0020}-\u{e007f}]|\u200d.)*/gsu;

/** Splits a text into visible characters: an emoji counts as one. */
export const characters = (text: string): string[] => text.match(visible) ?? [];

const signs: Record<string, string> = { "&": "&amp;", "<": "&lt;", ">": "&gt;", '"': "&quot;", "'": "&#39;" };

/** Escapes a text for HTML. */
export const escaped = (text: string) => text.replace(/[&<>"']/g, (sign) => signs[sign] ?? "");

export function bytesConverter(count: number): string {
  if (count < 1024) return `${count} Bytes`;
  return count < 1024 ** 2 ? `${(count / 1024).toFixed(2)} KB` : `${(count / 1024 ** 2).toFixed(2)} MB`;
}

/** Random integer from `min` to `max`, both included. */
export const getRandomNumber = (min: number, max: number) =>
  min + Math.floor(Math.random() * (max - min + 1));

/**
 * The Welsh and the English text of a label written as "x*Welsh*English". Both may hold a grade: "x*Gradd A*-C*Grade
 * A*-C". Any other label has none: "Grade A*-C".
 */
export function translations(label: string): string[] {
  const [, ...parts] = label.split("*");
  const half = parts.length / 2;
  const texts = [parts.slice(0, half).join("*"), parts.slice(half).join("*")];
  return Number.isInteger(half) && texts.every((text) => text.trim()) ? texts : [];
}

/** A form's label in the user's language. Only multilingual partners have labels in two languages. */
export function bilingualLabel(label: string, isMultilingual: boolean): string {
  const [welsh = label, english = label] = isMultilingual ? translations(label) : [];
  return Strings.getLanguage() === "en" ? english : welsh;
}

/** Translated role name in lower case, for use within a sentence. */
export function roleName(role: string | undefined): string {
  const names: Record<string, string> = Strings.ROLES;
  return (role && names[role]) || role || "";
}
