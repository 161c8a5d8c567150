import { logEventForAnalytics } from "../../core/analytics";
import { forgetReportedUser } from "../../core/crashReports";
import { Endpoints } from "../../core/Endpoints";
import { Abandoned, ApiClient, firstTitle, isFailure } from "../../core/http";
import { confirm, errorHandler, showToast } from "../../core/messages";
import { type PlainRoute, resetStackAndNavigate } from "../../core/navigation";
import { type Slice, sliceReducer } from "../../core/remote";
import { finishWork } from "../../core/running";
import { getUserData, type RememberedSignIn, userSignInInfo } from "../../core/session/rememberedSignIn";
import { signedInUserId } from "../../core/session/signInDocument";
import type { RootState, Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";
import { Strings } from "../../core/texts";
import { formatString } from "../../core/texts/formatString";
import { isAnyBegun } from "../../core/written";
import { hasKeptTexts, sendBeforeSignOut, socketDisconnect } from "../../messaging/data";
import type { InvitationDocument } from "../records";

export const LOGOUT_SUCCESS = "LOGOUT_SUCCESS";

/** The screen to open after signing out, and the invitation that must survive the cleanup. */
export interface LogoutData {
  screen?: PlainRoute;
  invitationData?: InvitationDocument;
}
interface LogOutState {
  fetching: boolean;
  logoutData?: LogoutData;
}

const logOutReducer: Slice<LogOutState> = sliceReducer(
  { fetching: false },
  {
    LOGOUT_REQUEST: () => ({ fetching: true }),
    [LOGOUT_SUCCESS]: ({ logoutData }: { logoutData?: LogoutData }) => ({ fetching: false, logoutData }),
    LOGOUT_FAIL: () => ({ fetching: false }),
  },
);
export default logOutReducer;

export const isSigningOut = (state: RootState) => state.logOut.fetching;
/** The screen to open after signing out; undefined for the welcome screen. */
export const screenAfterSignOut = (state: RootState) => state.logOut.logoutData?.screen;

/** 401 and 404 mean that the server has already ended the session. */
const isEnded = (reason: unknown) => isFailure(reason) && (reason.status === 401 || reason.status === 404);

// Timeout in seconds, short because the screen is blocked. If only the response was lost, a retry finds the session
// ended.
const secondsWithoutAnswer = 15;

async function endOnServer() {
  const id = (await deviceStorage.readOrFail("USER_DATA"))?.data?.id;
  if (!id) return;
  try {
    await ApiClient.httpDelete(`${Endpoints.LOGOUT}/${encodeURIComponent(id)}`, { secondsWithoutAnswer });
  } catch (reason) {
    if (!isEnded(reason)) throw reason;
  }
}

/** Clears the device and shows the welcome screen, which may offer to sign in again with one tap. */
const resetStack =
  (remembered: RememberedSignIn, keepsWritten: boolean): Thunk<Promise<void>> =>
  async (dispatch) => {
    await deviceStorage.clear({ keepsWritten });
    resetStackAndNavigate("WelcomeScreen");
    const rememberMe = remembered.type === "users" && remembered.rememberMe;
    dispatch(userSignInInfo({ ...remembered, rememberMe }));
  };

/** What happens to unsent texts. Kept ones are restored when the same user signs in again. */
type Unsent = "lost" | "lost if the user agrees" | "kept";

/** Ends the session on the server, after a last attempt to send what was written offline. */
export const endSession =
  (unsent: Unsent = "lost", isOver = false): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(finishWork());
    if (unsent !== "kept") {
      const count = await dispatch(sendBeforeSignOut());
      const mayLeave = unsent === "lost" || (await mayLose(count, hasDrafts(getState())));
      if (!mayLeave) throw new Abandoned("The user stays signed in");
    }
    if (!isOver) await endOnServer();
  };

const hasDrafts = (state: RootState) => isAnyBegun(state) || hasKeptTexts(state);

async function mayLose(count: number, drafts: boolean): Promise<boolean> {
  const { TITLE, ONE, MANY, BEGUN } = Strings.UNSENT_MESSAGES.BEFORE_SIGN_OUT;
  const unsent = count === 1 ? [ONE] : count > 0 ? [formatString(MANY, { count })] : [];
  const losses = drafts ? [...unsent, BEGUN] : unsent;
  if (losses.length === 0) return true;
  return confirm({
    title: TITLE,
    text: losses.join(" "),
    confirmText: Strings.ALERT_MESSAGES.SIGN_OUT,
    cancelText: Strings.ACCOUNT_NOTICES.STAY_SIGNED_IN,
  });
}

/** Closes the live connection and clears the store, so that no data leaks to the next user. */
export const forgetUser =
  (logoutData: LogoutData = {}, { keepsWritten = false } = {}): Thunk =>
  (dispatch) => {
    socketDisconnect();
    forgetReportedUser();
    dispatch({ type: LOGOUT_SUCCESS, logoutData, keepsWritten });
  };

interface Leaving {
  unsent: Unsent;
  /** Shown to users who are signed out without having asked for it. */
  message?: string;
  /** For the next screen. */
  logoutData?: LogoutData;
  /** The server has already ended the session. */
  isOver?: boolean;
}

/** Ends the session on the server, then on the device. If the server doesn't confirm, the user stays signed in. */
const leave =
  ({ unsent, message, logoutData, isOver }: Leaving): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const remembered = getUserData(getState());
    dispatch({ type: "LOGOUT_REQUEST" });
    try {
      await dispatch(endSession(unsent, isOver));
    } catch (error) {
      dispatch({ type: "LOGOUT_FAIL" });
      const title = firstTitle(error);
      if (title) dispatch(errorHandler(title));
      throw error;
    }
    const keepsWritten = unsent === "kept";
    // What stays is this user's alone, also if the phone couldn't note that at the sign-in.
    const user = await signedInUserId();
    if (keepsWritten && user) await deviceStorage.write("LAST_USER", user);
    dispatch(forgetUser(logoutData, { keepsWritten }));
    logEventForAnalytics("signOut");
    if (message) setTimeout(() => showToast(message, { long: true }), 300);
    await dispatch(resetStack(remembered, keepsWritten));
  };

/** For callers that have already warned the user about unsent texts. */
export const logOut = (message?: string, logoutData?: LogoutData) =>
  leave({ unsent: "lost", message, logoutData });

/** Asks for confirmation if there are unsent texts or drafts. */
export const signOut = () => leave({ unsent: "lost if the user agrees" });

/** For sign-outs that the user hasn't asked for: unsent texts are kept. */
export const signOutUnasked = (message: string, { isOver }: { isOver: boolean }) =>
  leave({ unsent: "kept", message, isOver });
