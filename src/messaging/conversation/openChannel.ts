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

/** What the chat's header shows until the chat itself is drawn. Its tools still belong to the conversation before. */
const headerOf = (channel: ChannelItem) => ({
  currentChannelData: channel,
  showSmartModerationFlag: false,
  displayAppointmentButton: false,
  showModal: undefined,
});

export type ChatHeader = ReturnType<typeof headerOf>;

interface Opening {
  /** What follows, as a rule the chat. It is given what the chat's header shows. */
  afterwards?: (header: ChatHeader) => void;
}

/** Opens a conversation from anywhere: it is marked as open and read and shows its known messages at once. */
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
    // In a task of its own: the chat is drawn first.
    setTimeout(() => {
      if (!isOnline(getState())) return;
      dispatch(learnMembers());
      dispatch(channelsUser());
    });
  };

/** Leaves the chat for another part of the app. The menu marks its entry by the route, or the given one. */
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
