import type { ChatMessage } from "../records";
import type { UnconfirmedText } from "./outboxMessage";

const bracketed = /<\S[^<>]+\S>/;

/** The server may wrap links in "<…>" and replace hidden stretches with runs of "¶". */
export function isSameText(written: string | null, stored: string | null): boolean {
  const text = (written ?? "").trim();
  const copy = (stored ?? "").trim();
  if (text === copy || (bracketed.test(copy) && text === copy.replace(/[<>|]/g, ""))) return true;
  return copy.includes("¶") && fits(text, copy.split(/¶+/));
}

/** Whether the visible stretches occur in the text in the same order, including its start and end. */
function fits(text: string, stretches: string[]): boolean {
  const [start = "", end = ""] = [stretches[0], stretches.at(-1)];
  if (!text.startsWith(start) || !text.endsWith(end) || text.length < start.length + end.length) return false;
  let from = start.length;
  for (const stretch of stretches.slice(1, -1)) {
    const found = text.indexOf(stretch, from);
    if (found < 0) return false;
    from = found + stretch.length;
  }
  return from <= text.length - end.length;
}

const awaits = (text: UnconfirmedText, copy: ChatMessage) =>
  text.copy === undefined
    ? text.after !== undefined &&
      copy.id > text.after &&
      !text.notCopies?.includes(copy.id) &&
      copy.channel_id === text.channel_id &&
      copy.user_id === text.user_id &&
      isSameText(text.body, copy.body)
    : text.copy === copy.id;

interface Matched {
  left: readonly UnconfirmedText[];
  /** Ids of the copies, by the keys of their texts. */
  copies: ReadonlyMap<string, number>;
}

/**
 * Matches stored copies to texts, each copy to one text. With two equal texts, the second needs a copy of its own, even
 * if the first one's is delivered twice. The copies may be matched in the wrong order, so the second text takes over
 * the first one's range of possible ids.
 */
export function matchCopies(texts: readonly UnconfirmedText[], messages: readonly ChatMessage[]): Matched {
  const copies = new Map<string, number>();
  let left = texts;
  for (const copy of [...messages].sort((one, other) => one.id - other.id)) {
    const owner = left.find((text) => awaits(text, copy));
    if (!owner) continue;
    copies.set(owner.key, copy.id);
    left = left
      .filter((text) => text !== owner)
      .map((text) => (awaits(text, copy) ? inPlaceOf(owner, text, copy) : text));
  }
  return { left, copies };
}

const inPlaceOf = (owner: UnconfirmedText, text: UnconfirmedText, copy: ChatMessage): UnconfirmedText => ({
  ...text,
  after: Math.min(owner.after ?? 0, text.after ?? 0),
  notCopies: [...new Set([...(owner.notCopies ?? []), ...(text.notCopies ?? []), copy.id])],
});
