import { firstTitle, type MessageChoice } from "../http/failure";
import { navigationRef } from "../navigation/navigationRef";
import type { Thunk } from "../state";
import { errorHandler } from "./errorHandler";
import { showToast } from "./toast";

/** Shows a message on any screen. Over the start-up screen, where no dialog opens, it is a toast. */
export const tell =
  (text: string): Thunk =>
  (dispatch) => {
    if (navigationRef.currentRoute()?.name === "SplashScreen") showToast(text, { long: true });
    else dispatch(errorHandler(text));
  };

/** Shows the error text of a failure. Abandoned actions show nothing. */
export const tellFailure =
  (reason: unknown, wordsOf: MessageChoice = firstTitle): Thunk =>
  (dispatch) => {
    const text = wordsOf(reason);
    if (text) dispatch(tell(text));
  };
