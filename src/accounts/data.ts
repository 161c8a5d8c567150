import type { ListDocument, RecordDocument } from "../core/http";
import { type RemoteState, sliceReducer } from "../core/remote";
import type { SignInDocument } from "../core/session/signInDocument";

/** Ends the session: every slice starts anew, and the two that read this action take over what it carries. */
export const LOGOUT_SUCCESS = "LOGOUT_SUCCESS";

interface Admission {
  project_role_id: number;
  multilingual_enabled: boolean;
  partner_privacy: { privacy_check?: boolean; privacy_text?: string };
}
export type ProjectCodeDocument = RecordDocument<Admission>;
export type InvitationDocument = RecordDocument<
  Admission & {
    state: "pending" | "accepted";
    existing_user_id: string | number | null;
    email: string;
    first_name: string;
    last_name: string;
  }
>;

/** Where the start-up screen goes after a sign-out, and the invitation that must outlive it. */
export interface LogoutData {
  screen?: string;
  invitationData?: InvitationDocument;
}
interface LogOutState {
  fetching: boolean;
  logoutData?: LogoutData;
  error?: unknown;
}

interface SignUpState {
  fetching: boolean;
  signUpPayload: RecordDocument | null;
  ethnicityid: ListDocument<{ description: string }> | null;
  ethnicityPayload: unknown;
  ethnicityData: unknown;
}

/** What signing in, signing up and signing out keep in the store. */
export const accountsReducers = {
  authorization: sliceReducer<{ loggedInPayload: string | null }>({ loggedInPayload: null }, {}),
  signIn: sliceReducer<RemoteState<"signInPayload", SignInDocument>>(
    { fetching: false, signInPayload: null },
    {},
  ),
  signUp: sliceReducer<SignUpState>(
    {
      fetching: false,
      signUpPayload: null,
      ethnicityid: null,
      ethnicityPayload: null,
      ethnicityData: null,
    },
    {},
  ),
  forgotPassword: sliceReducer<RemoteState<"forgotPasswordPayload", RecordDocument>>(
    { fetching: false, forgotPasswordPayload: null },
    {},
  ),
  magicLinkReducer: sliceReducer<RemoteState<"magicLinkPayload", RecordDocument>>(
    { fetching: false, magicLinkPayload: null },
    {},
  ),
  projectCode: sliceReducer<RemoteState<"projectCodePayload", ProjectCodeDocument>>(
    { fetching: false, projectCodePayload: null },
    {},
  ),
  passwordValidationCode: sliceReducer<RemoteState<"validationCodePayload", ListDocument>>(
    { fetching: false, validationCodePayload: null },
    {},
  ),
  logOut: sliceReducer<LogOutState>(
    { fetching: false },
    { [LOGOUT_SUCCESS]: ({ logoutData }: { logoutData?: LogoutData }) => ({ fetching: false, logoutData }) },
  ),
  resetPassword: sliceReducer<RemoteState<"resetPasswordPayload", RecordDocument>>(
    { fetching: false, resetPasswordPayload: null },
    {},
  ),
  checkResetPasswordLink: sliceReducer<RemoteState<"passwordLinkPayload", ListDocument>>(
    { fetching: false, passwordLinkPayload: null },
    {},
  ),
  checkProjectToken: sliceReducer<RemoteState<"projectInvitationData", InvitationDocument>>(
    { fetching: false, projectInvitationData: null },
    {
      [LOGOUT_SUCCESS]: ({ logoutData }: { logoutData?: LogoutData }) =>
        logoutData?.invitationData ? { projectInvitationData: logoutData.invitationData } : {},
    },
  ),
};
