import type { Thunk } from "../../../core/state";
import { keptText, preserveMessageText } from "../../keptTexts/keptTexts";

const linesOf = (text: string) => text.split("\n").filter((line) => line.trim());

/**
 * The text being written after articles were picked or put back in the knowledge base. Each picked article is a
 * line of its own; everything that the user wrote stays.
 */
export function withArticles(text: string, before: string, after: string): string {
  const [known, picked] = [linesOf(before), linesOf(after)];
  const removed = known.filter((line) => !picked.includes(line));
  const added = picked.filter((line) => !known.includes(line));
  const kept = removed.length > 0 ? text.split("\n").filter((line) => !removed.includes(line)) : [text];
  return [...kept, ...added].join("\n");
}

/** The knowledge base lists other articles for the message than before: so does the text being written. */
export const articlesPicked =
  (channelId: number, before: string, after: string): Thunk =>
  (dispatch, getState) => {
    if (after === before) return;
    const message = withArticles(keptText(channelId)(getState()), before, after);
    dispatch(preserveMessageText({ channelId, message }));
  };
