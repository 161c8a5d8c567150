import { knownProjectId, userId } from "../../core/project";
import type { Trace } from "../../core/remote";
import { briefly } from "../../core/running";
import type { Thunk } from "../../core/state";
import { channelItems } from "../channels/channelItems";
import { isSameText } from "../outbox/copies";
import type { ChatMessage } from "../records";
import { messagesBackTo, visitChannel } from "../socket/visitChannel";

/** The messages of a conversation back to this id, newest first; rejects where they can't be had. */
const messagesOf =
  (channelId: string | number, oldestId: number): Thunk<Promise<ChatMessage[]>> =>
  async (_, getState) => {
    const channel = channelItems(getState())?.find((item) => String(item.channelId) === String(channelId));
    if (!channel) throw new Error("Not one of the user's conversations");
    const projectId = Number(await knownProjectId({ getState }));
    return visitChannel({ ...channel, projectId }, messagesBackTo(oldestId));
  };

/** For `madeOnce`, where the server itself writes the user's words into a conversation. */
export const newTextIn = (channelId: string | number, text: string): Trace<true> => ({
  place: `conversation ${channelId}`,
  what: text,
  // Some networks let no live connection through: the words go out all the same.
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
