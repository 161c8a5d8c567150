import { errorHandler, showToast } from "../../core/messages";
import { navigationRef } from "../../core/navigation";
import type { Thunk } from "../../core/state";

/** Tells the user something in any case: no dialog opens over the start-up screen. */
export const say =
  (text: string | undefined): Thunk =>
  (dispatch) => {
    if (!text) return;
    if (navigationRef.currentRoute()?.name === "SplashScreen") showToast(text, { long: true });
    else dispatch(errorHandler(text));
  };
