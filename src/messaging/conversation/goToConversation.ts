import { errorHandler } from "../../core/messages";
import { openInDrawer } from "../../core/navigation";
import { getProfileDetail, isAutomated } from "../../core/project";
import type { Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import { channelsUser } from "../channels/channelDocuments";
import { channelItems, displayChannelItems, getChannelsName } from "../channels/channelItems";
import type { ChannelItem } from "../records";
import { type ChatHeader, openChannel } from "./openChannel";

/** A channel's id, or the first conversation of a kind; "mentor": only the one with the user's own mentor will do. */
type Which = string | number | "mentoring" | "mentor" | "support";

function find(items: ChannelItem[] | null, which: Which) {
  // The list begins with it. Whoever has none yet talks to the group or the support team.
  if (which === "mentoring") return items?.[0];
  const type = which === "mentor" ? "mentoring" : which;
  return items?.find(({ channelId, channelType }) => channelType === type || channelId === Number(which));
}

/** A conversation that has just come about is not in the list yet. */
const load = (): Thunk<Promise<ChannelItem[] | null>> => async (dispatch, getState) => {
  await dispatch(channelsUser());
  return dispatch(displayChannelItems(getChannelsName(getState())));
};

/**
 * Opens a chat from any screen. Automated programmes close what was open before, unless told otherwise. Whatever
 * goes wrong is told to the user.
 */
export const goToConversation =
  (which: Which, { anew }: { anew?: boolean } = {}): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    let channel = find(channelItems(getState()), which);
    try {
      channel ??= find(await dispatch(load()), which);
    } catch {
      return;
    }
    if (!channel) {
      dispatch(errorHandler(Strings.MESSAGE_SCREEN.CHANNEL_NOT_FOUND.trim()));
      return;
    }
    const isAnew = anew ?? isAutomated(getState());
    const afterwards = (header: ChatHeader) => openInDrawer(["Message", header], { anew: isAnew });
    dispatch(openChannel(channel, { afterwards }));
    dispatch(getProfileDetail.inBackground());
  };
