import { firstTitle, type MessageChoice } from "../http/failure";
import { navigationRef } from "../navigation/navigationRef";
import type { Thunk } from "../state";
import { errorHandler } from "./errorHandler";
import { showToast } from "./toast";

/** Says something that must be heard wherever the user is by then: no dialog opens over the start-up screen. */
export const tell =
  (text: string): Thunk =>
  (dispatch) => {
    if (navigationRef.currentRoute()?.name === "SplashScreen") showToast(text, { long: true });
    else dispatch(errorHandler(text));
  };

/** Says why something failed. One who has gone on meanwhile hears nothing. */
export const tellFailure =
  (reason: unknown, wordsOf: MessageChoice = firstTitle): Thunk =>
  (dispatch) => {
    const text = wordsOf(reason);
    if (text) dispatch(tell(text));
  };
