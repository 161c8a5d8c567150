import { knownProjectId, userId } from "../../core/project";
import type { Thunk } from "../../core/state";
import { channelItems } from "../channels/channelItems";
import { isSameText } from "../outbox/copies";
import { messagesBackTo, visitChannel } from "../socket/visitChannel";

/** Whether a text of the user's stands among the newest of a conversation; rejects where that can't be found out. */
export const hasArrived =
  (text: string, channelId: string | number): Thunk<Promise<boolean>> =>
  async (_, getState) => {
    const channel = channelItems(getState())?.find((item) => String(item.channelId) === String(channelId));
    if (!channel) return false;
    const projectId = Number(await knownProjectId({ getState }));
    const newest = await visitChannel({ ...channel, projectId }, messagesBackTo(Number.POSITIVE_INFINITY));
    return newest.some(
      ({ user_id, body }) => String(user_id) === userId(getState()) && isSameText(text, body),
    );
  };
