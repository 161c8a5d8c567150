import { isOnline } from "../../core/connectivity";
import { emitter } from "../../core/events";
import { navigationRef } from "../../core/navigation";
import type { Thunk } from "../../core/state";
import { channelsUser } from "../channels/channelDocuments";
import { channelItems, getChannelsName, showUnreadCounts } from "../channels/channelItems";
import { learnMembers } from "../channels/members";
import {
  channelDeselected,
  channelSelected,
  resetSelectedChannelItemIndex,
  setSelectedChannelItemIndex,
} from "../channels/selection";
import { clearChannelMessages } from "../messages/channelMessage";
import type { ChannelItem } from "../records";
import { socketLeaveChannel } from "./joinedChannel";

const openChat = (header: ChatHeader) => navigationRef.navigate("Message", header);

/** Initial header, so that the buttons of the previous conversation don't remain until the chat has rendered. */
const headerOf = (channel: ChannelItem) => ({
  currentChannelData: channel,
  showSmartModerationFlag: false,
  displayAppointmentButton: false,
  showModal: undefined,
});

export type ChatHeader = ReturnType<typeof headerOf>;

interface Opening {
  /** Runs after the channel is open. By default navigates to the chat. */
  afterwards?: (header: ChatHeader) => void;
}

/** Opens a channel from anywhere: marks it as read and shows the cached messages at once. */
export const openChannel =
  (channel: ChannelItem, { afterwards = openChat }: Opening = {}): Thunk =>
  (dispatch, getState) => {
    dispatch(socketLeaveChannel());
    dispatch({ type: "OPEN_CHANNEL", channel });
    dispatch(channelSelected());
    dispatch(showUnreadCounts({ [channel.channelId]: 0 }));
    const shown = channelItems(getState()) ?? getChannelsName(getState()) ?? [];
    const isOpened = ({ channelId }: ChannelItem) => channelId === channel.channelId;
    dispatch(setSelectedChannelItemIndex(shown.findIndex(isOpened)));
    afterwards(headerOf(channel));
    // Deferred, so that the chat renders first.
    setTimeout(() => {
      if (!isOnline(getState())) return;
      dispatch(learnMembers());
      dispatch(channelsUser());
    });
  };

/** Closes the open channel before another screen opens. `drawerIndex` sets the highlighted entry of the drawer. */
export const closeChannel =
  ({ drawerIndex, afterwards }: { drawerIndex?: number; afterwards?: () => void } = {}): Thunk =>
  (dispatch) => {
    dispatch(socketLeaveChannel());
    dispatch(resetSelectedChannelItemIndex());
    dispatch(clearChannelMessages());
    dispatch(channelDeselected());
    if (drawerIndex !== undefined) emitter.emit("setSideMenuItemIndex", drawerIndex);
    afterwards?.();
  };
