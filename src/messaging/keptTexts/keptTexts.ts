import { type Slice, sliceReducer } from "../../core/remote";
import type { RootState, Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";
import { currentChannel } from "../messages/channelMessage";

interface KeptText {
  channelId: number;
  message: string;
}

interface KeptTextsState {
  /** What stands in the message boxes. It outlasts a switch of projects, and ends with the user's session. */
  preservedMessageText: KeptText[];
}

export const keptTextsReducer: Slice<KeptTextsState> = sliceReducer(
  { preservedMessageText: [] },
  {
    PRESERVE_MESSAGE_TEXT: ({ message }: { message: KeptText[] }) => ({ preservedMessageText: message }),
    PRESERVED_MESSAGE_TEXT: ({ data }: { data: KeptText[] }) => ({ preservedMessageText: data }),
  },
);

const keptTexts = (state: RootState) => state.preserveMessageText.preservedMessageText;

/** Keeps what stands in a channel's message box. */
export const preserveMessageText =
  (entry: KeptText): Thunk =>
  (dispatch, getState) => {
    const kept = keptTexts(getState());
    const isKnown = kept.some(({ channelId }) => channelId === entry.channelId);
    const message = isKnown
      ? kept.map((each) => (each.channelId === entry.channelId ? entry : each))
      : [...kept, entry];
    dispatch({ type: "PRESERVE_MESSAGE_TEXT", message });
  };

/** Writes the kept texts to the device, so that they are there again after a restart. */
export const savePreservedMessageText = (): Thunk<Promise<void>> => async (_, getState) => {
  const kept = keptTexts(getState());
  // After a sign-out there are none, and nothing may be left for the next user.
  if (kept.length > 0) await deviceStorage.write("ASYNC_PRESERVED_MESSAGE_TEXT", kept);
};

/** Takes over what the device has kept; once for each start of the app, before anybody writes. */
export const updatePreservedMessageText = (): Thunk<Promise<void>> => async (dispatch) => {
  const data = (await deviceStorage.read("ASYNC_PRESERVED_MESSAGE_TEXT")) ?? [];
  dispatch({ type: "PRESERVED_MESSAGE_TEXT", data });
};

/** What was left in a channel's message box. */
export const keptText = (channelId: number) => (state: RootState) =>
  keptTexts(state).find((entry) => entry?.channelId === channelId)?.message ?? "";

/** What stands in the message box of the open conversation; nothing while none is open. */
export function openText(state: RootState): string | undefined {
  const channel = currentChannel(state);
  return channel ? keptText(channel.channelId)(state) : undefined;
}

/** For other parts of the app that put something into the message being written. */
export const changeOpenText =
  (change: (text: string) => string): Thunk =>
  (dispatch, getState) => {
    const channel = currentChannel(getState());
    if (!channel) return;
    const { channelId } = channel;
    dispatch(preserveMessageText({ channelId, message: change(keptText(channelId)(getState())) }));
  };
