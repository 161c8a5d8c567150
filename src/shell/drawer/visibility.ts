import {
  isAutomated,
  isMentee,
  isMultilingual,
  isSuperAdmin,
  membership,
  mustDoSurvey,
  projectFlag,
  role,
  setSideMenuItems,
} from "../../core/project";
import type { RootState } from "../../core/state";
import type { SideMenuElement } from "../../core/texts";
import { setAskGraduateVariables } from "../../knowledge/data";

type Rule = (state: RootState) => boolean;

const always: Rule = () => true;

export const isShown: Record<SideMenuElement["id"], Rule> = {
  home: always,
  channel: (state) => !mustDoSurvey(state),
  resources: always,
  myAccount: always,
  myAchievement: (state) =>
    isMentee(state) && projectFlag("gamification_enabled")(state) && !isAutomated(state),
  mentorAccount: (state) =>
    isMentee(state) &&
    projectFlag("typeform_enabled")(state) &&
    membership(state)?.attributes?.state === "matched",
  projectResourcesScreen: (state) => setSideMenuItems(state)?.externalMaterialsEnabled === true,
  askTheGraduate: (state) => setAskGraduateVariables(state).askGraduatesEnabled === true,
  activities: (state) =>
    setSideMenuItems(state)?.activitiesEnabled === true &&
    !isSuperAdmin(state) &&
    role(state) !== "coordinator",
  assignments: projectFlag("assignments_enabled"),
  communities: (state) => setSideMenuItems(state)?.communitiesEnabled === true,
  language: isMultilingual,
  signOut: always,
};
