import { Constants } from "../Constants";
import { Endpoints } from "../Endpoints";
import { ApiClient } from "../http/ApiClient";
import { Abandoned, isFailure } from "../http/failure";
import type { Thunk } from "../state";
import { deviceStorage } from "../storage";
import { Strings } from "../texts";
import { signedInUserId } from "./signInDocument";

/** `isOver`: the server has already ended the session, so no sign-out request is needed. */
type SignOut = (message: string, session: { isOver: boolean }) => Thunk<Promise<unknown>>;
let signOut: SignOut | undefined;
let leaving = false;

/** Registered by the accounts feature, which core can't import (import cycle). */
export function whenAccessIsLost(how: SignOut) {
  signOut = how;
}

const leave =
  (message: string, { isOver = false } = {}): Thunk =>
  (dispatch) => {
    // Several failed requests may report it at the same time: sign out once.
    if (!signOut || leaving) return;
    leaving = true;
    const done = () => {
      leaving = false;
    };
    dispatch(signOut(message, { isOver })).then(done, done);
  };

/**
 * Signs the user out with an explanation. Returns the error to throw, which stops the caller without a second message.
 */
export const loseAccess = (): Thunk<Abandoned> => (dispatch) => {
  dispatch({ type: "SESSION_LOG_OUT" });
  dispatch(leave(Constants.SESSION_OUT_MESSAGE));
  return new Abandoned("The user has no access to the project any more");
};

/** Whether the server has ended the stored session, for example after a new password. */
export async function isSessionOver(): Promise<boolean> {
  const user = await signedInUserId();
  if (!user) return false;
  return ApiClient.httpGet(`${Endpoints.USERS}/${encodeURIComponent(user)}`).then(
    () => false,
    (reason) => isFailure(reason) && reason.status === 401,
  );
}

let isAsking = false;

/**
 * Call after a 401, or when sent messages stay unanswered. The session may have ended on the server (new password, lost
 * response to a sign-out): if so, the user is signed out and asked to sign in again.
 */
export const checkSession = (): Thunk<Promise<void>> => async (dispatch) => {
  if (isAsking) return;
  isAsking = true;
  const sessionId = async () => (await deviceStorage.read("USER_DATA"))?.data?.id;
  const asked = await sessionId();
  const isOver = await isSessionOver();
  if (isOver && (await sessionId()) === asked) {
    dispatch(leave(Strings.APP_NOTICES.SESSION_ENDED, { isOver }));
  }
  isAsking = false;
};
