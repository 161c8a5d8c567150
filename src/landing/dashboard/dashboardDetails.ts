import { Endpoints } from "../../core/Endpoints";
import { ApiClient, requestBody } from "../../core/http";
import { firstRow, remoteList } from "../../core/lists";
import { getProjectUser, isAutomated, isMentee, membership, projectUserId } from "../../core/project";
import { remoteAction } from "../../core/remote";
import type { RootState, Thunk } from "../../core/state";
import type { DashboardDetails, DashboardDocument } from "../records";

/** A member's progress, as a list with one row. The key is the membership's id. */
export const getDashboardDetails = remoteList("GET_DASHBOARD_DATA", {
  call: (id: string) =>
    ApiClient.httpGet<DashboardDocument>(
      `${Endpoints.DASHBOARD_DETAILS}/?filter[project_user_id]=${encodeURIComponent(id)}`,
    ),
});

/** The signed-in user's own record. */
export const ownDashboard = (state: RootState) =>
  firstRow(state, getDashboardDetails, String(projectUserId(state)));

/** Only matched mentees in automated projects have a dashboard. */
export const hasDashboard = (state: RootState) =>
  isAutomated(state) && isMentee(state) && membership(state)?.attributes?.state === "matched";

const loadDashboard = (): Thunk<Promise<unknown>> => async (dispatch, getState) => {
  const state = getState();
  if (!hasDashboard(state) || ownDashboard(state)) return;
  await dispatch(getDashboardDetails.ahead(String(projectUserId(state)))).catch(() => undefined);
};

/**
 * Preloads the dashboard during startup, because old phones are slow to render it twice. The cached state tells whether
 * it will be the home screen. The returned thunk waits for the preload once that is certain.
 */
export const homeAhead = (): Thunk<Thunk<Promise<unknown>>> => (dispatch, getState) => {
  dispatch(loadDashboard());
  // Load this too: if the buddy's card appeared later, it would cause a layout shift.
  const buddy = hasDashboard(getState()) ? dispatch(getProjectUser.sent()) : getProjectUser.ahead();
  return async () => {
    if (!hasDashboard(getState())) return;
    await Promise.all([dispatch(loadDashboard()), dispatch(buddy).catch(() => undefined)]);
  };
};

/** A newly unlocked goal that the mentee hasn't seen yet. */
export const hasNewGoal = (state: RootState) => ownDashboard(state)?.attributes?.show_goal_unlocked === true;

type News = Pick<DashboardDetails, "show_badge" | "show_goal_unlocked">;

/** Marks news on the dashboard as seen. */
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
