import type { RecordDocument } from "../core/http";
import { list, number, type Of, record, text } from "../core/incoming";

/** The server's data about a badge. Pictures and texts are in the app, by the record's id. */
const badges = record("badges", {
  /** In English. */
  title: text,
  /** Percentage of mentees who have earned it. */
  earned_percentage: number,
  /** When the mentee earned it. Added by the app from the award. */
  date: text,
});
export interface Badge extends Of<typeof badges> {}

const project_user_badges = record("project_user_badges", {
  badge_id: number,
  created_at: text,
  /** Changes when the award is marked as seen. */
  updated_at: text,
});
export interface Award extends Of<typeof project_user_badges> {}

const messageStreak = record("message streak", {
  /** In weeks. */
  streak: number,
  running_week: number,
  total_weeks: number,
  /** Monday first; 1 for days with a message. */
  current_week: list(number),
});
export interface MessageStreak extends Of<typeof messageStreak> {}
const message_streaks = record("message_streaks", { message_streak: messageStreak });
export type MessageStreakDocument = RecordDocument<Of<typeof message_streaks>>;

/** A PDF in base64; missing until the programme is completed. */
const gamification_certificates = record("gamification_certificates", { certificate_pdf: text });
export interface Certificate extends Of<typeof gamification_certificates> {}

export const achievementsRecords = {
  badges,
  gamification_certificates,
  message_streaks,
  project_user_badges,
};
