import type { MentorOnList, MentorRecord } from "../records";

export interface RankedMentor extends MentorRecord {
  /** How many of the chosen labels fit. */
  matchCount: number;
  matchingPercentage: number;
  isTopMatch: boolean;
}

/** A mentor as the search reads him: everything about him as one text, and its words with blanks around each. */
interface Readable {
  text: string;
  words: string;
  name: string;
  labels: Set<string>;
}

// Hundreds of mentors are searched at every letter; each is read once.
const read = new WeakMap<object, Readable>();

function readable(source: Partial<MentorOnList>): Readable {
  const known = read.get(source);
  if (known) return known;
  const text = JSON.stringify(source).toLowerCase();
  const { display_name = "", mentor_type, subject_studied, employment_sector, interests } = source;
  const made = {
    text,
    words: ` ${(text.match(/\b[\w'-]+\b/g) ?? []).join(" ")} `,
    name: display_name.toLowerCase(),
    labels: new Set(
      [mentor_type, subject_studied, employment_sector, interests].flatMap((list) => list ?? []),
    ),
  };
  read.set(source, made);
  return made;
}

/** Words are looked for inside one word; a whole name may be written out. */
const isFound = (query: string, { words, name }: Readable) =>
  name.includes(query) || (!query.includes(" ") && words.includes(query));

function fits(label: string, { text, words, labels }: Readable) {
  if (labels.has(label)) return true;
  const plain = label.toLowerCase().trim();
  return plain.includes(" ") ? text.includes(plain) : words.includes(` ${plain} `);
}

/**
 * The mentors that a search and the chosen labels leave, those with the most labels first. The best are marked,
 * unless all are equally good.
 */
export function filterMentors(
  mentors: readonly MentorRecord[] | null | undefined,
  search: string,
  filters: readonly string[] = [],
): RankedMentor[] {
  const query = search.toLowerCase().trim();
  const left = (mentors ?? []).flatMap((mentor) => {
    const about = readable(mentor.attributes ?? {});
    if (query && !isFound(query, about)) return [];
    const matchCount = filters.filter((label) => fits(label, about)).length;
    if (filters.length > 0 && matchCount === 0) return [];
    // Divided first: the other way round, some halves would be rounded up.
    const matchingPercentage = filters.length > 0 ? Math.round((matchCount / filters.length) * 100) : 100;
    return [{ ...mentor, matchCount, matchingPercentage }];
  });
  const ranked = left.sort((one, other) => other.matchingPercentage - one.matchingPercentage);
  const best = ranked[0]?.matchingPercentage;
  const isAnyWorse = ranked.at(-1)?.matchingPercentage !== best;
  return ranked.map((mentor) => ({
    ...mentor,
    isTopMatch: isAnyWorse && mentor.matchingPercentage === best,
  }));
}
