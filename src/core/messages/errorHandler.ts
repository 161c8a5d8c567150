import { navigationRef } from "../navigation/navigationRef";
import { type Slice, sliceReducer } from "../remote/sliceReducer";
import type { Thunk } from "../state";

interface Message {
  error: string | null;
  title: string | null;
}

/** The text and title of the one message dialog; null while it is closed. */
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
 * Shows a message of any kind above every screen, or closes it when called without one. Never opens over the
 * start-up screen, which says itself what went wrong.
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
