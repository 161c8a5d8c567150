import { getRandomNumber } from "../formatting";

// Kept: letters of all languages, digits, blanks, and the signs of ordinary names. Invisible marks, which can
// make a program look like a picture, are not among them.
const unusual = /[^\w .()\u00a1-\u1fff\u2c00-\ud7ff\uf900-\ufdff-]+/g;

/** A name as others gave it, made fit for any folder. Its last extension stays. */
export function safeFileName(name: string): string {
  const clean = name.replace(unusual, "_").replace(/^[. ]+/, "");
  const { base, extension } = parts(clean);
  return `${base.slice(0, 80).trim() || "file"}${extension}`;
}

/** The same name with a number before its extension: "report.final.pdf" gives "report.final_417.pdf". */
export function numberedFileName(name: string): string {
  const { base, extension } = parts(name);
  return `${base}_${getRandomNumber(0, 999)}${extension}`;
}

function parts(name: string) {
  const [, base = name, extension = ""] = /^(.+)(\.\w{1,10})$/.exec(name) ?? [];
  return { base, extension };
}
