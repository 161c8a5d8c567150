import { expect, test } from "vitest";
import { mayHavePage, withPage } from "./pages";

test.each([
  { nextPage: 2, count: 9, more: false },
  { nextPage: 2, count: 10, more: true },
  { nextPage: 3, count: 10, more: false },
  { nextPage: 3, count: 25, more: true },
  { nextPage: 4, count: 25, more: false },
])("page $nextPage of $count records in tens", ({ more, ...extent }) => {
  expect(mayHavePage({ ...extent, pageSize: 10 })).toBe(more);
});

test("page 1 replaces, later pages follow, and a record that moved on shows once", () => {
  const rows = (...ids: string[]) => ids.map((id) => ({ id }));
  expect(withPage(rows("a", "b"), 1, rows("c"))).toEqual(rows("c"));
  expect(withPage(rows("a", "b"), 2, rows("b", "c"))).toEqual(rows("a", "b", "c"));
});
