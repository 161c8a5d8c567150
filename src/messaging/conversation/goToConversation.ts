import { isOnline } from "../../core/connectivity";
import { errorHandler, tellFailure } from "../../core/messages";
import { openInDrawer } from "../../core/navigation";
import { getProfileDetail, isAutomated } from "../../core/project";
import type { RootState, Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import { channelsUser, ownMentor } from "../channels/channelDocuments";
import { channelItems, displayChannelItems, getChannelsName } from "../channels/channelItems";
import { type ChatHeader, openChannel } from "./openChannel";
import { anotherOpened } from "./stillThere";

/** A channel's id or a kind of conversation. "mentor": the mentee's with their mentor. "first": of any kind. */
type Which = string | number | "first" | "mentor" | "support";

function find(state: RootState, which: Which) {
  const items = channelItems(state);
  // Mentoring comes first in the list. Users without a mentor get a group or the support team.
  if (which === "first") return items?.[0];
  const id = which === "mentor" ? ownMentor(state)?.channel_id : Number(which);
  return items?.find(({ channelId, channelType }) => channelId === id || channelType === which);
}

/**
 * Opens a chat from any screen and reports errors to the user. `anew` closes the screens that were open before;
 * automated projects do so by default. Resolves to false if there is no such chat, or it can't be found now.
 */
export const goToConversation =
  (which: Which, { anew }: { anew?: boolean } = {}): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const hasGoneOn = dispatch(anotherOpened());
    try {
      if (!find(getState(), which)) {
        // A new conversation may be missing from the list.
        await dispatch(channelsUser());
        await dispatch(displayChannelItems(getChannelsName(getState())));
      }
    } catch (reason) {
      dispatch(tellFailure(reason));
      return false;
    }
    if (hasGoneOn()) return true;
    const channel = find(getState(), which);
    if (!channel) {
      const notFound = Strings.MESSAGE_SCREEN.CHANNEL_NOT_FOUND.trim();
      dispatch(errorHandler(isOnline(getState()) ? notFound : Strings.NETWORK_ERROR));
      return false;
    }
    const isAnew = anew ?? isAutomated(getState());
    const afterwards = (header: ChatHeader) => openInDrawer(["Message", header], { anew: isAnew });
    dispatch(openChannel(channel, { afterwards }));
    dispatch(getProfileDetail.inBackground());
    return true;
  };
