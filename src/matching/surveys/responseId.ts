import { isShowable } from "../../core/showable";

/** The id of the answers, once the quiz has gone on to the page with the matches. */
export function responseId(address: string): string | undefined {
  if (!isShowable(address)) return undefined;
  const [, value] = /matches\?menteeResponseId=([^&#]+)/.exec(address) ?? [];
  try {
    // Unlike a form's own reader this leaves a "+" as it is.
    return value && decodeURIComponent(value);
  } catch {
    return value;
  }
}
