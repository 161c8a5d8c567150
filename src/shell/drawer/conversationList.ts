import type { Thunk } from "../../core/state";
import {
  channelItems,
  currentChannel,
  displayChannelItems,
  getChannelsName,
  selectedChannelItemIndex,
  setSelectedChannelItemIndex,
} from "../../messaging/data";

/**
 * Updates the list of conversations from the last response. The open conversation stays selected if its position
 * changes.
 */
export const publishConversations = (): Thunk => (dispatch, getState) => {
  const state = getState();
  const loaded = getChannelsName(state);
  if (!loaded?.length || loaded === channelItems(state)) return;
  dispatch(displayChannelItems(loaded));
  const open = currentChannel(state)?.channelId;
  const position = loaded.findIndex(({ channelId }) => channelId === open);
  if (selectedChannelItemIndex(state) >= 0) dispatch(setSelectedChannelItemIndex(position));
};
