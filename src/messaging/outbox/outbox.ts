import { createSelector } from "@reduxjs/toolkit";
import { type Slice, sliceReducer } from "../../core/remote";
import type { RootState } from "../../core/state";
import type { Delivery } from "../messages/channelMessage";
import type { ChatMessage } from "../records";
import { withoutCopies } from "./copies";
import type { UnconfirmedText } from "./outboxMessage";

interface OutboxState {
  /** What the server doesn't have, or may not have, in the order it was written. */
  offlineStoredMessages: UnconfirmedText[];
  /** What the server has taken, while its copies aren't among the channel's messages yet. */
  takenMessages: UnconfirmedText[];
  /** Number of the text written last. */
  lastSequence: number;
}

const isOneOf = (keys: string[]) => (text: UnconfirmedText) => keys.includes(text.key);

function confirmed(state: OutboxState, delivered: readonly ChatMessage[]): Partial<OutboxState> {
  const all = [...state.takenMessages, ...state.offlineStoredMessages];
  const left = withoutCopies(all, delivered);
  if (left === all) return {};
  const wasTaken = isOneOf(state.takenMessages.map(({ key }) => key));
  return {
    takenMessages: left.filter(wasTaken),
    offlineStoredMessages: left.filter((text) => !wasTaken(text)),
  };
}

const taken = ({ takenMessages, offlineStoredMessages }: OutboxState, keys: string[]) => ({
  takenMessages: [...takenMessages, ...offlineStoredMessages.filter(isOneOf(keys))],
  offlineStoredMessages: offlineStoredMessages.filter((text) => !isOneOf(keys)(text)),
});

const noted = ({ offlineStoredMessages }: OutboxState, keys: string[], after?: number) => ({
  offlineStoredMessages: offlineStoredMessages.map((text) =>
    isOneOf(keys)(text) ? { ...text, after } : text,
  ),
});

type Of<Type extends Delivery["type"]> = Extract<Delivery, { type: Type }>;
interface Texts {
  keys: string[];
}

export const outboxReducer: Slice<OutboxState> = sliceReducer(
  { offlineStoredMessages: [], takenMessages: [], lastSequence: 0 },
  {
    TEXT_WRITTEN: ({ text }: { text: UnconfirmedText }, { offlineStoredMessages }) => ({
      offlineStoredMessages: [...offlineStoredMessages, text],
      lastSequence: text.sequence_id,
    }),
    TEXTS_HANDED_OVER: ({ keys, after }: Texts & { after: number }, state) => noted(state, keys, after),
    TEXTS_NOT_TAKEN: ({ keys }: Texts, state) => noted(state, keys),
    TEXTS_TAKEN: ({ keys }: Texts, state) => taken(state, keys),
    LIVE_MESSAGE: ({ message }: Of<"LIVE_MESSAGE">, state) => confirmed(state, [message]),
    MESSAGES_PAGE: ({ messages, kind, channelId }: Of<"MESSAGES_PAGE">, state) => {
      const changes = confirmed(state, messages);
      const { takenMessages } = { ...state, ...changes };
      // The newest page is younger than their arrival: a copy that it lacks lies further back.
      const isSettled = (text: UnconfirmedText) => kind !== "older" && text.channel_id === channelId;
      return takenMessages.some(isSettled)
        ? { ...changes, takenMessages: takenMessages.filter((text) => !isSettled(text)) }
        : changes;
    },
  },
);

export const textWritten = (text: UnconfirmedText) => ({ type: "TEXT_WRITTEN", text });
/** From now on only the server knows whether it has these texts. */
export const textsHandedOver = (keys: string[], after: number) => ({
  type: "TEXTS_HANDED_OVER",
  keys,
  after,
});
/** The server certainly doesn't have these texts. */
export const textsNotTaken = (keys: string[]) => ({ type: "TEXTS_NOT_TAKEN", keys });
/** The server certainly has these texts. */
export const textsTaken = (keys: string[]) => ({ type: "TEXTS_TAKEN", keys });

/** What still has to reach the server, or may have to. */
export const outbox = (state: RootState) => state.offlineMessageToSend.offlineStoredMessages;
/** What the server has, while its copies are missing here. */
export const takenTexts = (state: RootState) => state.offlineMessageToSend.takenMessages;
export const nextSequence = (state: RootState) => state.offlineMessageToSend.lastSequence + 1;

const nothing: UnconfirmedText[] = [];
/** The open channel's texts without a copy, newest first. */
export const unconfirmedTexts: (state: RootState) => UnconfirmedText[] = createSelector(
  [
    (state: RootState) => state.offlineMessageToSend,
    (state: RootState) => state.channelMessage.currentChannelData?.channelId,
  ],
  ({ takenMessages, offlineStoredMessages }, channelId) => {
    const texts = [...takenMessages, ...offlineStoredMessages].filter(
      (text) => text.channel_id === channelId,
    );
    return texts.length > 0 ? texts.sort((one, other) => other.sequence_id - one.sequence_id) : nothing;
  },
);
