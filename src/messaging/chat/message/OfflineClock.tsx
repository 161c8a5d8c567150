import FontAwesome from "@expo/vector-icons/FontAwesome";
import { isOnline } from "../../../core/connectivity";
import { useAppSelector } from "../../../core/state";
import { Strings } from "../../../core/texts";
import type { UnconfirmedText } from "../../outbox/outboxMessage";
import type { ChatMessage } from "../../records";
import { MessageStyles } from "./MessageStyles";

/** Beside a text that waits for the phone to come back online, or that the server hasn't accepted so far. */
export function OfflineClock({ message }: { message: ChatMessage | UnconfirmedText }) {
  const online = useAppSelector(isOnline);
  const refused = "refused" in message && message.refused;
  if (online && !refused) return null;
  return (
    <FontAwesome
      name="clock-o"
      size={14}
      role="img"
      aria-label={Strings.APP_NOTICES.SPOKEN.OFFLINE_MESSAGE}
      style={MessageStyles.clockIcon}
    />
  );
}
