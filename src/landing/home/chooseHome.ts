import { relatedId } from "../../core/http";
import { endsWithinDays } from "../../core/programmeDates";
import {
  type HomeParams,
  isArchived,
  isAutomated,
  membership,
  person,
  projectFlag,
  projectRecord,
  role,
} from "../../core/project";
import type { RootState } from "../../core/state";
import { isProfileSubmitted } from "../../matching/data";
import type { homes } from "./homes";

export type Home = keyof typeof homes;

/** Whether the end is at most this many weeks away. False without a number. */
export const isExitSurveyShow = (end: string | null | undefined, weeks: number | null | undefined) =>
  !!weeks && endsWithinDays(end, weeks * 7);

function situation(state: RootState, params: Partial<HomeParams>) {
  const project = projectRecord(state);
  const current = relatedId(project, "current_survey");
  const { exit_survey_countdown, ends_on } = project?.attributes ?? {};
  const member = membership(state)?.attributes ?? {};
  return {
    role: role(state),
    member,
    isMatched: member.state === "matched",
    isUnmatched: member.state === "unmatched",
    isAutomated: isAutomated(state),
    isActive: !isArchived(state),
    hasMatching: projectFlag("typeform_enabled")(state),
    mayAskSurvey: !isArchived(state) && params.const !== 1 && member["has_survey?"] === true,
    mayMatch: params.match !== false,
    survey: current,
    isEntry: current !== undefined && current === relatedId(project, "entry_survey"),
    isExit: current !== undefined && current === relatedId(project, "exit_survey"),
    // Getters: this runs on every state change, and date calculations are rarely needed.
    get exitIsDue() {
      return (
        member.exit_survey_state === "unstarted" && isExitSurveyShow(member.ends_on, exit_survey_countdown)
      );
    },
    get projectIsEnding() {
      return isExitSurveyShow(ends_on, 2);
    },
    isProfileSubmitted: isProfileSubmitted(state),
    isConnection: !!membership(state) && projectFlag("is_connection_project")(state),
    isMentorByName: person(state)?.attributes?.["is_mentor?"] === true,
  };
}
type Situation = ReturnType<typeof situation>;

function ownHome(at: Situation): Home {
  // If the profile can't be loaded, a match proves that it was submitted.
  const hasProfile = at.isProfileSubmitted ?? (at.hasMatching && at.isMatched);
  return at.isAutomated && at.isMentorByName && hasProfile ? "MentorDashboard" : "LandingPage";
}

/** The screen for a mentee's pending survey. Undefined if there is no survey to show. */
function menteeSurvey(at: Situation): Home | undefined {
  const { survey_state, exit_survey_state } = at.member;
  if (at.isEntry && (survey_state === "unstarted" || !at.exitIsDue)) {
    return at.isAutomated ? "EntrySurveyLandingPage" : "SurveyPage";
  }
  if (!at.survey || !(at.isExit || at.exitIsDue)) return undefined;
  // The exit survey was already answered, though the entry survey never was: don't ask again.
  if (at.isMatched && exit_survey_state === "completed") return undefined;
  if (at.isMatched) return at.isAutomated ? "OffBordingSlider" : "ExitSurveyPage";
  return at.isUnmatched && at.hasMatching && at.mayMatch ? "TypeformMenteeScreen" : undefined;
}

/** Picks the home screen. The order matters: the first match wins. */
export function chooseHome(state: RootState, params: Partial<HomeParams>): Home {
  const at = situation(state, params);
  const { survey_state, mentor_survey_state } = at.member;
  const isMentee = at.role === "mentee";
  const isMentor = at.role === "mentor";

  if (isMentee && at.mayAskSurvey && (survey_state === "unstarted" || at.exitIsDue)) {
    return menteeSurvey(at) ?? ownHome(at);
  }
  const exitIsOpen = survey_state === "unstarted" && mentor_survey_state === "unstarted";
  if (isMentor && at.isAutomated && at.mayAskSurvey && exitIsOpen && at.survey) {
    if (at.isExit || at.projectIsEnding) return "ExitSurveyLandingPageMentor";
  }
  if (at.hasMatching && at.isUnmatched && at.isActive) {
    if (isMentee && at.mayMatch) return "TypeformMenteeScreen";
    if (isMentor && at.isProfileSubmitted === false) {
      return at.isAutomated ? "MentorTypeformLanding" : "TypeformScreen";
    }
  }
  return at.isConnection ? "ConnectionLandingScreen" : ownHome(at);
}
