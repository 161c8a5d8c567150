import { type Slice, sliceReducer } from "../../core/remote";
import type { RootState } from "../../core/state";

interface Selection {
  /** The open channel's place in the published list; -1: none is open. */
  selectedChannelItemIndex: number;
  /** Somebody has just opened a channel, and the chat has not taken notice yet. */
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
