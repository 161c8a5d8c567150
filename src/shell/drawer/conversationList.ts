import type { Thunk } from "../../core/state";
import {
  channelItems,
  currentChannel,
  displayChannelItems,
  getChannelsName,
  selectedChannelItemIndex,
  setSelectedChannelItemIndex,
} from "../../messaging/data";

/** Shows the conversations as they were loaded last; the open one stays marked wherever it stands now. */
export const publishConversations = (): Thunk => (dispatch, getState) => {
  const state = getState();
  const loaded = getChannelsName(state);
  if (!loaded?.length || loaded === channelItems(state)) return;
  dispatch(displayChannelItems(loaded));
  const open = currentChannel(state)?.channelId;
  const position = loaded.findIndex(({ channelId }) => channelId === open);
  if (selectedChannelItemIndex(state) >= 0) dispatch(setSelectedChannelItemIndex(position));
};
