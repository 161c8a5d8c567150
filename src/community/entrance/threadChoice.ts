import type { ThreadSearch } from "../threads";
import { searchedWords } from "../useSearch";

/** Which threads the tab shows, and the input for the next search. */
export interface ThreadChoice {
  shown: "active" | "archived" | ThreadSearch;
  text: string;
  topicIds: readonly string[];
}
export const allActive: ThreadChoice = { shown: "active", text: "", topicIds: [] };

export const isSearch = (shown: ThreadChoice["shown"]): shown is ThreadSearch => typeof shown === "object";

/** Clearing the text ends the search; the selected topics are kept for the next one. */
export const withText = (choice: ThreadChoice, text: string): ThreadChoice => ({
  ...choice,
  text,
  shown: text === "" && isSearch(choice.shown) ? "active" : choice.shown,
});

/** Deselecting the last topic ends the search and clears its text. */
export const withTopics = (choice: ThreadChoice, topicIds: readonly string[]): ThreadChoice =>
  topicIds.length > 0 ? { ...choice, topicIds } : allActive;

/** The search to run; undefined without a text and topics. */
export function searchFor({ text, topicIds }: ThreadChoice): ThreadSearch | undefined {
  const words = searchedWords(text);
  return words || topicIds.length > 0 ? { text: words, topicIds } : undefined;
}
