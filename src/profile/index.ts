// The user's profile: details, picture, notification settings, survey results and requests to staff.
export { AccountDeletionScreen } from "./AccountDeletionScreen";
export { ResultsSlider } from "./assessment/ResultsSlider";
export { ProfileScreen } from "./ProfileScreen";
