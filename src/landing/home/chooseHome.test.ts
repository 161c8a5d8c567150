/*
 * Checks which home screen a member gets, and when the exit survey is due. Each case names only
 * what matters to it, and `home` fills in a state around it. The shared situations build on one
 * another by spreading, so a change to `unmatched` reaches nearly all of them.
 */
import { expect, test } from "vitest";
import type { HomeParams, Membership, Project, Role } from "../../core/project";
import { stateWith } from "../../testing";
import { chooseHome, type Home, isExitSurveyShow } from "./chooseHome";

/**
 * A date without time, counted from now in UTC. Negative numbers give past days.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);

// The limit is inclusive: a countdown of 2 weeks is 14 days, so 14 is due and 15 isn't. A past end
// is still due. A countdown of 0 or none turns the survey off, even on the last day, and so does a
// missing end date.
test.each([
  [14, 2, true],
  [15, 2, false],
  [-3, 1, true],
  [0, 0, false],
  [0, undefined, false],
  [undefined, 2, false],
])("with %s days left and a countdown of %s weeks the exit survey is due: %s", (days, weeks, expected) => {
  // Undefined has to bypass `inDays`, where it would make an invalid date and `toISOString` would
  // throw.
  expect(isExitSurveyShow(days === undefined ? undefined : inDays(days), weeks)).toBe(expected);
});

/**
 * A situation to test. What is left out falls back to the defaults in `home`.
 */
interface Case {
  role?: Role;
  membership?: Partial<Membership>;
  project?: Partial<Project>;
  /** Which of the project's two surveys is the current one. */
  survey?: "entry" | "exit";
  /** Whether the mentor's profile is submitted. Undefined: not loaded. */
  submitted?: boolean;
  /**
   * The route's parameters. In the cases below, `const: 1` stands for coming back from a survey or
   * a list, and `match: false` for having turned down all mentors.
   */
  params?: Partial<HomeParams>;
}

const home = ({ submitted, survey, params = {}, ...situation }: Case) => {
  // The spread comes after the default role, so a case can replace it. Without `survey`, the state
  // gets no surveys at all.
  const state = stateWith({
    role: "mentee",
    ...situation,
    surveys: survey && { current_survey: survey, entry_survey: "entry", exit_survey: "exit" },
    user: { "is_mentor?": situation.role === "mentor" },
  });
  const typeformMentorPayload = { data: { attributes: { submit_for_review: submitted } } };
  // Replaces only the payload and keeps the other fields of the slice.
  const typeformMentorDataReducer = { ...state.typeformMentorDataReducer, typeformMentorPayload };
  return chooseHome({ ...state, typeformMentorDataReducer }, params);
};

/**
 * The countdown of 2 weeks makes an exit survey due from 14 days before the end.
 */
const automated = { automation_enabled: true, typeform_enabled: true, exit_survey_countdown: 2 };
/**
 * Differs from `automated` only in lacking automation, so pairs of cases show what automation
 * changes.
 */
const matching = { typeform_enabled: true, exit_survey_countdown: 2 };
const connection = { is_connection_project: true };
/**
 * Spread into a membership in some cases and into a project in others, as either can be archived.
 */
const archived = { is_archived: true };

/**
 * The entry survey is done here, so that it doesn't hide the later choices.
 */
const unmatched = { "has_survey?": true, survey_state: "completed", state: "unmatched" } as const;
const newcomer = { ...unmatched, survey_state: "unstarted" } as const;
const matched = { ...unmatched, state: "matched" } as const;
/**
 * 10 days are within the 14 of the countdown, so the exit survey is due by date.
 */
const leaving = { exit_survey_state: "unstarted", ends_on: inDays(10) } as const;

const newMentee = { membership: newcomer, survey: "entry" } as const;
/**
 * The current survey is still the entry one, so only the end date can lead to the exit screens.
 */
const leavingMentee = { membership: { ...matched, ...leaving }, survey: "entry", project: matching } as const;
/**
 * The same end date, but unmatched: the expected screen is the search for a mentor, not the exit
 * survey.
 */
const leavingAlone = { ...leavingMentee, membership: { ...unmatched, ...leaving } } as const;
const newMentor = { role: "mentor", membership: unmatched, submitted: false } as const;
/**
 * Has no end date, so here the current survey alone makes the mentor leave. The case with the
 * survey set back to "entry" proves it by expecting the dashboard.
 */
const leavingMentor = {
  role: "mentor",
  membership: { ...matched, survey_state: "unstarted", mentor_survey_state: "unstarted" },
  project: automated,
  survey: "exit",
  submitted: true,
} as const;

// Each row has a title, the expected screen and the situation. Neighbouring rows mostly differ in
// one respect, so a failure points to the condition that broke.
test.each<[string, Home, Case]>([
  ["a new mentee", "SurveyPage", newMentee],
  ["a new mentee, automated", "EntrySurveyLandingPage", { ...newMentee, project: automated }],
  ["a new mentee back from the survey", "LandingPage", { ...newMentee, params: { const: 1 } }],
  ["a new mentee, archived", "LandingPage", { membership: { ...newcomer, ...archived }, survey: "entry" }],
  ["a new mentee without any survey", "LandingPage", { membership: newcomer, project: connection }],
  ["a mentee who leaves", "ExitSurveyPage", leavingMentee],
  ["a mentee who leaves, automated", "OffBordingSlider", { ...leavingMentee, project: automated }],
  ["a mentee who leaves, questionnaire done", "LandingPage", { membership: matched, project: matching }],
  [
    "the same without ever having had the entry survey",
    "LandingPage",
    { membership: { ...matched, survey_state: "unstarted", exit_survey_state: "completed" }, survey: "exit" },
  ],
  ["a mentee who leaves without having had a mentor", "TypeformMenteeScreen", leavingAlone],
  ["the same, having turned down all mentors", "LandingPage", { ...leavingAlone, params: { match: false } }],

  ["a mentor who leaves", "ExitSurveyLandingPageMentor", leavingMentor],
  [
    "a mentor whose project ends",
    "ExitSurveyLandingPageMentor",
    {
      ...leavingMentor,
      survey: "entry",
      project: { ...automated, ends_on: inDays(14) },
    },
  ],
  ["a mentor whose project goes on", "MentorDashboard", { ...leavingMentor, survey: "entry" }],
  ["a mentor back from the survey", "MentorDashboard", { ...leavingMentor, params: { const: 1 } }],

  ["a mentee without a mentor", "TypeformMenteeScreen", { membership: unmatched, project: matching }],
  [
    "the same back from the list",
    "TypeformMenteeScreen",
    {
      membership: unmatched,
      project: matching,
      params: { const: 1, match: null },
    },
  ],
  [
    "a mentee who has turned down all mentors, in a connection project",
    "ConnectionLandingScreen",
    {
      membership: unmatched,
      project: { ...matching, ...connection },
      params: { match: false },
    },
  ],
  ["a mentee for whom staff find a mentor", "LandingPage", { membership: unmatched }],
  [
    "a mentee without a mentor, archived",
    "LandingPage",
    {
      membership: unmatched,
      project: { ...matching, ...archived },
    },
  ],

  ["a new mentor", "TypeformScreen", { ...newMentor, project: matching }],
  ["a new mentor, automated", "MentorTypeformLanding", { ...newMentor, project: automated }],
  [
    "a new mentor whose profile isn't known",
    "LandingPage",
    {
      ...newMentor,
      project: automated,
      submitted: undefined,
    },
  ],
  [
    "a mentor with mentees whose profile isn't known",
    "MentorDashboard",
    { role: "mentor", membership: matched, project: automated },
  ],
  ["a mentor who waits", "MentorDashboard", { ...newMentor, project: automated, submitted: true }],
  [
    "a mentor outside of automated programmes",
    "LandingPage",
    {
      ...newMentor,
      project: matching,
      submitted: true,
    },
  ],

  ["a connection project", "ConnectionLandingScreen", { membership: matched, project: connection }],
  [
    "an archived connection project",
    "ConnectionLandingScreen",
    {
      membership: matched,
      project: { ...connection, ...archived },
    },
  ],
  ["a coordinator", "LandingPage", { role: "coordinator", membership: newcomer, project: automated }],
])("%s: %s", (_, expected, situation) => expect(home(situation)).toBe(expected));
