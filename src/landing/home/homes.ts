import type { ComponentType } from "react";

// Lazy loading: a user needs only one or two of these screens.
type Screen = () => ComponentType;
const matching = () => require("../../matching") as typeof import("../../matching");
const goals = () => require("../../goals") as typeof import("../../goals");

/** The screen for each result of `chooseHome`. */
export const homes = {
  /** Mentees who haven't answered the entry survey. The second is for automated projects. */
  SurveyPage: () => matching().SurveyPage,
  EntrySurveyLandingPage: () => matching().EntrySurveyLandingPage,
  /** Matched mentees near the end of their programme. The second is for automated projects. */
  ExitSurveyPage: () => matching().ExitSurveyPage,
  OffBordingSlider: () => goals().OffBordingSlider,
  /** Mentors near the end of an automated project. */
  ExitSurveyLandingPageMentor: () => goals().ExitSurveyLandingPageMentor,
  /** Mentees without a mentor. */
  TypeformMenteeScreen: () => matching().TypeformMenteeScreen,
  /** Mentors who haven't submitted their matching profile. The second is for automated projects. */
  TypeformScreen: () => matching().TypeformScreen,
  MentorTypeformLanding: () => matching().MentorTypeformLanding,
  /** All members of a connection project. */
  ConnectionLandingScreen: () => require("../connection/ConnectionLandingScreen").ConnectionLandingScreen,
  /** Mentors in automated projects. */
  MentorDashboard: () => require("../mentor/MentorDashboard").MentorDashboard,
  /** Everybody else. */
  LandingPage: () => require("../project/LandingPage").LandingPage,
} satisfies Record<string, Screen>;
