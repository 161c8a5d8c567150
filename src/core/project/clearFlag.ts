import { firstRecord, requestBody } from "../http";
import { errorHandler } from "../messages";
import type { RootState, Thunk } from "../state";
import { membership } from "./selectors";
import { type MembershipFlag, updateIntroSlidesFlag } from "./userProfile";

/** Whether this card of the buddy (the in-app guide) still has to be shown. */
export const hasBuddyCard =
  (flag: Extract<MembershipFlag, `buddy_${string}`>) =>
  (state: RootState): boolean =>
    firstRecord(state.profile.projectUserPayload)?.attributes?.[flag] === true;

/**
 * Marks a one-time introduction as seen. Optimistic: the store changes first. If the request fails, the introduction
 * appears again after the next load, so no error is shown.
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
