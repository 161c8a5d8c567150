/*
 * Keeps the notifications of users and tells the app how many are unread. New ones enter through
 * notify, and users list them or change their read status through the routes. Both kinds of write
 * end in tellUnread, which counts again and passes the number to the chat.
 */
import { resource } from "../../api/documents.ts";
import { paged, type Routes } from "../../api/routes.ts";
import type { Stage } from "../../stage.ts";

export type UserNotification = {
  id: number;
  user_id: number;
  project_id: number;
  notification_type: string;
  message: string;
  created_at: string;
  is_read: boolean;
};

export const notifications: Routes = {
  "GET user_notifications": (request) => {
    const { user, records } = request;
    // Only unread notifications are listed, the last stored first. One that is marked as read
    // drops out of this list.
    const rows = records.userNotifications
      .where({ user_id: user.id, project_id: request.filter("project_id"), is_read: false })
      .reverse();
    return paged(request, rows, (row) => resource("user_notifications", row));
  },

  "PUT user_notifications/:id": (request) => {
    const { stage, records, user } = request;
    // Looks for the id together with the user, so that the id of another user's notification is
    // not passed on to change.
    const { id } = records.userNotifications.first({ id: request.param(), user_id: user.id }) ?? {};
    const row = records.userNotifications.change(id, { is_read: request.attributes.is_read === true });
    tellUnread(stage, row);
    return { data: resource("user_notifications", row) };
  },
};

export function notify(
  stage: Stage,
  notification: Omit<UserNotification, "id" | "created_at" | "is_read">,
): void {
  const created_at = stage.records.clock.now;
  // The notification is added before tellUnread runs, so the count already includes it.
  tellUnread(stage, stage.records.userNotifications.add({ ...notification, created_at, is_read: false }));
}

function tellUnread({ records, chat }: Stage, { user_id, project_id }: UserNotification): void {
  // Counts the stored rows for this user and project each time instead of adjusting a number, so
  // marking one as read twice can't make the count drift.
  const unread = records.userNotifications.where({ user_id, project_id, is_read: false });
  chat.tellNotifications(user_id, unread.length);
}
