import { getRandomNumber } from "../formatting";

// Matches everything but letters of all languages, digits, blanks and common punctuation. Invisible direction marks are
// removed too: they can make a program's name look like a picture's.
const unusual = /[^\w .()\u00a1-\u1fff\u2c00-\ud7ff\uf900-\ufdff-]+/g;

/**
 * Makes a file name from elsewhere safe for any folder (no path separators or hidden characters). Keeps the extension.
 */
export function safeFileName(name: string): string {
  const clean = name.replace(unusual, "_").replace(/^[. ]+/, "");
  const { base, extension } = parts(clean);
  return `${base.slice(0, 80).trim() || "file"}${extension}`;
}

/** Adds a random number before the extension: "report.final.pdf" becomes "report.final_417.pdf". */
export function numberedFileName(name: string): string {
  const { base, extension } = parts(name);
  return `${base}_${getRandomNumber(0, 999)}${extension}`;
}

function parts(name: string) {
  const [, base = name, extension = ""] = /^(.+)(\.\w{1,10})$/.exec(name) ?? [];
  return { base, extension };
}
