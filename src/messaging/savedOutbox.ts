import { flag, list, needed, number, record, text } from "../core/incoming";
import { declaredSlice } from "../core/persistence";
import type { UnconfirmedText } from "./outbox/outboxMessage";
import { chatMessage } from "./records";

const ownNotes = record("unsent text", {
  key: needed(text),
  project_id: needed(number),
  sequence_id: needed(number),
  attachment: text,
  after: number,
  handedOverAt: number,
  missedAt: number,
  notCopies: list(number),
  copy: number,
  goesAlone: flag,
  refused: flag,
});
const texts = list((value) => chatMessage(value) && ownNotes(value));

/** Checks each text by itself: a damaged one must not block the others. */
export const savedOutbox = {
  ...declaredSlice(
    record("outbox", {
      offlineStoredMessages: texts,
      takenMessages: texts,
      lastSequence: number,
      newestId: number,
      seenChannels: list(number),
    }),
  ),
  texts: ({ offlineStoredMessages }: { offlineStoredMessages: UnconfirmedText[] }) =>
    Object.fromEntries(offlineStoredMessages.map(({ key, body }) => [key, body])),
};
