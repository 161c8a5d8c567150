import { navigateToScreen, resetStackAndNavigate, whenRouteIsReady } from "../../core/navigation";
import type { Thunk } from "../../core/state";
import { channelItems, currentChannel, openChannel, selectedChannelItemIndex } from "../../messaging/data";

const openChat = () => whenRouteIsReady("Message", () => navigateToScreen("Message"));
/** A link may speak of what the app hasn't loaded yet. */
const reloadAndOpenChat = () => resetStackAndNavigate("SplashScreen", { redirectTo: "Message" });

/** Opens a conversation of the current project; nothing for one that is open already or not the user's. */
export const navigateToChannel =
  (channelId: number, { hasJustStarted = false } = {}): Thunk =>
  (dispatch, getState) => {
    const state = getState();
    const channel = channelItems(state)?.find((item) => item.channelId === channelId);
    const isOpen = selectedChannelItemIndex(state) >= 0 && currentChannel(state)?.channelId === channelId;
    if (!channel || isOpen) return;
    dispatch(openChannel(channel, { afterwards: hasJustStarted ? openChat : reloadAndOpenChat }));
  };
