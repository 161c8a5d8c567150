import type { PlainRoute } from "../../core/navigation";
import { isAutomated, membership, ownProfile } from "../../core/project";
import type { RootState } from "../../core/state";

/** Where the app opens once everything is loaded. `introSeen`: the membership whose slides are behind the user. */
export function firstScreen(state: RootState, introSeen?: string | null): PlainRoute {
  const { id, attributes } = membership(state) ?? {};
  const hasIntro = isAutomated(state) && attributes?.automation_intro_slides === true && id !== introSeen;
  if (!hasIntro) return "DrawerNavigator";
  const isMentor = ownProfile(state)?.["is_mentor?"] === true;
  return isMentor ? "NewMentorUserSliderStack" : "NewUserSliderStack";
}
