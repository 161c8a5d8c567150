import type { IconName } from "../../components";
import Colors from "../../components/Colors";
import { ENUM_CONSTANT } from "../../core/ENUM_CONSTANT";
import { relatedId } from "../../core/http";
import { isArchived, isAutomated, isMentee, membership, projectRecord } from "../../core/project";
import type { RootState } from "../../core/state";
import { isMatchedMentee } from "../requests/mayLeave";

const { ContactDetails, MentoringProfile, Notifiations, Badges, AccountSetting } = ENUM_CONSTANT;

/** A section's id is also the key of its title. */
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

/** During the entry survey, only mentees who have completed it have results. */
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

/** Mentees of automated programmes have a profile in sections; everybody else has a single page. */
export const isInSections = (state: RootState) => isAutomated(state) && isMentee(state);
