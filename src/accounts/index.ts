// Signing in, signing up and signing out, and what the profile shares with signing up.

export { LoginScreen } from "./login/LoginScreen";
export { MagicLinkScreen } from "./login/MagicLinkScreen";
export { ForgotPasswordScreen } from "./passwords/ForgotPasswordScreen";
export { PasswordValidationCodeScreen } from "./passwords/PasswordValidationCodeScreen";
export { ResetPasswordScreen } from "./passwords/ResetPasswordScreen";
export type { PolicyParams } from "./policies/addresses";
export { PolicyScreen } from "./policies/PolicyScreen";
export { AuthLoadingScreen } from "./session/AuthLoadingScreen";
export { ProjectCodeScreen } from "./signUp/ProjectCodeScreen";
export { SignUpScreen } from "./signUp/SignUpScreen";
export { VerificationPendingScreen } from "./signUp/VerificationPendingScreen";
export { WelcomeScreen } from "./welcome/WelcomeScreen";
