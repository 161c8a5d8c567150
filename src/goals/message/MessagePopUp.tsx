import { useState } from "react";
import { LockedModal, Spinner } from "../../components";
import { useSingleRun } from "../../core/running";
import { MessagePane, MessageSent, type PreparedMessage } from "./MessagePane";
import { usePreparedMessage } from "./usePreparedMessage";

interface MessagePopUpProps extends PreparedMessage {
  /** Under which its words are kept until they are sent. */
  name: string;
  /** Gives false when there is no conversation to send it to. */
  onSend: (text: string) => Promise<boolean>;
  /** Closed without a message. */
  onClose: () => void;
  /** Closed after it was sent. It may take its time. */
  onDone: () => unknown;
}

/** A prepared message over the page that it belongs to. Mounted while it is open. */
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
