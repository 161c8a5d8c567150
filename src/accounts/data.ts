import type { ListDocument, RecordDocument } from "../core/http";
import { type RemoteState, sliceReducer } from "../core/remote";
import type { InvitationDocument, ProjectCodeDocument } from "./admission";
import authorization from "./authorization";
import signIn from "./signIn";
import logOut, { LOGOUT_SUCCESS, type LogoutData } from "./signOut";

interface SignUpState {
  fetching: boolean;
  signUpPayload: RecordDocument | null;
  ethnicityid: ListDocument<{ description: string }> | null;
  ethnicityPayload: unknown;
  ethnicityData: unknown;
}

/** What signing in, signing up and signing out keep in the store. */
export const accountsReducers = {
  authorization,
  signIn,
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
  logOut,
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

export type { InvitationDocument, ProjectCodeDocument } from "./admission";
export { authorization } from "./authorization";
export { completeSignIn } from "./completeSignIn";
export { type Credentials, signIn } from "./signIn";
export { LOGOUT_SUCCESS, type LogoutData, logOut } from "./signOut";
