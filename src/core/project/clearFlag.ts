import { firstRecord, requestBody } from "../http";
import { errorHandler } from "../messages";
import type { RootState, Thunk } from "../state";
import { membership } from "./selectors";
import { type MembershipFlag, updateIntroSlidesFlag } from "./userProfile";

/** Whether one of the buddy's cards is still to be shown. */
export const hasBuddyCard =
  (flag: Extract<MembershipFlag, `buddy_${string}`>) =>
  (state: RootState): boolean =>
    firstRecord(state.profile.projectUserPayload)?.attributes?.[flag] === true;

/**
 * What the membership offers once is behind the user: in the store at once, and on the server. A server that
 * doesn't hear it offers it again after the next load, which is nothing to tell the user.
 */
export const clearFlag =
  (flag: MembershipFlag): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    const id = membership(state)?.id ?? firstRecord(state.profile.projectUserPayload)?.id;
    if (!id) return;
    dispatch({ type: "MEMBERSHIP_FLAG_CLEARED", flag });
    await dispatch(updateIntroSlidesFlag(requestBody("project_users", { [flag]: false }, id))).then(
      () => undefined,
      () => dispatch(errorHandler()),
    );
  };
