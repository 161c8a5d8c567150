import type { RecordDocument } from "../core/http";
import { list, number, type Of, record, text } from "../core/incoming";

/** What the server says of a badge; its pictures and words are the app's own, by the record's id. */
const badges = record("badges", {
  /** In English. */
  title: text,
  /** How many mentees have it, in percent. */
  earned_percentage: number,
  /** When the mentee earned it: the app adds it from the award. */
  date: text,
});
export interface Badge extends Of<typeof badges> {}

const project_user_badges = record("project_user_badges", {
  badge_id: number,
  created_at: text,
  /** The server changes it once the award has been looked at. */
  updated_at: text,
});
export interface Award extends Of<typeof project_user_badges> {}

const messageStreak = record("message streak", {
  /** In weeks. */
  streak: number,
  running_week: number,
  total_weeks: number,
  /** Monday first; 1 where a message was sent. */
  current_week: list(number),
});
export interface MessageStreak extends Of<typeof messageStreak> {}
const message_streaks = record("message_streaks", { message_streak: messageStreak });
export type MessageStreakDocument = RecordDocument<Of<typeof message_streaks>>;

/** A PDF as base64 text; none until the mission is accomplished. */
const gamification_certificates = record("gamification_certificates", { certificate_pdf: text });
export interface Certificate extends Of<typeof gamification_certificates> {}

/** What the server tells of badges and streaks, by type. */
export const achievementsRecords = {
  badges,
  gamification_certificates,
  message_streaks,
  project_user_badges,
};
