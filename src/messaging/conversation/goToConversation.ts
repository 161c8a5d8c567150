import { errorHandler } from "../../core/messages";
import { openInDrawer } from "../../core/navigation";
import { getProfileDetail, isAutomated } from "../../core/project";
import type { Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import { channelsUser } from "../channels/channelDocuments";
import { channelItems, displayChannelItems, getChannelsName } from "../channels/channelItems";
import type { ChannelItem } from "../records";
import { type ChatHeader, openChannel } from "./openChannel";
import { anotherOpened } from "./stillThere";

/** A channel's id or a kind of conversation. "mentoring" falls back to the first conversation; "mentor" doesn't. */
type Which = string | number | "mentoring" | "mentor" | "support";

function find(items: ChannelItem[] | null, which: Which) {
  // Mentoring comes first in the list. Users without a mentor get a group or the support team.
  if (which === "mentoring") return items?.[0];
  const type = which === "mentor" ? "mentoring" : which;
  return items?.find(({ channelId, channelType }) => channelType === type || channelId === Number(which));
}

/** Reloads the list: a new conversation may be missing from it. */
const load = (): Thunk<Promise<ChannelItem[] | null>> => async (dispatch, getState) => {
  await dispatch(channelsUser());
  return dispatch(displayChannelItems(getChannelsName(getState())));
};

/**
 * Opens a chat from any screen and reports errors to the user. `anew` closes the screens that were open before;
 * automated projects do so by default.
 */
export const goToConversation =
  (which: Which, { anew }: { anew?: boolean } = {}): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const hasGoneOn = dispatch(anotherOpened());
    let channel = find(channelItems(getState()), which);
    try {
      channel ??= find(await dispatch(load()), which);
    } catch {
      return;
    }
    if (hasGoneOn()) return;
    if (!channel) {
      dispatch(errorHandler(Strings.MESSAGE_SCREEN.CHANNEL_NOT_FOUND.trim()));
      return;
    }
    const isAnew = anew ?? isAutomated(getState());
    const afterwards = (header: ChatHeader) => openInDrawer(["Message", header], { anew: isAnew });
    dispatch(openChannel(channel, { afterwards }));
    dispatch(getProfileDetail.inBackground());
  };
