/*
 * Gives Mia 33 unread notifications in Lighthouse, spaced 95 minutes apart, by going round the
 * list of kinds. She must have joined the project before.
 */
import type { Records } from "../records.ts";
import { minutesAgo } from "./dates.ts";
import { memberNamed } from "./people.ts";

const kinds: [type: string, message: string][] = [
  ["declined_avatar_moderation", "Your picture was declined"],
  ["approved_avatar_moderation", "Your picture was approved"],
  ["declined_mentor_profile", "Your profile needs a change"],
  ["message_moderation", "A message is being checked"],
  ["engagement_reminder", "Max would love to hear from you"],
  ["on_demand_video_call", "Max has called you"],
  ["earned_badge", "Congratulations you have earned the badge 4"],
  ["decline_user_deletion_request", "Your account has not been deleted"],
  ["approved_message", "A message to you was approved"],
  ["sender_approved_message", "Your message was approved"],
  ["sender_new_message", "Max has written to you"],
  ["something_else", "A kind that the app does not know"],
];

export function addNotifications(records: Records): void {
  const { user_id, project_id } = memberNamed(records, "Mia", "Lighthouse");
  // Counts down so that the oldest is added first: 33 * 95 minutes is a little over two days ago,
  // and the last is 95 minutes old.
  for (let left = 33; left > 0; left--) {
    // With twelve kinds, 33 begins at index 9 and 1 ends at index 1. Every kind comes up two or
    // three times.
    const [notification_type, message] = kinds[left % kinds.length] as (typeof kinds)[number];
    const created_at = minutesAgo(left * 95);
    records.userNotifications.add({
      user_id,
      project_id,
      notification_type,
      message,
      created_at,
      is_read: false,
    });
  }
}
