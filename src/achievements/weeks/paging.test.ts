import { expect, test } from "vitest";
import { firstPage, turned } from "./paging";

test("the weeks are paged through from the current one, and the last page is full", () => {
  expect([3, 18, 25, 0].map((week) => firstPage(week, 20))).toEqual([2, 14, 14, 0]);
  expect(firstPage(3, 4)).toBe(0);
  const there = [1, 1, 1, -1, -1, -1] as const;
  let start = firstPage(3, 20);
  expect(there.map((pages) => (start = turned(start, pages, 20)))).toEqual([8, 14, 14, 8, 2, 0]);
});
