import { STORAGE_FULL } from "../../core/persistence";
import { type Slice, sliceReducer } from "../../core/remote";
import type { RootState } from "../../core/state";
import { Strings } from "../../core/texts";
import type { ChannelItem, ChatMessage, OpenChannel } from "../records";
import { pageSize } from "../socket/ChatTopic";
import { mergedPage, type PageKind, withLiveMessage, withModeration } from "./merge";

interface ChannelMessageState {
  /** The cached messages of each channel, by channel id. */
  channels: Record<string, OpenChannel> | null;
  /** The open channel: the same object as in `channels`. */
  currentChannelData: OpenChannel | null;
}

/** Actions for messages from the server. They never change which channel is open. */
export type Delivery =
  | {
      type: "MESSAGES_PAGE";
      channelId: number;
      messages: ChatMessage[];
      kind: PageKind;
      /** Keys of texts that the server had confirmed before this page was requested. */
      asked: string[];
    }
  | { type: "LIVE_MESSAGE"; channelId: number; message: ChatMessage }
  | { type: "MODERATED_MESSAGE"; channelId: number; message: ChatMessage; userId?: string };

type Known = readonly ChatMessage[];

function withChannel({ channels, currentChannelData }: ChannelMessageState, channel: OpenChannel) {
  const isOpen = currentChannelData?.channelId === channel.channelId;
  return {
    channels: { ...channels, [channel.channelId]: channel },
    currentChannelData: isOpen ? channel : currentChannelData,
  };
}

function withMessages(state: ChannelMessageState, id: number, merge: (known: Known) => Known) {
  const channel = state.channels?.[id];
  const messages = channel && merge(channel.messages);
  // Not opened since the last sign-in or switch of projects: there is no history to add to.
  if (!channel || messages === channel.messages) return {};
  return withChannel(state, { ...channel, messages: messages as ChatMessage[] });
}

/** Frees storage: closed channels keep only their newest page. */
const withNewest = (channels: Record<string, OpenChannel>, open: OpenChannel | null) =>
  Object.fromEntries(
    Object.entries(channels).map(([id, channel]) => {
      const isShort = channel === open || channel.messages.length <= pageSize;
      return [id, isShort ? channel : { ...channel, messages: channel.messages.slice(0, pageSize) }];
    }),
  );

type Of<Type extends Delivery["type"]> = Extract<Delivery, { type: Type }>;

export const channelMessageReducer: Slice<ChannelMessageState> = sliceReducer(
  { channels: null, currentChannelData: null },
  {
    OPEN_CHANNEL: ({ channel }: { channel: ChannelItem }, state) => {
      const messages = state.channels?.[channel.channelId]?.messages ?? [];
      const open = { ...channel, messages };
      return { ...withChannel(state, open), currentChannelData: open };
    },
    CLEAR_SOCKET_MESSAGE: () => ({ currentChannelData: null }),
    [STORAGE_FULL]: (_: unknown, { channels, currentChannelData }) => ({
      channels: channels && withNewest(channels, currentChannelData),
    }),
    MESSAGES_PAGE: ({ channelId, messages, kind }: Of<"MESSAGES_PAGE">, state) =>
      withMessages(state, channelId, (known) => mergedPage(known, messages, kind)),
    LIVE_MESSAGE: ({ channelId, message }: Of<"LIVE_MESSAGE">, state) =>
      withMessages(state, channelId, (known) => withLiveMessage(known, message)),
    MODERATED_MESSAGE: ({ channelId, message, userId }: Of<"MODERATED_MESSAGE">, state) =>
      withMessages(state, channelId, (known) => withModeration(known, message, userId)),
    MESSAGE_NOTICED: ({ message }: { message: ChatMessage }, state) =>
      withMessages(state, message.channel_id, (known) => {
        // By id: a page may have replaced the object in the meantime.
        const listed = known.find(({ id }) => id === message.id);
        return listed ? withLiveMessage(known, { ...listed, new_message: false }) : known;
      }),
  },
);

/** The open channel with its messages, newest first. Null if none is open. */
export const currentChannel = (state: RootState) => state.channelMessage.currentChannelData;

/** Closes the channel and keeps its cached messages. */
export const clearChannelMessages = () => ({ type: "CLEAR_SOCKET_MESSAGE" });

/** Marks a message as no longer new once it has been handled, so that nothing is triggered twice. */
export const messageNoticed = (message: ChatMessage) => ({ type: "MESSAGE_NOTICED", message });

export function socketChannelNotice({ channelType }: ChannelItem) {
  if (channelType === "support") return { title: "", message: "" };
  return channelType === "group"
    ? { title: Strings.GROUP_CHANNEL_TITLE, message: Strings.GROUP_CHANNEL_MESSAGE }
    : { title: Strings.START_MENTORING_JOURNEY_TITLE, message: Strings.START_MENTORING_JOURNEY_MESSAGE };
}
