import { type Slice, sliceReducer } from "../../core/remote";
import type { RootState } from "../../core/state";
import { currentChannel } from "../messages/channelMessage";

interface Selection {
  /** Index of the open channel in the conversation list, or -1. */
  selectedChannelItemIndex: number;
  /** A channel was just opened. The chat resets the flag when it has started a new visit. */
  isChannelSelected?: boolean;
}
export const selectionReducer: Slice<Selection> = sliceReducer(
  { selectedChannelItemIndex: -1 },
  {
    SELECTED_INDEX: ({ index }: { index: number }) => ({ selectedChannelItemIndex: index }),
    CHANNEL_SELECTED: () => ({ isChannelSelected: true }),
    CHANNEL_DESELECTED: () => ({ isChannelSelected: false }),
  },
);

export const setSelectedChannelItemIndex = (index: number) => ({ type: "SELECTED_INDEX", index });
export const resetSelectedChannelItemIndex = () => setSelectedChannelItemIndex(-1);
export const channelSelected = () => ({ type: "CHANNEL_SELECTED", isChannelSelected: true });
export const channelDeselected = () => ({ type: "CHANNEL_DESELECTED" });

export const isChannelSelected = (state: RootState) =>
  state.selectedChannelItemIndexReducer.isChannelSelected === true;
export const selectedChannelItemIndex = (state: RootState) =>
  state.selectedChannelItemIndexReducer.selectedChannelItemIndex;

/** Opening such a channel again would start a new visit to the chat, which drops an attached file. */
export const isChannelOpen = (state: RootState, channelId: number) =>
  selectedChannelItemIndex(state) >= 0 && currentChannel(state)?.channelId === channelId;
