// State and requests for goals and the end of a programme, without screens. Goals and steps are lists (`useList`).
import { certificateReducer } from "./certificate";

export const goalsReducers = {
  getOffBoardingCertificateReducer: certificateReducer,
};

export { certificateImage, getOffBoardingCertificate } from "./certificate";
export { farewellPlace } from "./farewell/farewellPlace";
export { getGoalSteps, getPersonalGoal, getPersonalGoalsDetails, getProgrammeGoalsDetails } from "./goals";
export { goalsRecords } from "./records";
export { type Certificate, useCertificate } from "./useCertificate";
