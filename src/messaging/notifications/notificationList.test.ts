import { expect, test } from "vitest";
import { firstRow } from "../../core/lists";
import { getSelectedProject } from "../../core/project";
import { startApp } from "../../testing";
import {
  countNotifications,
  dismissNotification,
  getUserNotification,
  unreadNotifications,
} from "./notificationList";

test("a dismissed notification leaves the list and the number on the bell", async () => {
  const { service, dispatch, store } = await startApp({ signedInAs: "mia" });
  await dispatch(getSelectedProject(service.records.projects.first({ name: "Lighthouse" })?.id));
  await Promise.all([dispatch(countNotifications()), dispatch(getUserNotification())]);
  const all = unreadNotifications(store.getState());
  expect(all).toBeGreaterThan(15);

  const [newest] = service.records.userNotifications.all.slice(-1);
  await dispatch(dismissNotification(String(newest?.id)));
  expect(unreadNotifications(store.getState())).toBe(Number(all) - 1);
});

test("a notification that no longer exists leaves the list when it is dismissed", async () => {
  const { service, dispatch, store } = await startApp({ signedInAs: "mia" });
  const { projects, userNotifications } = service.records;
  await dispatch(getSelectedProject(projects.first({ name: "Lighthouse" })?.id));
  await dispatch(getUserNotification());
  const newest = () => firstRow(store.getState(), getUserNotification)?.id ?? "";
  const gone = newest();
  userNotifications.remove(Number(gone));
  await dispatch(dismissNotification(gone));
  expect(newest()).not.toBe(gone);
});
