import { useEffect, useRef, useState } from "react";
import { Strings } from "../../core/texts";
import { useWritten } from "../../core/written";
import { withNotes } from "./withNotes";

/** `notes`: the private notes that the text holds. */
const unedited: { text: string | null; notes: string[] | null } = { text: null, notes: null };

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
  const [notes, setNotes] = useState<string[]>([]);
  const [isNobodyThere, setNobodyThere] = useState(false);
  const { isSending, hasFailed } = message;
  const { NOT_SENT, NOBODY_THERE } = Strings.PREPARED_MESSAGE;

  // Detect success from the state, not the promise: the screen may have been reopened during the request.
  const wasSending = useRef(false);
  useEffect(() => {
    if (wasSending.current && !isSending && !hasFailed) onSent();
    wasSending.current = isSending;
  });
  return {
    /** Null until the user edits the suggested text. */
    written,
    fault: hasFailed ? (isNobodyThere ? NOBODY_THERE : NOT_SENT) : undefined,
    isSending,
    /** The notes given to `begin`. */
    notes,
    write: (text: string) => message.change({ text, notes: text.trim() ? notes : null }),
    /** Starts with the chosen notes. An existing draft gets the missing ones and loses the others. */
    begin(chosen: string[]) {
      setNotes(chosen);
      const text = written?.trim() && withNotes(written, held ?? [], chosen);
      if (text) message.change({ text, notes: chosen });
      else message.discard();
    },
    send: (text: string) =>
      message
        .send(() => onSend(text))
        .then(
          (isSent) => setNobodyThere(!isSent),
          () => setNobodyThere(false),
        ),
  };
}
export type Draft = ReturnType<typeof usePreparedMessage>;
