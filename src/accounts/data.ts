import { invitationReducer, projectCodeReducer } from "./admission";
import authorization from "./authorization";
import { passwordResetReducers } from "./passwordReset";
import { signUpReducer } from "./registration";
import signIn from "./signIn";
import { signInLinkReducer } from "./signInLink";
import logOut from "./signOut";

/** What signing in, signing up and signing out keep in the store. */
export const accountsReducers = {
  authorization,
  signIn,
  logOut,
  signUp: signUpReducer,
  projectCode: projectCodeReducer,
  checkProjectToken: invitationReducer,
  magicLinkReducer: signInLinkReducer,
  ...passwordResetReducers,
};

export {
  checkProjectToken,
  type InvitationDocument,
  type ProjectCodeDocument,
  projectCode,
} from "./admission";
export { authorization } from "./authorization";
export { completeSignIn } from "./completeSignIn";
export { fetchUserDataById } from "./passwordReset";
export { ethnicityDetails, getEthnicityData, getEthnicityId } from "./registration";
export { type Credentials, magicLinkGetData, signIn } from "./signIn";
export { LOGOUT_SUCCESS, type LogoutData, logOut } from "./signOut";
