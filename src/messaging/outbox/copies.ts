import type { ChatMessage } from "../records";
import type { UnconfirmedText } from "./outboxMessage";

const bracketed = /<\S[^<>]+\S>/;

/** The server may wrap links in "<…>" and hide stretches behind runs of "¶". */
export function isSameText(written: string, stored: string | null): boolean {
  const text = written.trim();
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
  text.after !== undefined &&
  copy.id > text.after &&
  copy.channel_id === text.channel_id &&
  copy.user_id === text.user_id &&
  isSameText(text.body, copy.body);

/**
 * The texts whose copies are still missing. Each copy stands for one text, the oldest: of two equal texts the
 * second waits for a copy of its own, however often the first one's is delivered.
 */
export function withoutCopies(
  texts: readonly UnconfirmedText[],
  delivered: readonly ChatMessage[],
): readonly UnconfirmedText[] {
  const oldestFirst = [...delivered].sort((one, other) => one.id - other.id);
  return oldestFirst.reduce((left, copy) => {
    const confirmed = left.find((text) => awaits(text, copy));
    if (!confirmed) return left;
    return left
      .filter((text) => text !== confirmed)
      .map((text) => (awaits(text, copy) ? { ...text, after: copy.id } : text));
  }, texts);
}
