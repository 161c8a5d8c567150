/*
 * Checks where `clearPlace` puts a toast 50 high among various kept areas.
 */
import { expect, test } from "vitest";
import { clearPlace } from "./clearPlace";

const screen = { width: 320, lowest: 552 };
/**
 * Starts left of the centre (32 < 160), so the toast moves up: top 500 gives 500 - 8 = 492.
 */
const wide = (top: number, bottom: number) => ({ left: 32, top, bottom });
/**
 * Starts right of the centre (248 > 160), so the toast gets narrower: 248 - 8 = 240.
 */
const corner = { left: 248, top: 496, bottom: 552 };

test.each([
  ["nothing else", [], 552, 304],
  ["a text box at the foot", [wide(500, 568)], 492, 304],
  ["a button further up", [wide(372, 422)], 552, 304],
  ["buttons one above the other, in any order", [wide(430, 480), wide(490, 540)], 422, 304],
  ["a gap between two that is large enough", [wide(300, 350), wide(500, 550)], 492, 304],
  ["a round button in the corner", [corner], 552, 240],
  ["that one above a text box", [{ ...corner, top: 430, bottom: 486 }, wide(500, 568)], 492, 240],
  [
    "buttons all over the screen",
    Array.from({ length: 9 }, (_, row) => wide(row * 60, row * 60 + 50)),
    552,
    304,
  ],
])("a toast keeps clear of %s", (_, kept, bottom, right) => {
  expect(clearPlace(50, screen, kept)).toEqual({ bottom, right });
});
