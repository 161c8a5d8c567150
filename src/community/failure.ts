import { firstTitle, isFailure, type MessageChoice } from "../core/http";
import { Strings } from "../core/texts";

const isGone = (reason: unknown) => isFailure(reason) && reason.status === 404;

/** Others write here as well: what the user answers or likes may have been deleted meanwhile. */
export const whyNot: MessageChoice = (reason) =>
  isGone(reason) ? Strings.FORUM.NOT_THERE_ANY_MORE : firstTitle(reason);

/** Takes a post off every list. */
export const withoutPost = (id: string) => ({
  records: [{ type: "posts", id, attributes: { state: "deleted" } }],
});
/** For requests about one post that failed because nobody has it any more. */
export const withoutGonePost = (reason: unknown, id: string) => (isGone(reason) ? withoutPost(id) : {});
