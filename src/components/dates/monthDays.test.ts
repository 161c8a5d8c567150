/*
 * Checks the number of weeks, the first week and the last day of a month. Months count from 0, so
 * the cases are February 2026, February 2027 and March 2026.
 */
import { expect, test } from "vitest";
import { monthDays } from "./monthDays";

test.each([
  ["which begins on a Sunday", new Date(2026, 1, 14), 5, [null, null, null, null, null, null, 1], 28],
  ["of exactly four weeks", new Date(2027, 1, 1), 4, [1, 2, 3, 4, 5, 6, 7], 28],
  ["with a change of clocks", new Date(2026, 2, 31), 6, [null, null, null, null, null, null, 1], 31],
])("a month %s", (_, month, weeks, first, last) => {
  const days = monthDays(month).map((week) => week.map((day) => day?.getDate() ?? null));
  expect(days).toHaveLength(weeks);
  expect(days[0]).toEqual(first);
  // Blank cells become 0 here and can't affect the maximum.
  expect(Math.max(...days.flat().map(Number))).toBe(last);
});
