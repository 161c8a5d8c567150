// Goals and the end of a programme without their screens. Goals and steps are lists (`useList`).
import { certificateReducer } from "./certificate";

/** What goals, recap and off-boarding keep in the store. */
export const goalsReducers = { getOffBoardingCertificateReducer: certificateReducer };

export { certificateImage, getOffBoardingCertificate, isCertificateLoading } from "./certificate";
export { getGoalSteps, getPersonalGoal, getPersonalGoalsDetails, getProgrammeGoalsDetails } from "./goals";
export type { Goal, GoalOwner, GoalStep, Moods } from "./records";
