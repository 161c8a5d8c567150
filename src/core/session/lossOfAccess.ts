import { Constants } from "../Constants";
import { Abandoned } from "../http/failure";
import type { Thunk } from "../state";

type SignOut = (message: string) => Thunk<Promise<unknown>>;
let signOut: SignOut | undefined;
let leaving = false;

/** Signing out belongs to the accounts, which register here how it is done. */
export function whenAccessIsLost(how: SignOut) {
  signOut = how;
}

/** Signs the user out with the reason, and gives what ends the caller's work without a second message. */
export const loseAccess = (): Thunk<Abandoned> => (dispatch) => {
  dispatch({ type: "SESSION_LOG_OUT" });
  // Several requests may find it out at the same time.
  if (signOut && !leaving) {
    leaving = true;
    const done = () => {
      leaving = false;
    };
    dispatch(signOut(Constants.SESSION_OUT_MESSAGE)).then(done, done);
  }
  return new Abandoned("The user has no access to the project any more");
};
