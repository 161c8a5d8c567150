import { type Moment, parseTime } from "./formatting";

/** Start time. A date without a time means midnight UTC. */
export const programmeTime = (date: Moment) =>
  parseTime(typeof date === "string" ? date.replace(/^\d{4}-\d\d-\d\d$/, "$&T00:00:00Z") : date);

/** End date such as "2026-12-25", meant in the user's own time zone. */
type End = string | null | undefined;
const today = () => parseTime(new Date()).startOf("day");

/** True from the day after the end date. */
export const hasEnded = (end: End) => !!end && parseTime(end).isBefore(today());

/** The end date is in the current week (Monday to Sunday). */
export function endsThisWeek(end: End): boolean {
  if (!end) return false;
  const monday = today().subtract((today().day() + 6) % 7, "day");
  const time = parseTime(end);
  return !time.isBefore(monday) && time.isBefore(monday.add(7, "day"));
}

/** The end date is at most `days` away, or has passed. */
export const endsWithinDays = (end: End, days: number) =>
  !!end && parseTime(end).isBefore(today().add(days + 1, "day"));

/** The streak is reset to 0 after the programme's last week. */
export const runningStreak = (streak: number, end: End) => (hasEnded(end) && !endsThisWeek(end) ? 0 : streak);
