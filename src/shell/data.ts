import { SWITCH_PROJECT } from "../core/project";
import { type RemoteState, remoteReducer, type Slice, sliceReducer } from "../core/remote";
import { type AppRelease, appUpdateCheck } from "./startUp/release";

interface DeepLinkState {
  /** The link that launched the app has been dealt with. */
  disableDeepLink: boolean;
  deepLinkPayload?: unknown;
}

const appUpdate: Slice<RemoteState<"appUpdatePayload", Partial<AppRelease>>> = remoteReducer(appUpdateCheck);

/** What start-up and incoming links keep in the store. */
export const shellReducers = {
  deepLinkHandler: sliceReducer<DeepLinkState>(
    { disableDeepLink: false },
    {
      DISABLE_DEEP_LINK: () => ({ disableDeepLink: true }),
      DEEP_LINK_SUCCESS: ({ deepLinkPayload }) => ({ deepLinkPayload }),
      [SWITCH_PROJECT]: () => ({ disableDeepLink: true }),
    },
  ),
  appUpdate,
};
