import { useState } from "react";
import { LockedModal } from "../../components";
import { MessagePane, MessageSent, type PreparedMessage } from "./MessagePane";

interface MessagePopUpProps extends PreparedMessage {
  /** Closed without a message. */
  onClose: () => void;
  /** Closed after it was sent. */
  onDone: () => void;
}

/** A prepared message over the page that it belongs to. Mounted while it is open. */
export function MessagePopUp({ onClose, onDone, ...message }: MessagePopUpProps) {
  const [isSent, setIsSent] = useState(false);
  return (
    <LockedModal visible label={message.title} onClose={isSent ? onDone : onClose}>
      {isSent ? (
        <MessageSent />
      ) : (
        <MessagePane {...message} onBack={onClose} onSent={() => setIsSent(true)} />
      )}
    </LockedModal>
  );
}
