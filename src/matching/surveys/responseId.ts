import { isShowable } from "../../core/showable";

/** Reads the id of the quiz answers from the URL; undefined until the quiz is finished. */
export function responseId(address: string): string | undefined {
  if (!isShowable(address)) return undefined;
  const [, value] = /matches\?menteeResponseId=([^&#]+)/.exec(address) ?? [];
  try {
    // Not URLSearchParams, which would turn "+" into a space.
    return value && decodeURIComponent(value);
  } catch {
    return value;
  }
}
