import { expect, test } from "vitest";
import type { Membership, Role } from "../../core/project";
import { stateWith } from "../../testing";
import { responseId } from "./responseId";
import { roadFrom } from "./survey";

const entryNow = { current_survey: "1", entry_survey: "1", exit_survey: "2" };
const exitNow = { ...entryNow, current_survey: "2" };
const done = { "has_survey?": true, survey_state: "completed" } as const;

interface Case {
  role?: Role;
  membership: Partial<Membership>;
  surveys?: typeof entryNow;
  fromExit?: boolean;
  wasMatched?: boolean;
}

test.each<[string, string | undefined, Case]>([
  ["an unfinished entry survey", "home", { membership: { ...done, survey_state: "unstarted" } }],
  ["a finished one", "BuilderSummaryResultsSlider", { membership: done }],
  ["a finished one, later in the programme", "home", { membership: done, surveys: exitNow }],
  ["a mentee who stays after all", "EarlyRelease", { membership: done, fromExit: true }],
  [
    "a mentee who leaves",
    "RecapScreenStack",
    { membership: { ...done, exit_survey_state: "completed" }, fromExit: true, wasMatched: true },
  ],
  [
    "the same who never had the entry survey",
    "RecapScreenStack",
    {
      membership: { "has_survey?": true, survey_state: "unstarted", exit_survey_state: "completed" },
      surveys: exitNow,
      fromExit: true,
      wasMatched: true,
    },
  ],
  [
    "a mentee who leaves without having had a mentor",
    "home",
    { membership: { ...done, exit_survey_state: "completed" }, fromExit: true },
  ],
  [
    "a mentor with questions left",
    "home",
    { role: "mentor", membership: { ...done, mentor_survey_state: "unstarted" } },
  ],
  [
    "a mentor who leaves",
    "GoodByeMentor",
    { role: "mentor", membership: { mentor_survey_state: "completed" } },
  ],
  ["a coordinator", undefined, { role: "coordinator", membership: done }],
])(
  "after a survey, %s leads to %s",
  (_, road, { role = "mentee", fromExit, wasMatched = false, ...rest }) => {
    const state = stateWith({ role, surveys: entryNow, ...rest });
    expect(roadFrom(state, { fromExit }, wasMatched)).toBe(road);
  },
);

test.each([
  ["https://forms.example/matches?menteeResponseId=a%2Bb%3D%3D&lang=en", "a+b=="],
  ["https://forms.example/matches?menteeResponseId=a+b%", "a+b%"],
  ["https://forms.example/questions?menteeResponseId=abc", undefined],
  ["https://forms.example/matches?menteeResponseId=", undefined],
  ["http://elsewhere.example/matches?menteeResponseId=abc", undefined],
])("the quiz at %s has the answers %s", (address, id) => expect(responseId(address)).toBe(id));
