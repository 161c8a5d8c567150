import { useState } from "react";
import { LockedModal, Spinner } from "../../components";
import { useSingleRun } from "../../core/running";
import { MessagePane, MessageSent, type PreparedMessage } from "./MessagePane";

interface MessagePopUpProps extends PreparedMessage {
  /** Closed without a message. */
  onClose: () => void;
  /** Closed after it was sent. It may take its time. */
  onDone: () => unknown;
}

/** A prepared message over the page that it belongs to. Mounted while it is open. */
export function MessagePopUp({ onClose, onDone, ...message }: MessagePopUpProps) {
  const [isSent, setIsSent] = useState(false);
  const [written, setWritten] = useState<string>();
  const [finish, finishing] = useSingleRun(onDone);
  return (
    <LockedModal visible label={message.title} onClose={isSent ? () => finish() : onClose}>
      {isSent ? (
        <MessageSent />
      ) : (
        <MessagePane
          {...message}
          written={written}
          onWrite={setWritten}
          onBack={onClose}
          onSent={() => setIsSent(true)}
        />
      )}
      <Spinner animating={finishing} />
    </LockedModal>
  );
}
