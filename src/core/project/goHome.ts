import { openInDrawer } from "../navigation";
import type { Thunk } from "../state";
import { isAutomated, membership } from "./selectors";

/** Route parameters of home. They persist until the next navigation sets others. */
export interface HomeParams {
  /** 1: skips the surveys once and reloads the page. */
  const?: 0 | 1;
  /** False: doesn't offer the search for a mentor. */
  match?: boolean | null;
  /** The user comes from the entry survey: shows a thank-you message if it is complete. */
  backPress?: boolean;
  /** Number on the notification bell until the real count has loaded. */
  count?: number;
}

/** Opens home. Automated programmes reset the drawer by default, since open screens may be stale. */
export const goHome =
  (params?: HomeParams, { anew }: { anew?: boolean } = {}): Thunk =>
  (_, getState) => {
    // Late call: a sign-out or the loss of the project has cleared the store, and the app starts anew.
    if (!membership(getState())) return;
    openInDrawer(["LandingPage", params], { anew: anew ?? isAutomated(getState()) });
  };
