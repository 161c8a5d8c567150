import { resetStackAndNavigate } from "../../core/navigation";
import { clearFlag, membership } from "../../core/project";
import type { Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";

/** The slides are behind the user, whatever the server says to it; the app opens. */
export const finishIntro = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const id = membership(getState())?.id;
  if (id) {
    await deviceStorage.write("INTRO_SEEN", id);
    await dispatch(clearFlag("automation_intro_slides"));
  }
  resetStackAndNavigate("SplashScreen");
};

/** The membership whose slides this phone has shown; a server that missed it hears it again. */
export const introSeen = (): Thunk<Promise<string | null>> => async (dispatch, getState) => {
  const seen = await deviceStorage.read("INTRO_SEEN");
  const { id, attributes } = membership(getState()) ?? {};
  if (id && id === seen && attributes?.automation_intro_slides)
    dispatch(clearFlag("automation_intro_slides"));
  return seen;
};
