import { afterEach, expect, test, vi } from "vitest";
import { stateWith } from "../../testing";
import { canLeave, isFortnightAgo } from "../requests/mayLeave";
import { sections } from "./sectionTable";

type Situation = Parameters<typeof stateWith>[0];

const always = ["Contact details", "Notifications", "Account settings"];
const atEntry = { current_survey: "1", entry_survey: "1" };
const atExit = { current_survey: "2", entry_survey: "1" };

test.each<[string, Situation, string[]]>([
  ["before the entry survey", { surveys: atEntry }, always],
  [
    "after it",
    { surveys: atEntry, membership: { survey_state: "completed" } },
    [...always, "Mentoring profile"],
  ],
  ["near the end", { surveys: atExit }, [...always, "Mentoring profile"]],
  ["with a mentor", { surveys: atEntry, membership: { state: "matched" } }, [...always, "Badges"]],
  [
    "archived",
    { surveys: atEntry, membership: { is_archived: true } },
    ["Contact details", "Account settings"],
  ],
])("a mentee %s sees these parts", (_, situation, expected) => {
  const state = stateWith({ role: "mentee", ...situation });
  const shown = sections.filter(({ isShown }) => isShown(state)).map(({ id }) => id);
  expect(shown.sort()).toEqual(expected.sort());
});

test("leaving early is for mentees in the middle of a programme", () => {
  const inside = { state: "matched", "has_survey?": true, survey_state: "completed" } as const;
  const can = (situation: Situation) =>
    canLeave(stateWith({ role: "mentee", membership: inside, ...situation }));
  expect(can({})).toBe(true);
  expect([
    can({ role: "mentor" }),
    can({ membership: { ...inside, state: "unmatched" } }),
    can({ membership: { ...inside, survey_state: "unstarted" } }),
    can({ membership: { ...inside, exit_survey_state: "completed" } }),
  ]).not.toContain(true);
});

afterEach(() => void vi.useRealTimers());
test("a fortnight is counted in hours, not in days of the calendar", () => {
  vi.useFakeTimers({ now: new Date("2024-05-15T12:00:00Z") });
  expect(isFortnightAgo("2024-05-01 12:00:00 UTC")).toBe(true);
  expect(["2024-05-01T12:00:01Z", "soon", undefined].map(isFortnightAgo)).not.toContain(true);
});
