import type { IconName } from "../../components";
import Colors from "../../components/Colors";
import { ENUM_CONSTANT } from "../../core/ENUM_CONSTANT";
import { relatedId } from "../../core/http";
import { isArchived, isAutomated, isMentee, membership, projectRecord } from "../../core/project";
import type { RootState } from "../../core/state";
import { isMatchedMentee } from "../requests/mayLeave";

const { ContactDetails, MentoringProfile, Notifiations, Badges, AccountSetting } = ENUM_CONSTANT;

/** A part of the profile; its id is also its title, in both languages. */
export type SectionId =
  | typeof ContactDetails
  | typeof MentoringProfile
  | typeof Notifiations
  | typeof Badges
  | typeof AccountSetting;

interface Section {
  id: SectionId;
  icon: IconName;
  color: string;
  isShown: (state: RootState) => boolean;
}

const always = () => true;

/** While the project is at its entry survey, only whoever has done it has results to look at. */
function hasResults(state: RootState): boolean {
  const project = projectRecord(state);
  const isAtEntry = relatedId(project, "current_survey") === relatedId(project, "entry_survey");
  return !isAtEntry || membership(state)?.attributes?.survey_state === "completed";
}

export const sections: Section[] = [
  { id: ContactDetails, icon: "mail", color: Colors.CONTACT_BG, isShown: always },
  { id: MentoringProfile, icon: "person", color: Colors.AQUA, isShown: hasResults },
  {
    id: Notifiations,
    icon: "notifications",
    color: Colors.NOTIFICATIONS_BG,
    isShown: (state) => !isArchived(state),
  },
  { id: Badges, icon: "medal", color: Colors.BADGES_BG, isShown: isMatchedMentee },
  { id: AccountSetting, icon: "settings", color: Colors.ACCOUNTS_SETTING_BG, isShown: always },
];

/** Mentees of automated programmes open their profile part by part; everybody else has one plain page. */
export const isInSections = (state: RootState) => isAutomated(state) && isMentee(state);
