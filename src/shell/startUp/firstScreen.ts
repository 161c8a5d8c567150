import { membership, projectFlag } from "../../core/project";
import type { RootState } from "../../core/state";

export const isAutomated = projectFlag("automation_enabled");

/** Where the app opens once everything is loaded. `introSeen`: the membership whose slides are behind the user. */
export function firstScreen(state: RootState, introSeen?: string | null): string {
  const { id, attributes } = membership(state) ?? {};
  const hasIntro = isAutomated(state) && attributes?.automation_intro_slides === true && id !== introSeen;
  if (!hasIntro) return "DrawerNavigator";
  const isMentor = state.profile.profileDetailPayload?.data?.attributes?.["is_mentor?"] === true;
  return isMentor ? "NewMentorUserSliderStack" : "NewUserSliderStack";
}
