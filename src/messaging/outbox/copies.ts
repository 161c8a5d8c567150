import type { ChatMessage } from "../records";
import type { UnconfirmedText } from "./outboxMessage";

const bracketed = /<\S[^<>]+\S>/;

/** The server may wrap links in "<…>" and hide stretches behind runs of "¶". */
export function isSameText(written: string | null, stored: string | null): boolean {
  const text = (written ?? "").trim();
  const copy = (stored ?? "").trim();
  if (text === copy || (bracketed.test(copy) && text === copy.replace(/[<>|]/g, ""))) return true;
  return copy.includes("¶") && fits(text, copy.split(/¶+/));
}

/** Whether the open stretches stand in the text, in their order and at its ends. */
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
  /** Texts whose copies are still missing. */
  left: readonly UnconfirmedText[];
  /** Ids of the copies, by the keys of their texts. */
  copies: ReadonlyMap<string, number>;
}

/**
 * Finds the copies among the messages. Each stands for one text: of two equal texts the second waits for a copy
 * of its own, however often the first one's is delivered. It may turn out to be the older one, so the second
 * waits for all that the first one waited for.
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
