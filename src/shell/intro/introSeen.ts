import { requestBody } from "../../core/http";
import { errorHandler } from "../../core/messages";
import { resetStackAndNavigate } from "../../core/navigation";
import { membership, updateIntroSlidesFlag } from "../../core/project";
import type { Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";

const tellServer =
  (id: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    const body = requestBody("project_users", { automation_intro_slides: false }, id);
    // Nothing for the user to do about a failure: the next start tells the server again.
    await dispatch(updateIntroSlidesFlag(body)).then(
      () => undefined,
      () => dispatch(errorHandler()),
    );
  };

/** The slides are behind the user, whatever the server says to it; the app opens. */
export const finishIntro = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const id = membership(getState())?.id;
  if (id) {
    await deviceStorage.write("INTRO_SEEN", id);
    await dispatch(tellServer(id));
  }
  resetStackAndNavigate("SplashScreen");
};

/** The membership whose slides this phone has shown; a server that missed it hears it again. */
export const introSeen = (): Thunk<Promise<string | null>> => async (dispatch, getState) => {
  const seen = await deviceStorage.read("INTRO_SEEN");
  const { id, attributes } = membership(getState()) ?? {};
  if (id && id === seen && attributes?.automation_intro_slides) dispatch(tellServer(id));
  return seen;
};
