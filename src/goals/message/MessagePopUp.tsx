import { useState } from "react";
import { LockedModal, Spinner } from "../../components";
import { useSingleRun } from "../../core/running";
import { MessagePane, MessageSent, type PreparedMessage } from "./MessagePane";
import { usePreparedMessage } from "./usePreparedMessage";

interface MessagePopUpProps extends PreparedMessage {
  /** Name of the saved draft. */
  name: string;
  /** Resolves to false if there is no conversation to send the message to. */
  onSend: (text: string) => Promise<boolean>;
  /** Closed without sending. */
  onClose: () => void;
  /** Closed after sending. May return a promise. */
  onDone: () => unknown;
}

/** A pop-up with a suggested message. Mount it to open it. */
export function MessagePopUp({ name, onSend, onClose, onDone, ...message }: MessagePopUpProps) {
  const [isSent, setIsSent] = useState(false);
  const draft = usePreparedMessage(name, onSend, () => setIsSent(true));
  const [finish, finishing] = useSingleRun(onDone);
  return (
    <LockedModal
      visible
      label={message.title}
      onClose={isSent ? () => finish() : onClose}
      busy={draft.isSending || finishing}
    >
      {isSent ? <MessageSent /> : <MessagePane {...message} draft={draft} onBack={onClose} />}
      <Spinner animating={finishing} />
    </LockedModal>
  );
}
