// Goals and the end of a programme without their screens. Goals and steps are lists (`useList`).
import { certificateReducer } from "./certificate";

/** What goals, recap and off-boarding keep in the store. */
export const goalsReducers = {
  getOffBoardingCertificateReducer: certificateReducer,
};

export { certificateImage, getOffBoardingCertificate } from "./certificate";
export { farewellPlace } from "./farewell/farewellPlace";
export { getGoalSteps, getPersonalGoal, getPersonalGoalsDetails, getProgrammeGoalsDetails } from "./goals";
export { goalsRecords } from "./records";
export { type Certificate, useCertificate } from "./useCertificate";
