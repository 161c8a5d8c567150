import { confirm } from "../../core/messages";
import { Strings } from "../../core/texts";

/** Asks the signed-in user before an invitation or another user's link ends the session. */
export function agreesToSignOut(cause: "INVITATION" | "ANOTHER_USER"): Promise<boolean> {
  const { SIGN_OUT_FIRST, STAY_SIGNED_IN, ENDS_SESSION } = Strings.ACCOUNT_NOTICES;
  return confirm({
    title: SIGN_OUT_FIRST,
    text: ENDS_SESSION[cause],
    confirmText: Strings.ALERT_MESSAGES.SIGN_OUT,
    cancelText: STAY_SIGNED_IN,
  });
}
