import { SWITCH_PROJECT } from "../core/project";
import { type RemoteState, remoteReducer, type Slice, sliceReducer } from "../core/remote";
import { type AppRelease, appUpdateCheck } from "./startUp/release";

const deepLinkHandler: Slice<{ disableDeepLink: boolean }> = sliceReducer(
  { disableDeepLink: false },
  { [SWITCH_PROJECT]: () => ({ disableDeepLink: true }) },
);
const appUpdate: Slice<RemoteState<"appUpdatePayload", Partial<AppRelease>>> = remoteReducer(appUpdateCheck);

/** What start-up and incoming links keep in the store. */
export const shellReducers = {
  /** Who has gone to another project no longer wants what the launch link asked for. */
  deepLinkHandler,
  appUpdate,
};
