import { Abandoned } from "../http/failure";
import type { Thunk } from "../state";

/** Told to a user who lost the project, in English whichever language is chosen. */
export const SESSION_OUT_MESSAGE =
  "Sorry, you are not authorised to access this project. Please contact your coordinator";

type SignOut = (message: string) => Thunk<Promise<unknown>>;
let signOut: SignOut | undefined;

/** Signing out belongs to the accounts, which register here how it is done. */
export function whenAccessIsLost(how: SignOut) {
  signOut = how;
}

/** Signs the user out with the reason, and gives what ends the caller's work without a second message. */
export const loseAccess = (): Thunk<Abandoned> => (dispatch) => {
  dispatch({ type: "SESSION_LOG_OUT" });
  if (signOut) dispatch(signOut(SESSION_OUT_MESSAGE)).catch(() => undefined);
  return new Abandoned("The user has no access to the project any more");
};
