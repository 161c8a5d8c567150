import { type Moment, parseTime } from "./formatting";

/** When something opens: bare days begin at midnight UTC. */
export const programmeTime = (date: Moment) =>
  parseTime(typeof date === "string" ? date.replace(/^\d{4}-\d\d-\d\d$/, "$&T00:00:00Z") : date);

/** A bare day is that day wherever the user is: "2026-12-25". */
type End = string | null | undefined;
const today = () => parseTime(new Date()).startOf("day");

/** The programme is over: its end lies before today. */
export const hasEnded = (end: End) => !!end && parseTime(end).isBefore(today());

/** The end lies between this week's Monday and Sunday. */
export function endsThisWeek(end: End): boolean {
  if (!end) return false;
  const monday = today().subtract((today().day() + 6) % 7, "day");
  const time = parseTime(end);
  return !time.isBefore(monday) && time.isBefore(monday.add(7, "day"));
}

/** The end is at most so many days away, or past. */
export const endsWithinDays = (end: End, days: number) =>
  !!end && parseTime(end).isBefore(today().add(days + 1, "day"));

/** A streak is over when the programme's last week is. */
export const runningStreak = (streak: number, end: End) => (hasEnded(end) && !endsThisWeek(end) ? 0 : streak);
