import { SWITCH_PROJECT } from "../core/project";
import { sliceReducer } from "../core/remote";

/** The newest version for each kind of phone, and whether it must be installed. */
export interface AppRelease {
  android_version?: string;
  ios_version?: string;
  is_android_force_update?: boolean;
  is_ios_force_update?: boolean;
  android_store_link?: string;
  ios_store_link?: string;
}

interface AppUpdateState {
  fetching: boolean;
  appUpdatePayload: AppRelease | null;
  error?: unknown;
}

interface DeepLinkState {
  /** The link that launched the app has been dealt with. */
  disableDeepLink: boolean;
  deepLinkPayload?: unknown;
}

/** What start-up and incoming links keep in the store. */
export const shellReducers = {
  deepLinkHandler: sliceReducer<DeepLinkState>(
    { disableDeepLink: false },
    { [SWITCH_PROJECT]: () => ({ disableDeepLink: true }) },
  ),
  appUpdate: sliceReducer<AppUpdateState>({ fetching: false, appUpdatePayload: null }, {}),
};
