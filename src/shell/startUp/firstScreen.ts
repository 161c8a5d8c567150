import type { PlainRoute } from "../../core/navigation";
import { isAutomated, isMentor, membership } from "../../core/project";
import type { RootState } from "../../core/state";

/** The first screen after loading. `introSeen`: the membership whose onboarding was seen on this phone. */
export function firstScreen(state: RootState, introSeen?: string | null): PlainRoute {
  const { id, attributes } = membership(state) ?? {};
  const hasIntro = isAutomated(state) && attributes?.automation_intro_slides === true && id !== introSeen;
  if (!hasIntro) return "DrawerNavigator";
  // Not by the profile, which may still tell of the project before.
  return isMentor(state) ? "NewMentorUserSliderStack" : "NewUserSliderStack";
}
