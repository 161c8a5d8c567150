import { expect, test } from "vitest";
import { stateWith } from "../testing";
import { isOutOfMentors } from "./topUp";

test.each([
  ["a project with mentors left", { matching_enabled: true }, false],
  ["a project whose mentors are all taken", {}, true],
  ["one whose staff choose the mentors", { mentor_profile_enabled: true }, false],
])("a mentee in %s is told that there are none left: %s", (_, project, expected) => {
  const state = stateWith({
    role: "mentee",
    membership: { state: "unmatched" },
    project: { typeform_enabled: true, matching_enabled: false, ...project },
  });
  expect(isOutOfMentors(state)).toBe(expected);
});
