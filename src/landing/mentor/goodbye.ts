import { membership, projectUserId } from "../../core/project";
import { type Slice, sliceReducer } from "../../core/remote";
import type { RootState, Thunk } from "../../core/state";
import { updateMentorMenteeDashboardButtons } from "./dashboardRecords";

/** Whether the mentor has seen the farewell. Kept locally in case the request fails. */
export const mentorGoodbyeReducer: Slice<{ isSaid: boolean }> = sliceReducer(
  { isSaid: false },
  { MENTOR_GOODBYE_SAID: () => ({ isSaid: true }) },
);

const serverKnows = (state: RootState) => membership(state)?.attributes?.view_wrap_up === true;
export const hasSaidGoodbye = (state: RootState) => state.mentorGoodbye.isSaid || serverKnows(state);

/** Marks the farewell as seen, even if the request fails. Then it appears again only after a restart. */
export const sayGoodbye = (): Thunk<Promise<unknown>> => (dispatch, getState) => {
  dispatch({ type: "MENTOR_GOODBYE_SAID" });
  return dispatch(updateMentorMenteeDashboardButtons(projectUserId(getState()) ?? ""));
};

/** Retries the request if it failed before. */
export const repeatGoodbye = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().mentorGoodbye.isSaid && !serverKnows(getState())) {
    await dispatch(sayGoodbye()).catch(() => undefined);
  }
};
