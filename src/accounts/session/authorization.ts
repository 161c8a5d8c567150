import { checkNetwork } from "../../core/connectivity";
import { type Slice, sliceReducer } from "../../core/remote";
import { isSignedIn } from "../../core/session/authorization";
import type { Thunk } from "../../core/state";
import { readConnectivity } from "../../platform/connectivity";

const authorizationReducer: Slice<{ loggedInPayload: string | null }> = sliceReducer(
  { loggedInPayload: null },
  { USER_LOGGED_IN: ({ loggedInPayload }: { loggedInPayload: string }) => ({ loggedInPayload }) },
);
export default authorizationReducer;

/** Checks the connection and the session on app start. The start-up screen navigates. */
export const authorization = (): Thunk<Promise<void>> => async (dispatch) => {
  const record = await readConnectivity().catch(() => null);
  if (!record) return;
  await dispatch(checkNetwork(record));
  const signedIn = await isSignedIn();
  dispatch(signedIn ? { type: "USER_LOGGED_IN", loggedInPayload: "true" } : { type: "USER_LOGGED_OUT" });
};
