import { firstTitle, isFailure, type MessageChoice } from "../core/http";
import { Strings } from "../core/texts";

const isGone = (reason: unknown) => isFailure(reason) && reason.status === 404;

/** Maps a "not found" error to a message: another user may have deleted the record meanwhile. */
export const whyNot: MessageChoice = (reason) =>
  isGone(reason) ? Strings.FORUM.NOT_THERE_ANY_MORE : firstTitle(reason);

/** Removes a post from all lists. */
export const withoutPost = (id: string) => ({
  records: [{ type: "posts", id, attributes: { state: "deleted" } }],
});
/** Removes a post from all lists if the error says that it no longer exists. */
export const withoutGonePost = (reason: unknown, id: string) => (isGone(reason) ? withoutPost(id) : {});
