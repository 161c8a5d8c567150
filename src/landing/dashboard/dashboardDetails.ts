import { Endpoints } from "../../core/Endpoints";
import { ApiClient, requestBody } from "../../core/http";
import { firstRow, remoteList } from "../../core/lists";
import { getProjectUser, isAutomated, isMentee, membership, projectUserId } from "../../core/project";
import { remoteAction } from "../../core/remote";
import type { RootState, Thunk } from "../../core/state";
import type { DashboardDetails, DashboardDocument } from "../records";

/** How somebody's programme goes, by the id of their membership: one record each. */
export const getDashboardDetails = remoteList("GET_DASHBOARD_DATA", {
  call: (id: string) =>
    ApiClient.httpGet<DashboardDocument>(
      `${Endpoints.DASHBOARD_DETAILS}/?filter[project_user_id]=${encodeURIComponent(id)}`,
    ),
});

/** The signed-in user's own. */
export const ownDashboard = (state: RootState) =>
  firstRow(state, getDashboardDetails, String(projectUserId(state)));

/** Automated programmes lead their mentees by a dashboard. */
export const hasDashboard = (state: RootState) =>
  isAutomated(state) && isMentee(state) && membership(state)?.attributes?.state === "matched";

const loadDashboard = (): Thunk<Promise<unknown>> => async (dispatch, getState) => {
  const state = getState();
  if (!hasDashboard(state) || ownDashboard(state)) return;
  await dispatch(getDashboardDetails.ahead(String(projectUserId(state)))).catch(() => undefined);
};

/**
 * Where the dashboard is the user's home, it is loaded while the app opens: old phones are slow to draw it twice. What
 * an earlier start has left says already whose home it will be; what this gives ends the loading once that is sure.
 */
export const homeAhead = (): Thunk<Thunk<Promise<unknown>>> => (dispatch, getState) => {
  dispatch(loadDashboard());
  // Whether the buddy has something to say. Learnt later, it would push the dashboard down.
  const buddy = hasDashboard(getState()) ? dispatch(getProjectUser.sent()) : getProjectUser.ahead();
  return async () => {
    if (!hasDashboard(getState())) return;
    await Promise.all([dispatch(loadDashboard()), dispatch(buddy).catch(() => undefined)]);
  };
};

/** A new goal waits for the mentee on the dashboard. */
export const hasNewGoal = (state: RootState) => ownDashboard(state)?.attributes?.show_goal_unlocked === true;

type News = Pick<DashboardDetails, "show_badge" | "show_goal_unlocked">;

/** The user has seen what was new. */
const newsSeen = (name: string, method: "httpPut" | "httpPatch", attributes: Partial<News>) =>
  remoteAction(name, {
    call: (id: string) =>
      ApiClient[method]<unknown>(
        `${Endpoints.DASHBOARD_DETAILS}/${encodeURIComponent(id)}`,
        requestBody(Endpoints.DASHBOARD_DETAILS, attributes, id),
      ),
    members: (_, id) => ({ records: [{ type: Endpoints.DASHBOARD_DETAILS, id, attributes }] }),
  });
export const updateBadgeShowFlag = newsSeen("UPDATE_BADGE_SHOW_FLAG", "httpPut", { show_badge: false });
export const updateDashboardTaskIndicator = newsSeen("UPDATE_TASK_INDICATOR", "httpPatch", {
  show_goal_unlocked: false,
});
