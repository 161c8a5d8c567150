import { expect, test } from "vitest";
import { stateWith } from "../../testing";
import { isShown } from "./visibility";

const everything = {
  gamification_enabled: true,
  typeform_enabled: true,
  external_materials_enabled: true,
  ask_graduate_enabled: true,
  activities_enabled: true,
  community_enabled: true,
};
/** Entries covered by the table below. An entry that isn't visible to everybody needs a row of its own. */
const ruled = [
  ...["home", "resources", "myAccount", "signOut", "channel", "myAchievement", "mentorAccount"],
  ...["activities", "projectResourcesScreen", "askTheGraduate", "communities", "language", "assignments"],
] as const;
const everywhere = ["home", "resources", "myAccount", "signOut"];
const matched = { state: "matched" } as const;
const beforeSurvey = { survey_state: "unstarted", "survey_compulsory?": true } as const;

const project = ["projectResourcesScreen", "askTheGraduate", "communities"];

test.each([
  [
    "a matched mentee",
    { role: "mentee", membership: matched },
    ["channel", "myAchievement", "mentorAccount", "activities", ...project],
  ],
  ["a mentee without a mentor", { role: "mentee" }, ["channel", "myAchievement", "activities", ...project]],
  [
    "a mentee before the entry survey",
    { role: "mentee", membership: beforeSurvey },
    ["myAchievement", "activities", ...project],
  ],
  [
    "a mentee who may leave the survey out",
    { role: "mentee", membership: { ...beforeSurvey, "survey_compulsory?": false } },
    ["channel", "myAchievement", "activities", ...project],
  ],
  [
    "a mentee who never did the survey, but the last one",
    { role: "mentee", membership: { ...beforeSurvey, exit_survey_state: "completed" } },
    ["channel", "myAchievement", "activities", ...project],
  ],
  [
    "a mentee of an automated project",
    { role: "mentee", membership: matched, project: { ...everything, automation_enabled: true } },
    ["channel", "mentorAccount", "activities", ...project],
  ],
  [
    "a mentor, whose survey holds nothing back",
    { role: "mentor", membership: { ...matched, ...beforeSurvey } },
    ["channel", "activities", ...project],
  ],
  ["a coordinator", { role: "coordinator" }, ["channel", ...project]],
  ["a super admin", { role: "mentor", isSuperAdmin: true }, ["channel", ...project]],
  ["a mentee of a bare project", { role: "mentee", membership: matched, project: {} }, ["channel"]],
  [
    "somebody of a partner with two languages",
    { role: "mentor", project: {}, partner: { multilingual_enabled: true } },
    ["channel", "language"],
  ],
  ["somebody whose role is unknown", { project: {} }, ["channel"]],
] as const)("%s", (_, situation, expected) => {
  const state = stateWith({ project: everything, ...situation } as Parameters<typeof stateWith>[0]);
  const shown = ruled.filter((id) => isShown[id](state));
  expect(shown).toEqual(ruled.filter((id) => [...everywhere, ...expected].some((each) => each === id)));
});
