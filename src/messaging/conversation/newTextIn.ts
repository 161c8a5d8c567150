import { knownProjectId, userId } from "../../core/project";
import type { Trace } from "../../core/remote";
import { briefly } from "../../core/running";
import type { Thunk } from "../../core/state";
import { channelItems } from "../channels/channelItems";
import { isSameText } from "../outbox/copies";
import type { ChatMessage } from "../records";
import { messagesBackTo, visitChannel } from "../socket/visitChannel";

/** The messages back to this id, newest first. Rejects if they can't be loaded. */
const messagesOf =
  (channelId: string | number, oldestId: number): Thunk<Promise<ChatMessage[]>> =>
  async (_, getState) => {
    const channel = channelItems(getState())?.find((item) => String(item.channelId) === String(channelId));
    if (!channel) throw new Error("Not one of the user's conversations");
    const projectId = Number(await knownProjectId({ getState }));
    return visitChannel({ ...channel, projectId }, messagesBackTo(oldestId));
  };

/**
 * For `madeOnce`, when a request makes the server post a text in the user's name: finds that message, so a retry
 * doesn't post it twice.
 */
export const newTextIn = (channelId: string | number, text: string): Trace<true> => ({
  place: `conversation ${channelId}`,
  what: text,
  // Some networks block WebSockets. Go on without a mark then.
  mark: (dispatch) =>
    briefly(
      dispatch(messagesOf(channelId, Number.POSITIVE_INFINITY)).then(
        ([newest]) => newest?.id ?? 0,
        () => undefined,
      ),
    ),
  since: (mark) => async (dispatch, getState) => {
    const messages = await dispatch(messagesOf(channelId, mark));
    const isIt = ({ id, user_id, body }: ChatMessage) =>
      id > mark && String(user_id) === userId(getState()) && isSameText(text, body);
    return messages.some(isIt) || undefined;
  },
});
