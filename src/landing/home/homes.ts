import type { ComponentType } from "react";

// Read when first drawn: nobody needs more than one or two of them.
type Screen = () => ComponentType;
const matching = () => require("../../matching") as typeof import("../../matching");
const goals = () => require("../../goals") as typeof import("../../goals");

/** Whom `chooseHome` leads where. To put a home in its place, give its line the screen. */
export const homes = {
  /** Mentees with the entry survey to do; the second in automated programmes. */
  SurveyPage: () => matching().SurveyPage,
  EntrySurveyLandingPage: () => matching().EntrySurveyLandingPage,
  /** Matched mentees whose programme ends; the second in automated programmes. */
  ExitSurveyPage: () => matching().ExitSurveyPage,
  OffBordingSlider: () => goals().OffBordingSlider,
  /** Mentors of automated programmes that end. */
  ExitSurveyLandingPageMentor: () => goals().ExitSurveyLandingPageMentor,
  /** Mentees without a mentor. */
  TypeformMenteeScreen: () => matching().TypeformMenteeScreen,
  /** Mentors whose matching profile isn't submitted; the second in automated programmes. */
  TypeformScreen: () => matching().TypeformScreen,
  MentorTypeformLanding: () => matching().MentorTypeformLanding,
  /** Everybody in a connection project. */
  ConnectionLandingScreen: () => require("../connection/ConnectionLandingScreen").ConnectionLandingScreen,
  /** Mentors of automated programmes. */
  MentorDashboard: () => require("../mentor/MentorDashboard").MentorDashboard,
  /** Everybody else. */
  LandingPage: () => require("../project/LandingPage").LandingPage,
} satisfies Record<string, Screen>;
