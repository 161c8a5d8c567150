import { openInDrawer } from "../navigation";
import type { Thunk } from "../state";
import { isAutomated } from "./selectors";

/** What home is told by whoever leads there. It stays until somebody says something else. */
export interface HomeParams {
  /** 1: home passes over its surveys once and loads its page anew. */
  const?: 0 | 1;
  /** False: home doesn't offer to look for a mentor. */
  match?: boolean | null;
  /** The user comes from the entry survey, and is thanked if it is complete. */
  backPress?: boolean;
  /** How many notifications the bell shows until they are counted. */
  count?: number;
}

/** Goes home. Automated programmes open it `anew` as a rule: what was open before may be out of date. */
export const goHome =
  (params?: HomeParams, { anew }: { anew?: boolean } = {}): Thunk =>
  (_, getState) => {
    openInDrawer(["LandingPage", params], { anew: anew ?? isAutomated(getState()) });
  };
