// The user's own profile: details, picture, notifications, results and requests to staff.
export { AccountDeletionScreen } from "./AccountDeletionScreen";
export { ResultsSlider } from "./assessment/ResultsSlider";
export { ProfileScreen } from "./ProfileScreen";
