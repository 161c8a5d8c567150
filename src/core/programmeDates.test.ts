import dayjs from "dayjs";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { endsThisWeek, endsWithinDays, hasEnded } from "./programmeDates";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

test.each([
  // A Wednesday, then the Sunday of the same week (1 to 7 June).
  ["2026-06-03T09:00", "2026-05-31", { ended: true, thisWeek: false, withinTwoDays: true }],
  ["2026-06-03T09:00", "2026-06-03", { ended: false, thisWeek: true, withinTwoDays: true }],
  ["2026-06-03T09:00", "2026-06-05", { ended: false, thisWeek: true, withinTwoDays: true }],
  ["2026-06-03T09:00", "2026-06-06", { ended: false, thisWeek: true, withinTwoDays: false }],
  ["2026-06-03T09:00", "2026-06-08", { ended: false, thisWeek: false, withinTwoDays: false }],
  ["2026-06-07T23:30", "2026-06-01 10:00:00 UTC", { ended: true, thisWeek: true, withinTwoDays: true }],
  ["2026-06-07T23:30", "2026-06-08", { ended: false, thisWeek: false, withinTwoDays: true }],
  ["2026-06-07T23:30", "soon", { ended: false, thisWeek: false, withinTwoDays: false }],
  ["2026-06-07T23:30", null, { ended: false, thisWeek: false, withinTwoDays: false }],
])("at %s an end on %s", (now, end, { ended, thisWeek, withinTwoDays }) => {
  vi.setSystemTime(new Date(now));
  expect([hasEnded(end), endsThisWeek(end), endsWithinDays(end, 2)]).toEqual([
    ended,
    thisWeek,
    withinTwoDays,
  ]);
});

test.each(["Europe/London", "America/New_York", "Pacific/Auckland"])("days are whole days in %s", (zone) => {
  vi.stubEnv("TZ", zone);
  vi.setSystemTime(new Date("2026-06-03T21:00"));
  expect([hasEnded("2026-06-03"), hasEnded("2026-06-02"), endsWithinDays("2026-06-06", 2)]).toEqual([
    false,
    true,
    false,
  ]);
  // Daylight saving time starts or ends between these dates in one of the time zones.
  for (const now of ["2026-03-05T09:00", "2026-03-26T09:00", "2026-09-24T09:00", "2026-10-22T09:00"]) {
    vi.setSystemTime(new Date(now));
    const inDays = (days: number) => dayjs().add(days, "day").format("YYYY-MM-DD");
    expect([endsWithinDays(inDays(14), 14), endsWithinDays(inDays(15), 14)], now).toEqual([true, false]);
  }
});
