// Goals and the end of a programme without their screens. Goals and steps are lists (`useList`).
import { certificateReducer } from "./certificate";
import { noteDraftsReducer } from "./step/notes";

/** What goals, recap and off-boarding keep in the store. */
export const goalsReducers = {
  getOffBoardingCertificateReducer: certificateReducer,
  goalNoteDrafts: noteDraftsReducer,
};

export { certificateImage, getOffBoardingCertificate } from "./certificate";
export { getGoalSteps, getPersonalGoal, getPersonalGoalsDetails, getProgrammeGoalsDetails } from "./goals";
export type { GoalOwner } from "./records";
export { type Certificate, useCertificate } from "./useCertificate";
