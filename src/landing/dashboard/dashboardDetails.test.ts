/*
 * Checks that marking the badge and marking the goal as seen are independent, both in the store
 * and in the records of the test service.
 */
import { expect, test } from "vitest";
import { getProjects, getUserDetails, projectUserId } from "../../core/project";
import { startApp } from "../../testing";
import {
  getDashboardDetails,
  hasNewGoal,
  ownDashboard,
  updateBadgeShowFlag,
  updateDashboardTaskIndicator,
} from "./dashboardDetails";

test("what was new is new no more, each by itself, here and on the server", async () => {
  const { service, store, dispatch } = await startApp({ signedInAs: "zoe" });
  await dispatch(getProjects());
  await dispatch(getUserDetails());
  // The service has an unlocked goal, but the dashboard isn't in the store yet, so nothing counts
  // as new.
  expect(hasNewGoal(store.getState())).toBe(false);

  await dispatch(getDashboardDetails(String(projectUserId(store.getState()))));
  // Kept to compare all attributes below, so a change to any other one would fail the test.
  const before = ownDashboard(store.getState());
  const id = before?.id ?? "";
  await dispatch(updateBadgeShowFlag(id));
  expect(service.records.dashboardDetails.get(id)).toMatchObject({
    show_badge: false,
    show_goal_unlocked: true,
  });
  expect(ownDashboard(store.getState())?.attributes).toEqual({ ...before?.attributes, show_badge: false });
  expect(hasNewGoal(store.getState())).toBe(true);

  // The reverse step: the goal's indicator goes out only now, after surviving the badge's update.
  await dispatch(updateDashboardTaskIndicator(id));
  expect(service.records.dashboardDetails.get(id).show_goal_unlocked).toBe(false);
  expect(hasNewGoal(store.getState())).toBe(false);
});
