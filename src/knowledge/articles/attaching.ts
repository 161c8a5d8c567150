import { logEventForAnalytics } from "../../core/analytics";
import { showToast } from "../../core/messages";
import type { RootState, Thunk } from "../../core/state";
import { inEveryLanguage, Strings } from "../../core/texts";
import { changeOpenText, openText } from "../../messaging/data";

// Articles are picked for a message by a line in its text, and nothing else says which are: the user may have
// deleted the line, sent it, or gone on to another conversation.

const wordings = inEveryLanguage(({ VALIDATION_MESSAGES }) => VALIDATION_MESSAGES.READ_ARTICLE_TEXT);

const isLineOf = (address: string) => {
  const lines = new Set(wordings.map((words) => `${words} ${address}`));
  return (line: string) => lines.has(line.trim());
};

const holdsArticle = (text: string, address: string) => text.split("\n").some(isLineOf(address));

/** The text with the article's line at its end, or without it. */
export function toggled(text: string, address: string): string {
  const isItsLine = isLineOf(address);
  const lines = text.split("\n");
  const others = lines.filter((line) => !isItsLine(line));
  if (others.length < lines.length) return others.join("\n");
  const before = text === "" || text.endsWith("\n") ? text : `${text}\n`;
  return `${before}${Strings.VALIDATION_MESSAGES.READ_ARTICLE_TEXT} ${address}`;
}

export const isAttached = (address: string) => (state: RootState) =>
  holdsArticle(openText(state) ?? "", address);

/** Puts the article's address into the message being written, or takes it out again. */
export const onAttachmentPress =
  (address: string): Thunk =>
  (dispatch, getState) => {
    const wasAttached = isAttached(address)(getState());
    dispatch(changeOpenText((text) => toggled(text, address)));
    logEventForAnalytics(wasAttached ? "remove_article" : "copy_article");
    if (!wasAttached) showToast(Strings.MESSAGE_SCREEN.LINK_COPIED_MESSAGE);
  };
