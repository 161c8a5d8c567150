// The user's own profile: details, picture, notifications, results and requests to staff.
export { AccountDeletionScreen } from "./AccountDeletionScreen";
export { ResultsSlider } from "./assessment/ResultsSlider";
export { ScoreBars } from "./assessment/ScoreBars";
export { ProfileScreen } from "./ProfileScreen";
