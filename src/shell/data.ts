import { SWITCH_PROJECT } from "../core/project";
import { type Reducers, type RemoteState, remoteReducer, sliceReducer } from "../core/remote";
import type { AppRelease } from "./records";
import { appUpdateCheck } from "./startUp/release";

interface ShellState {
  /** Who has gone to another project no longer wants what the launch link asked for. */
  deepLinkHandler: { disableDeepLink: boolean };
  appUpdate: RemoteState<"appUpdatePayload", Partial<AppRelease>>;
}

/** What start-up and incoming links keep in the store. */
export const shellReducers: Reducers<ShellState> = {
  deepLinkHandler: sliceReducer(
    { disableDeepLink: false },
    { [SWITCH_PROJECT]: () => ({ disableDeepLink: true }) },
  ),
  appUpdate: remoteReducer(appUpdateCheck),
};
export { shellRecords } from "./records";
