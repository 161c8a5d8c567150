/** A match from `start` (included) to `end` (excluded), and the text to show for it. */
interface Found {
  start: number;
  end: number;
  shown: string;
}

/**
 * Finds all matches from left to right. User texts are untrusted: patterns must run in linear time, without
 * catastrophic backtracking (ReDoS).
 */
export type Pattern = (text: string) => Found[];

const letters = "\\w\\u00c0-\\u024f";
const addressRun = new RegExp(`[-${letters}+&@#/%=~|$?!:,.]+`, "g");
const withStart = new RegExp(
  `(?:(?:https?|ftp|file)://|(?<![a-z\\d])(?:www|ftp)\\.)[${letters}][-${letters}+&@#/%=~|$?!:,.]*`,
  "gi",
);
const partOfHost = new RegExp(`[-${letters}@.%+]`);

/** Excludes a full stop after the link and markup characters around it. */
function link(text: string, from: number, to: number): Found {
  let [start, end] = [from, to];
  while (start < end && "_.-".includes(text.charAt(start))) start++;
  while (start < end && "_.,:!?".includes(text.charAt(end - 1))) end--;
  return { start, end, shown: text.slice(start, end) };
}

const linkWithStart: Pattern = (text) =>
  Array.from(text.matchAll(withStart), ({ 0: match, index }) => link(text, index, index + match.length));

/** Links without a protocol: "example.com/page" and "sam@example.org". */
function linkWithoutStart(endings: string): Pattern {
  const hostEnd = new RegExp(`\\.(?:${endings})(?![a-z\\d])`, "i");
  return (text) =>
    Array.from(text.matchAll(addressRun)).flatMap(({ 0: run, index }) => {
      const dot = run.search(hostEnd);
      let start = dot;
      while (start > 0 && partOfHost.test(run.charAt(start - 1))) start--;
      return start < dot ? [link(text, index + start, index + run.length)] : [];
    });
}

const between =
  (marked: RegExp): Pattern =>
  (text) =>
    Array.from(text.matchAll(marked), ({ 0: match, 1: shown = match, index }) => ({
      start: index,
      end: index + match.length,
      shown,
    }));

export const RichTextPatterns = {
  FIND_NORMAL_LINK: linkWithStart,
  FIND_WITHOUT_HTTP: linkWithoutStart("com|org|net|dev|ac|in|ai|gg|gs|je|vg|vi"),
  FIND_WITHOUT_ASTERISK_HTTP: linkWithoutStart("com|org|net|ac|in|ai|gg|gs|je|vg|vi"),
  SEARCH_UNDERSCORE_ASTERIK_REGEX: between(/_\*{1,3}([^\s*_](?:[^*]*[^\s*_])?)\*{1,3}_/g),
  SEARCH_ASTERIK_UNDERSCORE_REGEX: between(/\*{1,3}_([^\s*_](?:[^_]*[^\s*_])?)_\*{1,3}/g),
  SEARCH_ASTERISKS_REGEX: between(/\*([^\s*_](?:[^*]*[^\s*_])?)\*/g),
  SEARCH_UNDERSCORES_REGEX: between(/_([^\s*_](?:[^_]*[^\s*_])?)_/g),
} satisfies Record<string, Pattern>;
