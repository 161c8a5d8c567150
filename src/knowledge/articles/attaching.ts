import { logEventForAnalytics } from "../../core/analytics";
import { showToast } from "../../core/messages";
import type { RootState, Thunk } from "../../core/state";
import { inEveryLanguage, Strings } from "../../core/texts";
import { changeOpenText, openText } from "../../messaging/data";

// An article is attached as a line with its URL in the draft. The text is the only source of truth: the user may have
// deleted the line, sent the message, or opened another conversation.

const wordings = inEveryLanguage(({ VALIDATION_MESSAGES }) => VALIDATION_MESSAGES.READ_ARTICLE_TEXT);

const isLineOf = (address: string) => {
  const lines = new Set(wordings.map((words) => `${words} ${address}`));
  return (line: string) => lines.has(line.trim());
};

const holdsArticle = (text: string, address: string) => text.split("\n").some(isLineOf(address));

/** Appends the article's line to the text, or removes it. */
export function withOrWithoutArticle(text: string, address: string): string {
  const isItsLine = isLineOf(address);
  const lines = text.split("\n");
  const others = lines.filter((line) => !isItsLine(line));
  if (others.length < lines.length) return others.join("\n");
  const before = text === "" || text.endsWith("\n") ? text : `${text}\n`;
  return `${before}${Strings.VALIDATION_MESSAGES.READ_ARTICLE_TEXT} ${address}`;
}

export const isAttached = (address: string) => (state: RootState) =>
  holdsArticle(openText(state) ?? "", address);

/** Attaches the article to the message that is being written, or removes it again. */
export const onAttachmentPress =
  (address: string): Thunk =>
  (dispatch, getState) => {
    const wasAttached = isAttached(address)(getState());
    dispatch(changeOpenText((text) => withOrWithoutArticle(text, address)));
    logEventForAnalytics(wasAttached ? "remove_article" : "copy_article");
    if (!wasAttached) showToast(Strings.MESSAGE_SCREEN.LINK_COPIED_MESSAGE);
  };
