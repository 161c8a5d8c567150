import { useEffect, useRef, useState } from "react";
import { Strings } from "../../core/texts";
import { useWritten } from "../../core/written";

/**
 * A prepared message on its way from its writer to the server, kept under this name. `onSend` gives false when there
 * is no conversation to send it to.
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

  // Whoever was led away meanwhile, and has come back, sees it arrive as well.
  const wasSending = useRef(false);
  useEffect(() => {
    if (wasSending.current && !isSending && !hasFailed) onSent();
    wasSending.current = isSending;
  });
  return {
    /** Nothing until the user changes the prepared words. */
    written,
    fault: hasFailed ? (isNobodyThere ? NOBODY_THERE : NOT_SENT) : undefined,
    isSending,
    write: (text: string) => message.change({ text }),
    /** What was written earlier stays, and gets those of the chosen notes that it lacks. */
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
