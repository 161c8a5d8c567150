import { Endpoints } from "../../core/Endpoints";
import {
  ApiClient,
  type Failure,
  firstTitle,
  isFailure,
  type MessageChoice,
  requestBody,
  secondOrFirstTitle,
  titleGiven,
  unusable,
} from "../../core/http";
import { showToast } from "../../core/messages";
import {
  type RemoteState,
  remoteAction,
  remoteCases,
  type Slice,
  sliceReducer,
  type Tools,
} from "../../core/remote";
import { rememberedSignIn, userSignInInfo } from "../../core/session/rememberedSignIn";
import { type SignInDocument, sessionUser } from "../../core/session/signInDocument";
import type { RootState, Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import { areConversationsLoading, pushToken } from "../../messaging/data";
import { device } from "../../platform/device";
import { localeNow } from "../language/localeNow";

export interface Credentials {
  email_or_phone_number: string;
  password: string;
  /** The project code or invitation for joining another project. */
  project_code_id?: string;
  project_invitation_id?: string;
}

const unconfirmed = unusable("Please verify your email");
const noSession: Failure = { status: 200, data: {} };
/** True if the password is correct but the e-mail address isn't confirmed yet. */
export const asksForConfirmation = (reason: unknown) =>
  titleGiven(reason)?.includes("Please verify your email") === true;

/** Rejects a session whose user hasn't confirmed their address. */
function usable(session: SignInDocument): SignInDocument {
  if (sessionUser(session)?.attributes?.verified_at === null) throw unconfirmed;
  if (!session?.data?.attributes?.token) throw noSession;
  return session;
}

const requestSession = remoteAction("SIGN_IN", {
  async call(who: Credentials, { getState }) {
    const body = requestBody("sessions", {
      project_code_id: "",
      project_invitation_id: "",
      ...who,
      push_token: pushToken(getState()),
      ip_address: await device.ipAddress(),
      user_agent: device.platform,
      partner_id: "1",
    });
    return ApiClient.httpPost<SignInDocument>(`${Endpoints.SIGN_IN}?locale=${localeNow()}`, body);
  },
  payload: "signInPayload",
  accept(session, tools, who) {
    noteWhose(usable(session), who, tools);
    return session;
  },
  message: (reason) => (asksForConfirmation(reason) ? undefined : secondOrFirstTitle(reason)),
});

/**
 * Stores the user's id with the remembered credentials. Later sign-ins by link compare it, so that one user's name is
 * never combined with another's password.
 */
function noteWhose(session: SignInDocument, who: Credentials, { dispatch, getState }: Tools) {
  const userData = rememberedSignIn(getState());
  if (userData.username !== who.email_or_phone_number) return;
  dispatch(userSignInInfo({ ...userData, userId: sessionUser(session)?.id }));
}

/** Requests a session with username and password. Pass the result to `completeSignIn`. */
export const signIn =
  (who: Credentials): Thunk<Promise<SignInDocument>> =>
  (dispatch) => {
    const session = dispatch(requestSession(who));
    session.catch((reason) => {
      if (asksForConfirmation(reason)) sayConfirm();
    });
    return session;
  };

const sayConfirm = () => showToast(Strings.TOAST_MESSAGES.PLEASE_VERIFY_YOUR_EMAIL, { long: true });

/** True if the sign-in link has expired. The code that follows the link tells the user. */
export const hasExpired = (reason: unknown) => isFailure(reason) && reason.data?.error === "Unauthorized";

const linkMessage: MessageChoice = (reason) => {
  if (hasExpired(reason)) return undefined;
  return asksForConfirmation(reason) ? Strings.TOAST_MESSAGES.PLEASE_VERIFY_YOUR_EMAIL : firstTitle(reason);
};

const requestLinkSession = remoteAction("MAGIC_LINK_GET", {
  // The session's id is also the token: the link contains no other credential.
  call: (id: string) =>
    ApiClient.httpGet<SignInDocument>(`${Endpoints.SIGN_IN}/${encodeURIComponent(id)}`, {
      token: encodeURIComponent(id),
    }),
  payload: "signInPayload",
  accept: usable,
  message: (reason) => (reason === unconfirmed ? undefined : linkMessage(reason)),
});

/** Loads the session of a sign-in link without storing anything on the device. */
export const magicLinkGetData =
  (id: string): Thunk<Promise<SignInDocument>> =>
  (dispatch) => {
    const session = dispatch(requestLinkSession(id));
    session.catch((reason) => {
      const text = linkMessage(reason);
      if (text) showToast(text, { long: true });
    });
    return session;
  };

type SignInState = RemoteState<"signInPayload", SignInDocument>;
const signInReducer: Slice<SignInState> = sliceReducer(
  { fetching: false, signInPayload: null },
  { ...remoteCases(requestSession), ...remoteCases(requestLinkSession) },
);
export default signInReducer;

/** Whether a sign-in is in progress, by form or by link. */
export const isSigningIn = (state: RootState) =>
  state.signIn.fetching || state.getUserDetail.fetching || areConversationsLoading(state);
