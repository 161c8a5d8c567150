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
  /** What admits the user to a further project. */
  project_code_id?: string;
  project_invitation_id?: string;
}

const unconfirmed = unusable("Please verify your email");
const noSession: Failure = { status: 200, data: {} };
/** Whether the password is right, but the user's address still unconfirmed. */
export const asksForConfirmation = (reason: unknown) =>
  titleGiven(reason)?.includes("Please verify your email") === true;

/** A session whose user has not confirmed the address doesn't count. */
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

/** Later sign-ins by link are compared with it, so that one user's name never stands for another's password. */
function noteWhose(session: SignInDocument, who: Credentials, { dispatch, getState }: Tools) {
  const userData = rememberedSignIn(getState());
  if (userData.username !== who.email_or_phone_number) return;
  dispatch(userSignInInfo({ ...userData, userId: sessionUser(session)?.id }));
}

/** Asks for a session with name and password. Gives the sign-in document; `completeSignIn` makes use of it. */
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

/** The session of a sign-in link is over. Whoever has followed the link says so. */
export const hasExpired = (reason: unknown) => isFailure(reason) && reason.data?.error === "Unauthorized";

const linkMessage: MessageChoice = (reason) => {
  if (hasExpired(reason)) return undefined;
  return asksForConfirmation(reason) ? Strings.TOAST_MESSAGES.PLEASE_VERIFY_YOUR_EMAIL : firstTitle(reason);
};

const requestLinkSession = remoteAction("MAGIC_LINK_GET", {
  // The session's id is the only proof that a link carries.
  call: (id: string) =>
    ApiClient.httpGet<SignInDocument>(`${Endpoints.SIGN_IN}/${encodeURIComponent(id)}`, {
      token: encodeURIComponent(id),
    }),
  payload: "signInPayload",
  accept: usable,
  message: (reason) => (reason === unconfirmed ? undefined : linkMessage(reason)),
});

/** Fetches the session that a sign-in link names. Nothing on the device changes. */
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

/** Whether somebody is on the way in, by this screen or by a link. */
export const isSigningIn = (state: RootState) =>
  state.signIn.fetching || state.getUserDetail.fetching || areConversationsLoading(state);
