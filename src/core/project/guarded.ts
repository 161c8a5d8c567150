import { showToast } from "../messages";
import type { Thunk } from "../state";
import { Strings } from "../texts";
import { isArchived, projectFlag } from "./selectors";

/** Runs an action for active members only. Others see why it isn't available. */
export const guarded =
  <Result>(action: () => Result): Thunk<Result | undefined> =>
  (_, getState) => {
    const state = getState();
    if (!isArchived(state)) return action();
    const { ARCHIVED_PROJECT, USER_ARCHIVED } = Strings.ASK_THE_GURU_SCREEN;
    showToast(projectFlag("is_archived")(state) ? ARCHIVED_PROJECT : USER_ARCHIVED, { long: true });
    return undefined;
  };
