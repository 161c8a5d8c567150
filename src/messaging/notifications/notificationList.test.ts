import { expect, test } from "vitest";
import { firstRecord } from "../../core/http";
import { getSelectedProject } from "../../core/project";
import { startApp } from "../../testing";
import {
  getUserNotification,
  nextNotificationPage,
  unreadNotifications,
  updateUserNotification,
  withNotifications,
} from "./notificationList";

test("every unread notification is listed once, though dismissed ones shift the pages", async () => {
  const { service, dispatch, store } = await startApp({ signedInAs: "mia" });
  await dispatch(getSelectedProject(service.records.projects.first({ name: "Lighthouse" })?.id));
  const count = () => unreadNotifications(store.getState());

  const firstPage = await dispatch(getUserNotification(1));
  const all = count();
  const dismissed = firstRecord(firstPage)?.id ?? "";
  await dispatch(updateUserNotification(dismissed));
  let rows = (firstPage.data ?? []).filter(({ id }) => id !== dismissed);
  for (let pages = 0; pages < 5 && rows.length !== all - 1; pages++) {
    const page = await dispatch(getUserNotification(nextNotificationPage(rows.length)));
    rows = withNotifications(rows, page.data ?? []);
  }
  expect(count()).toBe(all - 1);
  expect(new Set(rows.map(({ id }) => id)).size).toBe(all - 1);
});
