import FontAwesome from "@expo/vector-icons/FontAwesome";
import { isOnline } from "../../../core/connectivity";
import { useAppSelector } from "../../../core/state";
import { Strings } from "../../../core/texts";
import { MessageStyles } from "./MessageStyles";

/** Beside a text that waits for the phone to come back online. */
export const OfflineClock = () =>
  useAppSelector(isOnline) ? null : (
    <FontAwesome
      name="clock-o"
      size={14}
      role="img"
      aria-label={Strings.APP_NOTICES.SPOKEN.OFFLINE_MESSAGE}
      style={MessageStyles.clockIcon}
    />
  );
