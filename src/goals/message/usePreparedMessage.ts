import { useEffect, useRef, useState } from "react";
import { Strings } from "../../core/texts";
import { useWritten } from "../../core/written";

/**
 * State of a suggested message. Saved as a draft under `name`. `onSend` resolves to false if there is no conversation
 * to send it to.
 */
export function usePreparedMessage(
  name: string,
  onSend: (text: string) => Promise<boolean>,
  onSent: () => void,
) {
  const message = useWritten<{ text: string | null }>(name, { text: null });
  const { text: written } = message.values;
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
    write: (text: string) => message.change({ text }),
    /** Starts with the chosen notes. An existing draft is kept and gets the missing notes. */
    begin(notes: string[]) {
      if (!written?.trim()) return message.discard();
      const missing = notes.filter((note) => !written.includes(note));
      message.change({ text: [written, ...missing].join("\n \n") });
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
