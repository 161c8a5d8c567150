import { Constants } from "../Constants";
import { Endpoints } from "../Endpoints";
import { ApiClient } from "../http/ApiClient";
import { Abandoned, isFailure } from "../http/failure";
import type { Thunk } from "../state";
import { deviceStorage } from "../storage";
import { Strings } from "../texts";
import { sessionUser } from "./signInDocument";

/** `isOver`: the server has ended the session already, and needs no word of it. */
type SignOut = (message: string, session: { isOver: boolean }) => Thunk<Promise<unknown>>;
let signOut: SignOut | undefined;
let leaving = false;

/** Signing out belongs to the accounts, which register here how it is done. */
export function whenAccessIsLost(how: SignOut) {
  signOut = how;
}

const leave =
  (message: string, { isOver = false } = {}): Thunk =>
  (dispatch) => {
    // Several requests may find it out at the same time.
    if (!signOut || leaving) return;
    leaving = true;
    const done = () => {
      leaving = false;
    };
    dispatch(signOut(message, { isOver })).then(done, done);
  };

/** Signs the user out with the reason, and gives what ends the caller's work without a second message. */
export const loseAccess = (): Thunk<Abandoned> => (dispatch) => {
  dispatch({ type: "SESSION_LOG_OUT" });
  dispatch(leave(Constants.SESSION_OUT_MESSAGE));
  return new Abandoned("The user has no access to the project any more");
};

let isAsking = false;

/**
 * For whoever finds the server deaf to this user. A session can end behind the app's back: by a new password, or by a
 * sign-out whose answer was lost. Nothing arrives or leaves any more then, until the user signs in anew.
 */
export const checkSession = (): Thunk<Promise<void>> => async (dispatch) => {
  if (isAsking) return;
  isAsking = true;
  const session = await deviceStorage.read("USER_DATA");
  const user = sessionUser(session)?.id;
  try {
    if (user) await ApiClient.httpGet(`${Endpoints.USERS}/${encodeURIComponent(user)}`);
  } catch (reason) {
    const isPresent = (await deviceStorage.read("USER_DATA"))?.data?.id === session?.data?.id;
    if (isPresent && isFailure(reason) && reason.status === 401) {
      dispatch(leave(Strings.APP_NOTICES.SESSION_ENDED, { isOver: true }));
    }
  } finally {
    isAsking = false;
  }
};
