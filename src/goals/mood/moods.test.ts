/*
 * Checks the pure functions behind the mood chart: which moods are kept, where their points lie
 * and which path joins them.
 */
import { expect, test } from "vitest";
import { curveThrough, moodDay, newestMoods, pointsOf } from "./moods";

const seconds = (day: string) => Date.parse(day) / 1000;

test("of many moods the newest are drawn, in their order; what is no mood is left out", () => {
  // One mood a day for 300 days. The last is day 299, and 299 % 5 + 1 = 5.
  const many = Object.fromEntries(Array.from({ length: 300 }, (_, day) => [day * 86_400, (day % 5) + 1]));
  const shown = newestMoods(many);
  expect(shown).toHaveLength(27);
  expect(shown.at(-1)).toEqual({ time: 299 * 86_400_000, value: 5 });

  // The 9 is capped to 5. The words give no finite time and the last 0 is below 1, so these three
  // drop out.
  const odd = { [seconds("2024-05-03")]: 9, [seconds("2024-05-01")]: 1, later: 3, soon: 0, "6": 0 };
  expect(newestMoods(odd).map(({ time, value }) => [moodDay(time), value])).toEqual([
    ["May 01' 24", 1],
    ["May 03' 24", 5],
  ]);
  expect(newestMoods(undefined)).toEqual([]);
});

test("the line reaches from one edge to the other, and a single mood stands at the newest end", () => {
  const moods = [1, 3, 5].map((value, time) => ({ time, value }));
  const points = pointsOf(moods, 200, 70);
  // The step is 200 / 2 = 100, and a mood of 1 lies at 70 - 70 * 1 / 7 = 60.
  expect(points).toEqual([
    { x: 0, y: 60 },
    { x: 100, y: 40 },
    { x: 200, y: 20 },
  ]);
  expect(curveThrough(points)).toBe("M0,60C50,60 50,40 100,40C150,40 150,20 200,20");
  expect(pointsOf(moods.slice(0, 1), 200, 70)).toEqual([{ x: 200, y: 60 }]);
  expect(curveThrough([])).toBe("");
});
