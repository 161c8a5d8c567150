import { Endpoints } from "../core/Endpoints";
import {
  ApiClient,
  errorEntries,
  type Failure,
  type MessageChoice,
  requestBody,
  secondOrFirstTitle,
} from "../core/http";
import { showToast } from "../core/messages";
import { type RemoteState, remoteAction, remoteCases, type Slice, sliceReducer } from "../core/remote";
import { type SignedInUser, type SignInDocument, sessionUser } from "../core/session/signInDocument";
import { deviceStorage } from "../core/storage";
import { Strings } from "../core/texts";
import { device } from "../platform/device";

export interface Credentials {
  email_or_phone_number: string;
  password: string;
  /** What admits the user to a further project. */
  project_code_id?: string;
  project_invitation_id?: string;
}

const unconfirmed: Failure = { status: 200, data: { errors: [{ title: "Please verify your email" }] } };
const asksForConfirmation = (reason: unknown) =>
  errorEntries(reason)[0]?.title?.includes("Please verify your email") === true;

function sayUnlessConfirmed(reason: unknown) {
  if (asksForConfirmation(reason)) showToast(Strings.TOAST_MESSAGES.PLEASE_VERIFY_YOUR_EMAIL, { long: true });
}

const otherwise =
  (choice: MessageChoice): MessageChoice =>
  (reason) =>
    asksForConfirmation(reason) ? undefined : choice(reason);

const user = (session: SignInDocument) =>
  sessionUser(session)?.attributes as Partial<SignedInUser> | undefined;

function refuseUnconfirmed(session: SignInDocument) {
  if (user(session)?.verified_at === null) throw unconfirmed;
}

const localeNow = () => (Strings.getLanguage() === "cy" ? "dy" : "en");

/** Asks for a session with name and password. Gives the sign-in document; `completeSignIn` makes use of it. */
export const signIn = remoteAction("SIGN_IN", {
  async call(who: Credentials, { getState }) {
    const body = requestBody("sessions", {
      project_code_id: "",
      project_invitation_id: "",
      ...who,
      push_token: getState().pushNotificationReducer.pushNotificationToken,
      ip_address: await device.ipAddress(),
      user_agent: device.platform,
      partner_id: "1",
    });
    return ApiClient.httpPost<SignInDocument>(`${Endpoints.SIGN_IN}?locale=${localeNow()}`, body);
  },
  payload: "signInPayload",
  async accept(session) {
    refuseUnconfirmed(session);
    const projectId = user(session)?.last_accessed_project_id;
    if (projectId) await deviceStorage.write("LAST_ACCESSED_PROJECT_ID", String(projectId));
    else await deviceStorage.remove("LAST_ACCESSED_PROJECT_ID");
    return session;
  },
  failMembers: (reason) => {
    sayUnlessConfirmed(reason);
    return { error: undefined };
  },
  message: otherwise(secondOrFirstTitle),
});

const signInReducer: Slice<RemoteState<"signInPayload", SignInDocument>> = sliceReducer(
  { fetching: false, signInPayload: null },
  remoteCases(signIn),
);
export default signInReducer;
