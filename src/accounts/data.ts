import { signInLinkReducer } from "./login/signInLink";
import { passwordResetReducers } from "./passwords/passwordReset";
import authorization from "./session/authorization";
import signIn from "./session/signIn";
import logOut from "./session/signOut";
import { invitationReducer, projectCodeReducer } from "./signUp/admission";
import { signUpReducer } from "./signUp/registration";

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

export { fetchUserDataById, lookUpMessage } from "./passwords/passwordReset";
export { accountsRecords, type InvitationDocument } from "./records";
export { agreesToSignOut } from "./session/agreesToSignOut";
export { authorization } from "./session/authorization";
export { completeSignIn } from "./session/completeSignIn";
export { hasExpired, magicLinkGetData, signIn } from "./session/signIn";
export { isSigningOut, logOut, screenAfterSignOut, signOut, signOutUnasked } from "./session/signOut";
export {
  checkProjectToken,
  dropAdmission,
  invitedTo,
  projectCode,
} from "./signUp/admission";
export { getEthnicityId } from "./signUp/registration";
