import { firstTitle, type MessageChoice } from "../http/failure";
import { navigationRef } from "../navigation/navigationRef";
import type { Thunk } from "../state";
import { errorHandler } from "./errorHandler";
import { showToast } from "./toast";

/** Says why something failed, wherever the user is by then. One who has gone on meanwhile hears nothing. */
export const tellFailure =
  (reason: unknown, wordsOf: MessageChoice = firstTitle): Thunk =>
  (dispatch) => {
    const text = wordsOf(reason);
    if (!text) return;
    // No dialog opens over the start-up screen.
    if (navigationRef.currentRoute()?.name === "SplashScreen") showToast(text, { long: true });
    else dispatch(errorHandler(text));
  };
