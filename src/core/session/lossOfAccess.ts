import { Constants } from "../Constants";
import { Abandoned } from "../http/failure";
import type { Thunk } from "../state";
import { deviceStorage } from "../storage";

type SignOut = (message?: string) => Thunk<Promise<unknown>>;
let signOut: SignOut | undefined;
let leaving = false;

/** Signing out belongs to the accounts, which register here how it is done. */
export function whenAccessIsLost(how: SignOut) {
  signOut = how;
}

const leave =
  (message?: string): Thunk =>
  (dispatch) => {
    // Several requests may find it out at the same time.
    if (!signOut || leaving) return;
    leaving = true;
    const done = () => {
      leaving = false;
    };
    dispatch(signOut(message)).then(done, done);
  };

/** Signs the user out with the reason, and gives what ends the caller's work without a second message. */
export const loseAccess = (): Thunk<Abandoned> => (dispatch) => {
  dispatch({ type: "SESSION_LOG_OUT" });
  dispatch(leave(Constants.SESSION_OUT_MESSAGE));
  return new Abandoned("The user has no access to the project any more");
};

/** To be told when the server doesn't know the session: a sign-out whose answer was lost has got there after all. */
export const sessionUnknown = (): Thunk<Promise<void>> => async (dispatch) => {
  const ending = await deviceStorage.read("ENDING_SESSION");
  const session = await deviceStorage.read("USER_DATA");
  if (ending && ending === session?.data?.id) dispatch(leave());
};
