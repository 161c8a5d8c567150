import { useState } from "react";
import { useSingleRun } from "../../core/running";
import { Strings } from "../../core/texts";

/**
 * A prepared message on its way from its writer to the server. It lives outside of its pop-up, which another screen
 * may hide. `onSend` gives false when there is no conversation to send it to.
 */
export function useDraft(onSend: (text: string) => Promise<boolean>, onSent: () => void) {
  const [written, write] = useState<string>();
  const [fault, setFault] = useState<string>();
  const [send, isSending] = useSingleRun(async (text: string) => {
    const { NOT_SENT, NOBODY_THERE } = Strings.PREPARED_MESSAGE;
    setFault(undefined);
    try {
      if (await onSend(text)) onSent();
      else setFault(NOBODY_THERE);
    } catch {
      setFault(NOT_SENT);
    }
  });
  const begin = () => {
    write(undefined);
    setFault(undefined);
  };
  return { written, fault, isSending, begin, write, send };
}
export type Draft = ReturnType<typeof useDraft>;
