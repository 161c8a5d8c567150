import { resetStackAndNavigate } from "../../core/navigation";
import { clearFlag, membership } from "../../core/project";
import { briefly } from "../../core/running";
import type { Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";

/** Marks the onboarding as seen and opens the app, even if the server can't be told. */
export const finishIntro =
  (isHere: () => boolean): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const id = membership(getState())?.id;
    if (id) {
      await deviceStorage.write("INTRO_SEEN", id);
      await briefly(dispatch(clearFlag("automation_intro_slides")));
    }
    if (isHere()) resetStackAndNavigate("SplashScreen");
  };

/**
 * The id of the membership whose onboarding was seen on this phone. If the server doesn't know yet, it is told again.
 */
export const introSeen = (): Thunk<Promise<string | null>> => async (dispatch, getState) => {
  const seen = await deviceStorage.read("INTRO_SEEN");
  const { id, attributes } = membership(getState()) ?? {};
  if (id && id === seen && attributes?.automation_intro_slides)
    dispatch(clearFlag("automation_intro_slides"));
  return seen;
};
