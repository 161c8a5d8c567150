import { type Slice, sliceReducer } from "../../core/remote";
import type { RootState, Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";

interface KeptText {
  channelId: number;
  message: string;
}

interface KeptTextsState {
  preservedMessageText: KeptText[];
}

export const keptTextsReducer: Slice<KeptTextsState> = sliceReducer(
  { preservedMessageText: [] },
  {
    PRESERVE_MESSAGE_TEXT: ({ message }: { message: KeptText[] }) => ({ preservedMessageText: message }),
    PRESERVED_MESSAGE_TEXT: ({ data }: { data: KeptText[] }) => ({ preservedMessageText: data }),
  },
);

/** Keeps what stands in a channel's message box, so that it is there again after a restart. */
export const preserveMessageText =
  (entry: KeptText): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const kept = getState().preserveMessageText.preservedMessageText;
    const isKnown = kept.some(({ channelId }) => channelId === entry.channelId);
    const message = isKnown
      ? kept.map((each) => (each.channelId === entry.channelId ? entry : each))
      : [...kept, entry];
    dispatch({ type: "PRESERVE_MESSAGE_TEXT", message });
    await deviceStorage.write("ASYNC_PRESERVED_MESSAGE_TEXT", message);
  };

/** Takes over what the device has kept. */
export const updatePreservedMessageText = (): Thunk<Promise<void>> => async (dispatch) => {
  const data = (await deviceStorage.read("ASYNC_PRESERVED_MESSAGE_TEXT")) ?? [];
  dispatch({ type: "PRESERVED_MESSAGE_TEXT", data });
};

/** What was left in a channel's message box. */
export const keptText = (channelId: number) => (state: RootState) =>
  state.preserveMessageText.preservedMessageText.find((entry) => entry?.channelId === channelId)?.message ??
  "";
