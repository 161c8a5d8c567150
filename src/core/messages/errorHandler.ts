import { navigationRef } from "../navigation/navigationRef";
import { type Slice, sliceReducer } from "../remote/sliceReducer";
import type { Thunk } from "../state";

interface Message {
  error: string | null;
  title: string | null;
}

const errorHandlerReducer: Slice<Message> = sliceReducer(
  { error: null, title: null },
  {
    ADD_ERROR_MESSAGE: ({ error, title }: { error: string; title?: string }) => ({
      error,
      title: title ?? null,
    }),
    CLEAR_ERROR_MESSAGE: () => ({ error: null, title: null }),
  },
);
export default errorHandlerReducer;

/**
 * Shows a message dialog above all screens, or closes it when called without a message. Not shown over the start-up
 * screen, which displays errors itself.
 */
export const errorHandler =
  (message?: string | null, title?: string): Thunk =>
  (dispatch) => {
    const startingUp = navigationRef.currentRoute()?.name === "SplashScreen";
    dispatch(
      message && !startingUp
        ? { type: "ADD_ERROR_MESSAGE", error: message, title }
        : { type: "CLEAR_ERROR_MESSAGE" },
    );
  };
