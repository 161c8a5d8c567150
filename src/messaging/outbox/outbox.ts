import { createSelector } from "@reduxjs/toolkit";
import { type Slice, sliceReducer } from "../../core/remote";
import type { RootState } from "../../core/state";
import type { Delivery } from "../messages/channelMessage";
import type { ChatMessage } from "../records";
import { matchCopies } from "./copies";
import type { UnconfirmedText } from "./outboxMessage";

type Texts = readonly UnconfirmedText[];
interface OutboxState {
  /** Texts that are unsent or in doubt, in the order in which they were written. */
  offlineStoredMessages: Texts;
  /** Texts that the server has confirmed, until their stored copies are loaded. */
  takenMessages: Texts;
  /** `sequence_id` of the latest text. */
  lastSequence: number;
  /** The highest message id seen so far. New messages get higher ones. */
  newestId: number;
  /**
   * Channels whose newest messages were loaded. In others, an old message with the same words could be taken for a
   * text's copy.
   */
  seenChannels: readonly number[];
}

const isOneOf = (keys: readonly string[]) => (text: UnconfirmedText) => keys.includes(text.key);
const keysOf = (texts: Texts) => texts.map(({ key }) => key);
const all = ({ takenMessages, offlineStoredMessages }: OutboxState) => [
  ...takenMessages,
  ...offlineStoredMessages,
];

const newestOf = (messages: readonly ChatMessage[], { newestId }: OutboxState) =>
  Math.max(newestId, ...messages.map(({ id }) => id));

const withSeen = (channelId: number, { seenChannels }: OutboxState) =>
  seenChannels.includes(channelId) ? seenChannels : [...seenChannels, channelId];

/** Removes the texts whose stored copies have arrived. */
function confirmed(state: OutboxState, messages: readonly ChatMessage[]): OutboxState {
  const { left, copies } = matchCopies(all(state), messages);
  const newestId = newestOf(messages, state);
  if (copies.size === 0) return { ...state, newestId };
  const wasTaken = isOneOf(keysOf(state.takenMessages));
  return {
    ...state,
    newestId,
    takenMessages: left.filter(wasTaken),
    offlineStoredMessages: left.filter((text) => !wasTaken(text)),
  };
}

/** Result of a search. A text that is missing for the second time counts as not stored and is sent again. */
function searched(state: OutboxState, { channelId, keys, messages, time }: Search): OutboxState {
  const { left, copies } = matchCopies(all(state), messages);
  const missing = new Map(left.map((text) => [text.key, text]));
  const withFindings = (text: UnconfirmedText) =>
    missing.get(text.key) ?? { ...text, copy: copies.get(text.key) };
  const afterSearch = (text: UnconfirmedText) => {
    const isMissed = keys.includes(text.key) && missing.has(text.key);
    if (!isMissed) return withFindings(text);
    return { ...withFindings(text), ...(text.missedAt === undefined ? { missedAt: time } : notStored) };
  };
  const found = {
    ...state,
    newestId: newestOf(messages, state),
    seenChannels: withSeen(channelId, state),
    takenMessages: state.takenMessages.map(withFindings),
    offlineStoredMessages: state.offlineStoredMessages.map(afterSearch),
  };
  return taken(found, [...copies.keys()]);
}

function taken(state: OutboxState, keys: string[]): OutboxState {
  const { takenMessages, offlineStoredMessages } = state;
  return {
    ...state,
    takenMessages: [...takenMessages, ...offlineStoredMessages.filter(isOneOf(keys))],
    offlineStoredMessages: offlineStoredMessages.filter((text) => !isOneOf(keys)(text)),
  };
}

const noted = (state: OutboxState, keys: string[], note: Partial<UnconfirmedText>) => ({
  offlineStoredMessages: state.offlineStoredMessages.map((text) =>
    isOneOf(keys)(text) ? { ...text, ...note } : text,
  ),
});
const notStored = { after: undefined, handedOverAt: undefined, missedAt: undefined, notCopies: undefined };

/** Removes texts whose copies must be in the loaded history, though the server changed them too much to match. */
function settled(state: OutboxState, { messages, asked }: Of<"MESSAGES_PAGE">): OutboxState {
  const oldest = messages.at(-1);
  const isSettled = (text: UnconfirmedText) =>
    isOneOf(asked)(text) &&
    (oldest?.last_page === true || (oldest?.id ?? 0) <= (text.copy ?? text.after ?? 0));
  const takenMessages = state.takenMessages.filter((text) => !isSettled(text));
  return takenMessages.length < state.takenMessages.length ? { ...state, takenMessages } : state;
}

type Of<Type extends Delivery["type"]> = Extract<Delivery, { type: Type }>;
interface Named {
  keys: string[];
}
interface Search extends Named {
  channelId: number;
  messages: ChatMessage[];
  time: number;
}

export const outboxReducer: Slice<OutboxState> = sliceReducer(
  { offlineStoredMessages: [], takenMessages: [], lastSequence: 0, newestId: 0, seenChannels: [] },
  {
    TEXT_WRITTEN: ({ text }: { text: UnconfirmedText }, { offlineStoredMessages }) => ({
      offlineStoredMessages: [...offlineStoredMessages, text],
      lastSequence: text.sequence_id,
    }),
    TEXTS_HANDED_OVER: ({ keys, time }: Named & { time: number }, state) =>
      noted(state, keys, { after: state.newestId, handedOverAt: time }),
    TEXTS_NOTED: ({ keys, note }: Named & { note: Partial<UnconfirmedText> }, state) =>
      noted(state, keys, note),
    TEXTS_REMOVED: ({ keys }: Named, { offlineStoredMessages }) => ({
      offlineStoredMessages: offlineStoredMessages.filter((text) => !isOneOf(keys)(text)),
    }),
    TEXTS_TAKEN: ({ keys }: Named, state) => taken(state, keys),
    TEXTS_SEARCHED: (search: Search, state) => searched(state, search),
    LIVE_MESSAGE: ({ message }: Of<"LIVE_MESSAGE">, state) => confirmed(state, [message]),
    MESSAGES_PAGE: (page: Of<"MESSAGES_PAGE">, state) => ({
      ...settled(confirmed(state, page.messages), page),
      seenChannels: withSeen(page.channelId, state),
    }),
  },
);

export const textWritten = (text: UnconfirmedText) => ({ type: "TEXT_WRITTEN", text });

const about = (type: string) => (texts: Texts) => ({ type, keys: keysOf(texts) });
const note = (note: Partial<UnconfirmedText>) => (texts: Texts) => ({ ...about("TEXTS_NOTED")(texts), note });

/** The texts are in doubt from now on. `time`: when the connection was last known to be alive. */
export const textsHandedOver = (texts: Texts, time = Date.now()) => ({
  ...about("TEXTS_HANDED_OVER")(texts),
  time,
});
/** Refused on its own, so it isn't stored. */
export const textRefused = note({ ...notStored, refused: true });
/** Rejected because the session had expired: not stored, and can be sent again. */
export const textsNotHeard = note(notStored);
/** At least one of the texts was refused, but others may be stored. Each is retried alone. */
export const textsRefusedTogether = note({ goesAlone: true });
/** In doubt, but the user can no longer read the channel to find out. */
export const textsOutOfReach = note({ refused: true });
export const refusalsForgotten = note({ refused: false });
/** The author has discarded them. */
export const textsRemoved = about("TEXTS_REMOVED");
/** Confirmed by the server. */
export const textsTaken = about("TEXTS_TAKEN");
/** `messages`: all messages since the texts were sent, or the newest page if there are no texts. */
export const textsSearched = (channelId: number, texts: Texts, messages: ChatMessage[]) => ({
  ...about("TEXTS_SEARCHED")(texts),
  channelId,
  messages,
  time: Date.now(),
});

/** Texts that are unsent or in doubt. */
export const outbox = (state: RootState) => state.offlineMessageToSend.offlineStoredMessages;
/** Texts that are confirmed, but whose stored copies aren't loaded yet. */
export const takenTexts = (state: RootState) => state.offlineMessageToSend.takenMessages;
export const nextSequence = (state: RootState) => state.offlineMessageToSend.lastSequence + 1;
export const isSeen = (state: RootState, channelId: number) =>
  state.offlineMessageToSend.seenChannels.includes(channelId);

const nothing: UnconfirmedText[] = [];
/** The open channel's texts without a stored copy, newest first. */
export const unconfirmedTexts: (state: RootState) => UnconfirmedText[] = createSelector(
  [takenTexts, outbox, (state: RootState) => state.channelMessage.currentChannelData?.channelId],
  (takenMessages, offlineStoredMessages, channelId) => {
    const texts = [...takenMessages, ...offlineStoredMessages].filter(
      (text) => text.channel_id === channelId,
    );
    return texts.length > 0 ? texts.sort((one, other) => other.sequence_id - one.sequence_id) : nothing;
  },
);
