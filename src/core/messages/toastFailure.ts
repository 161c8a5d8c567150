import { firstTitle } from "../http/failure";
import { showToast } from "./toast";

/** What the server says of a failure, in a toast. A failure without words says nothing. */
export function toastFailure(reason: unknown, options?: { long?: boolean }) {
  const text = firstTitle(reason);
  if (text) showToast(text, options);
}
