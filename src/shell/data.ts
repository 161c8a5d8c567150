import { SWITCH_PROJECT } from "../core/project";
import { type Reducers, type RemoteState, remoteReducer, sliceReducer } from "../core/remote";
import type { AppRelease } from "./records";
import { appUpdateCheck } from "./startUp/release";

interface ShellState {
  /** Set when the user switches projects: the launch link is ignored from then on. */
  deepLinkHandler: { disableDeepLink: boolean };
  appUpdate: RemoteState<"appUpdatePayload", Partial<AppRelease>>;
}

export const shellReducers: Reducers<ShellState> = {
  deepLinkHandler: sliceReducer(
    { disableDeepLink: false },
    { [SWITCH_PROJECT]: () => ({ disableDeepLink: true }) },
  ),
  appUpdate: remoteReducer(appUpdateCheck),
};
export { shellRecords } from "./records";
