import { expect, test } from "vitest";
import Colors, { withAlpha } from "./Colors";

test.each([
  [Colors.BLACK, "60", "#434F5560"],
  [Colors.DASHBOARD_BTN, "50", "#0FD2D950"],
  ["#fff", "80", "#ffffff80"],
  [Colors.OVERLAY, "80", Colors.OVERLAY],
  ["#11223344", "80", "#11223344"],
])("%s with alpha %s is %s", (colour, alpha, expected) => {
  expect(withAlpha(colour, alpha)).toBe(expected);
});
