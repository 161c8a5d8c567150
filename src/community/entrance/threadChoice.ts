import type { ThreadSearch } from "../threads";
import { searchedWords } from "../useSearch";

/** Which threads the tab shows, and what is being put together for the next search. */
export interface ThreadChoice {
  shown: "active" | "archived" | ThreadSearch;
  text: string;
  topicIds: readonly string[];
}
export const allActive: ThreadChoice = { shown: "active", text: "", topicIds: [] };

export const isSearch = (shown: ThreadChoice["shown"]): shown is ThreadSearch => typeof shown === "object";

/** Without letters there is no search to show; the ticked topics stay for the next one. */
export const withText = (choice: ThreadChoice, text: string): ThreadChoice => ({
  ...choice,
  text,
  shown: text === "" && isSearch(choice.shown) ? "active" : choice.shown,
});

/** Taking the last tick away ends the search and empties its field. */
export const withTopics = (choice: ThreadChoice, topicIds: readonly string[]): ThreadChoice =>
  topicIds.length > 0 ? { ...choice, topicIds } : allActive;

/** What the search button looks for; nothing where there is neither a word nor a topic. */
export function searchFor({ text, topicIds }: ThreadChoice): ThreadSearch | undefined {
  const words = searchedWords(text);
  return words || topicIds.length > 0 ? { text: words, topicIds } : undefined;
}
