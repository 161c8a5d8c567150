import type { MentorOnList, MentorRecord } from "../records";

export interface RankedMentor extends MentorRecord {
  /** Number of selected filters that match. */
  matchCount: number;
  matchingPercentage: number;
  isTopMatch: boolean;
}

/** A mentor prepared for searching: all texts in one string, and its words surrounded by spaces. */
interface Readable {
  text: string;
  words: string;
  name: string;
  labels: Set<string>;
}

// Cache: hundreds of mentors are searched on each letter typed.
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

/** A query matches within a single word, or the full name. */
const isFound = (query: string, { words, name }: Readable) =>
  name.includes(query) || (!query.includes(" ") && words.includes(query));

function fits(label: string, { text, words, labels }: Readable) {
  if (labels.has(label)) return true;
  const plain = label.toLowerCase().trim();
  return plain.includes(" ") ? text.includes(plain) : words.includes(` ${plain} `);
}

/**
 * Filters by search text and labels, sorted by the number of matching labels. The best matches are marked, unless all
 * mentors match equally well.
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
    // Divide before multiplying: the other order rounds some halves up.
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
