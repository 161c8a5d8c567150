import { Strings } from "../texts";

/** Null for an empty text, so that a caller can put something else in its place. */
export const capitalizeFirstLetter = (text: string | null | undefined): string | null =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : null;

/** People's first names stand at the start of a conversation's name. */
export const firstWord = (text = "") => text.trim().split(/\s+/, 1)[0] ?? "";

// Phones can't split a text themselves: flags are pairs, and marks, skin tones and joined emoji stay with their letter.
const visible =
  /[\u{1f1e6}-\u{1f1ff}]{2}|.(?:[\u0300-\u036f\u20e3\ufe00-\ufe0f]|[\u{1f3fb}-\u{1f3ff}]|[\u{e0020}-\u{e007f}]|\u200d.)*/gsu;

/** A text in the characters that its reader counts: an emoji is one. */
export const characters = (text: string): string[] => text.match(visible) ?? [];

const signs: Record<string, string> = { "&": "&amp;", "<": "&lt;", ">": "&gt;", '"': "&quot;", "'": "&#39;" };

/** A text as it stands in HTML. */
export const escaped = (text: string) => text.replace(/[&<>"']/g, (sign) => signs[sign] ?? "");

export function bytesConverter(count: number): string {
  if (count < 1024) return `${count} Bytes`;
  return count < 1024 ** 2 ? `${(count / 1024).toFixed(2)} KB` : `${(count / 1024 ** 2).toFixed(2)} MB`;
}

/** A whole number between the two, both included. */
export const getRandomNumber = (min: number, max: number) =>
  min + Math.floor(Math.random() * (max - min + 1));

/** The user's half of a label written as "x*Welsh*English"; a label without "*" as it is. */
export function bilingualLabel(label: string): string {
  const [whole = "", welsh = "", english = ""] = label.split("*");
  if (!label.includes("*")) return whole;
  return Strings.getLanguage() === "en" ? english : welsh;
}

/** A role in the user's language, for the middle of a sentence. */
export function roleName(role: string | undefined): string {
  const names: Record<string, string> = Strings.ROLES;
  return (role && names[role]) || role || "";
}
