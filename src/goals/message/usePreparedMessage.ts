import { useEffect, useRef, useState } from "react";
import { Strings } from "../../core/texts";
import { discardWritten, useWritten } from "../../core/written";
import { withNotes } from "./withNotes";

/** `notes`: the private notes that the text holds. */
const unedited: { text: string | null; notes: string[] | null } = { text: null, notes: null };

/** For users who go on without a message. */
export const discardMessage = (name: string) => discardWritten(name, unedited);

/**
 * State of a suggested message. Saved as a draft under `name`. `onSend` resolves to false if there is no conversation
 * to send it to.
 */
export function usePreparedMessage(
  name: string,
  onSend: (text: string) => Promise<boolean>,
  onSent: () => void,
) {
  const message = useWritten(name, unedited);
  const { text: written, notes: held } = message.values;
  const [chosen, setChosen] = useState<string[]>([]);
  const notes = held ?? chosen;
  const [isNobodyThere, setNobodyThere] = useState(false);
  const { isSending, hasFailed } = message;
  const { NOT_SENT, NOBODY_THERE } = Strings.PREPARED_MESSAGE;

  // Detect success from the state, not the promise: the screen may have been reopened during the request.
  const wasSending = useRef(false);
  useEffect(() => {
    if (wasSending.current && !isSending && !hasFailed) onSent();
    wasSending.current = isSending;
  });
  /** An existing draft gets the missing notes and loses the others. */
  function hold(now: string[]) {
    setChosen(now);
    const text = written?.trim() && withNotes(written, held ?? [], now);
    if (text) message.change({ text, notes: now });
    // A suggested text whose answer was lost may have arrived: giving it up would send it twice.
    else if (held && written === null) message.change({ notes: now });
    else message.discard();
  }
  const withdraw = (note: string) => notes.includes(note) && hold(notes.filter((each) => each !== note));
  // Of two notes deleted at once, the second must not bring back the first.
  const latest = useRef(withdraw);
  useEffect(() => {
    latest.current = withdraw;
  });
  return {
    /** Null until the user edits the suggested text. */
    written,
    fault: hasFailed ? (isNobodyThere ? NOBODY_THERE : NOT_SENT) : undefined,
    isSending,
    /** The notes that the message holds. */
    notes,
    write: (text: string) => message.change({ text, notes: text.trim() ? notes : null }),
    /** Each visit to the notes clears the selection: an empty one means to go on with what was begun. */
    begin: (selected: string[]) => hold(selected.length > 0 ? selected : notes),
    /** Takes out a note that was deleted. */
    withdraw: (note: string) => latest.current(note),
    send(text: string) {
      // If sending fails, the selection must be kept, too. A suggested text stays up to date with the mentor's name.
      message.change({ notes });
      return message
        .send(() => onSend(text))
        .then(
          (isSent) => setNobodyThere(!isSent),
          () => setNobodyThere(false),
        );
    },
  };
}
export type Draft = ReturnType<typeof usePreparedMessage>;
