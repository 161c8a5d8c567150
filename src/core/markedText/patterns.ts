/** A match from `start` (included) to `end` (excluded), and the text to show for it. */
interface Found {
  start: number;
  end: number;
  shown: string;
}

/**
 * Finds all matches from left to right. User texts are untrusted: patterns must run in linear time, without
 * catastrophic backtracking (ReDoS). Groups repeat a few times only: on long texts, Hermes throws a RangeError.
 */
export type Pattern = (text: string) => Found[];

const letters = "a-z\\d\\u00c0-\\u024f\\u1e00-\\u1eff";
const isLetter = new RegExp(`[${letters}]`, "i");

const inHost = `-${letters}_@.%+`;
const inAddress = `${inHost}&#=~|$?!:,`;
/** Brackets belong to an address in pairs: "/wiki/Mercury_(planet)". */
const rest = `[${inAddress}]*(?:/[${inAddress}/]*(?:\\([${inAddress}/]*\\)[${inAddress}/]*){0,9})?`;

/** Whether the last "_" before a link opens an emphasis, which the "_" after the link closes. */
function isEmphasised(text: string, start: number): boolean {
  const mark = text.lastIndexOf("_", start - 1);
  return mark >= 0 && !isLetter.test(text.charAt(mark - 1)) && !/\s/.test(text.charAt(mark + 1));
}

/** Excludes a full stop after the link and markup characters around it. */
function link(text: string, from: number, to: number): Found {
  let [start, end] = [from, to];
  while (start < end && "_.-".includes(text.charAt(start))) start++;
  const endBefore = (signs: string) => {
    while (start < end && signs.includes(text.charAt(end - 1))) end--;
  };
  endBefore(".,:!?");
  // Any other "_" is part of the address: "youtu.be/a1b2_".
  if (text.charAt(end - 1) === "_" && isEmphasised(text, start)) endBefore("_.,:!?");
  return { start, end, shown: text.slice(start, end) };
}

function links(address: string): Pattern {
  const pattern = new RegExp(address + rest, "gi");
  return (text) =>
    Array.from(text.matchAll(pattern), ({ 0: match, index }) => link(text, index, index + match.length));
}

/** Links without a protocol: "example.com/page" and "sam@example.org". */
const linksWithoutStart = (endings: string) =>
  links(`(?<![${inHost}])[${inHost}]+\\.(?:${endings})(?![a-z\\d])`);

/**
 * Text between two marks. They count at the edges of words only: "A*A*A", "2**3" and "sam_reed_07" are shown as typed,
 * also between marks.
 */
function between(mark: "*" | "_", opening: string, closing: string): Pattern {
  const inWord = `(?<=[${letters}])[${mark}](?=[${letters}])`;
  const inside = `[^\\s*_](?:[^${mark}]*(?:${inWord}[^${mark}]*){0,9}[^\\s*_])?`;
  const pattern = new RegExp(
    `(?<![${letters}${mark}])(${opening})(${inside})${closing}(?![${letters}${mark}])`,
    "gi",
  );
  return (text) =>
    Array.from(text.matchAll(pattern), ({ 0: match, 2: shown = match, index }) => ({
      start: index,
      end: index + match.length,
      shown,
    }));
}

export const RichTextPatterns = {
  FIND_NORMAL_LINK: links(`(?:(?:https?|ftp|file)://|(?<![a-z\\d])(?:www|ftp)\\.)[${letters}_]`),
  FIND_WITHOUT_HTTP: linksWithoutStart("com|org|net|dev|ac|in|ai|gg|gs|je|vg|vi"),
  FIND_WITHOUT_ASTERISK_HTTP: linksWithoutStart("com|org|net|ac|in|ai|gg|gs|je|vg|vi"),
  SEARCH_UNDERSCORE_ASTERIK_REGEX: between("*", "_\\*{1,3}", "\\*{1,3}_"),
  SEARCH_ASTERIK_UNDERSCORE_REGEX: between("_", "\\*{1,3}_", "_\\*{1,3}"),
  SEARCH_ASTERISKS_REGEX: between("*", "\\*{1,3}", "\\1"),
  SEARCH_UNDERSCORES_REGEX: between("_", "_", "_"),
} satisfies Record<string, Pattern>;
