import { resetStackAndNavigate } from "../navigation";
import { getUserData, userSignInInfo } from "../session/rememberedSignIn";
import type { Thunk } from "../state";

export const SWITCH_PROJECT = "SWITCH_PROJECT";

/** Empties the store for another project and starts anew; the remembered sign-in and unsent messages stay. */
export const projectSwitcher =
  (route = "SplashScreen"): Thunk =>
  (dispatch, getState) => {
    const remembered = getUserData(getState());
    dispatch({ type: SWITCH_PROJECT });
    resetStackAndNavigate(route);
    dispatch(userSignInInfo(remembered));
  };
