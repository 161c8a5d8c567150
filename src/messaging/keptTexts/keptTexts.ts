import { type Slice, sliceReducer } from "../../core/remote";
import type { RootState, Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";
import { currentChannel } from "../messages/channelMessage";

interface KeptText {
  channelId: number;
  message: string;
}

interface KeptTextsState {
  /** Drafts by channel. They survive a switch of projects and are deleted at sign-out. */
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

/** Saves the drafts on the device, for the next start of the app. */
export const savePreservedMessageText = (): Thunk<Promise<void>> => async (_, getState) => {
  const kept = keptTexts(getState());
  // Empty after a sign-out: don't write anything that the next user could find.
  if (kept.length > 0) await deviceStorage.write("ASYNC_PRESERVED_MESSAGE_TEXT", kept);
};

/** Restores the saved drafts. Call once at startup, before the user can type. */
export const updatePreservedMessageText = (): Thunk<Promise<void>> => async (dispatch) => {
  const data = (await deviceStorage.read("ASYNC_PRESERVED_MESSAGE_TEXT")) ?? [];
  dispatch({ type: "PRESERVED_MESSAGE_TEXT", data });
};

export const keptText = (channelId: number) => (state: RootState) =>
  keptTexts(state).find((entry) => entry?.channelId === channelId)?.message ?? "";

export const hasKeptTexts = (state: RootState) =>
  keptTexts(state).some(({ message }) => message.trim() !== "");

/** The draft of the open conversation. Undefined if none is open. */
export function openText(state: RootState): string | undefined {
  const channel = currentChannel(state);
  return channel ? keptText(channel.channelId)(state) : undefined;
}

/** For other screens that insert something into the open conversation's draft. */
export const changeOpenText =
  (change: (text: string) => string): Thunk =>
  (dispatch, getState) => {
    const channel = currentChannel(getState());
    if (!channel) return;
    const { channelId } = channel;
    dispatch(preserveMessageText({ channelId, message: change(keptText(channelId)(getState())) }));
  };
