import { type Moment, parseTime } from "./formatting";

const millisecondsPerDay = 86_400_000;

/** The moment of a programme's date, whose bare days begin at midnight UTC: "2026-12-25". */
export const programmeTime = (date: Moment) =>
  parseTime(typeof date === "string" ? date.replace(/^\d{4}-\d\d-\d\d$/, "$&T00:00:00Z") : date);

type End = string | null | undefined;
const today = () => parseTime(new Date()).startOf("day");

/** The programme is over: its end lies before today. */
export const hasEnded = (end: End) => !!end && programmeTime(end).isBefore(today());

/** The end lies between this week's Monday and Sunday. */
export function endsThisWeek(end: End): boolean {
  if (!end) return false;
  const monday = today().subtract((today().day() + 6) % 7, "day");
  const time = programmeTime(end);
  return !time.isBefore(monday) && time.isBefore(monday.add(7, "day"));
}

/** The end is at most so many days away, or past. */
export const endsWithinDays = (end: End, days: number) =>
  !!end && programmeTime(end).startOf("day").diff(today()) <= days * millisecondsPerDay;

/** A streak is over when the programme's last week is. */
export const runningStreak = (streak: number, end: End) => (hasEnded(end) && !endsThisWeek(end) ? 0 : streak);
