import { membership, projectUserId } from "../../core/project";
import { type Slice, sliceReducer } from "../../core/remote";
import type { RootState, Thunk } from "../../core/state";
import { updateMentorMenteeDashboardButtons } from "./dashboardRecords";

/** Whether the mentor has read the farewell, even where the server hasn't heard of it. */
export const mentorGoodbyeReducer: Slice<{ isSaid: boolean }> = sliceReducer(
  { isSaid: false },
  { MENTOR_GOODBYE_SAID: () => ({ isSaid: true }) },
);

const serverKnows = (state: RootState) => membership(state)?.attributes?.view_wrap_up === true;
export const hasSaidGoodbye = (state: RootState) => state.mentorGoodbye.isSaid || serverKnows(state);

/** The farewell doesn't come back, unless the app starts again before the server has heard of it. */
export const sayGoodbye = (): Thunk<Promise<unknown>> => (dispatch, getState) => {
  dispatch({ type: "MENTOR_GOODBYE_SAID" });
  return dispatch(updateMentorMenteeDashboardButtons(projectUserId(getState()) ?? ""));
};

/** Tells the server what it has missed. */
export const repeatGoodbye = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().mentorGoodbye.isSaid && !serverKnows(getState())) {
    await dispatch(sayGoodbye()).catch(() => undefined);
  }
};
