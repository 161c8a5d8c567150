import { confirm } from "../../core/messages";
import { Strings } from "../../core/texts";

/** Whoever is signed in decides whether the session ends for an invitation, or for somebody else's. */
export function agreesToSignOut(cause: "INVITATION" | "ANOTHER_USER"): Promise<boolean> {
  const { SIGN_OUT_FIRST, STAY_SIGNED_IN, ENDS_SESSION } = Strings.ACCOUNT_NOTICES;
  return confirm({
    title: SIGN_OUT_FIRST,
    text: ENDS_SESSION[cause],
    confirmText: Strings.ALERT_MESSAGES.SIGN_OUT,
    cancelText: STAY_SIGNED_IN,
  });
}
