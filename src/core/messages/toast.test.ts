import { expect, test, vi } from "vitest";
import { onToast, showToast } from "./toast";

test("what is said before anything is drawn shows as soon as something is, and once", () => {
  showToast("Storage is full", { long: true });
  const [first, second] = [vi.fn(), vi.fn()];
  onToast(first)();
  onToast(second);
  expect([first.mock.calls, second.mock.calls]).toEqual([[[{ text: "Storage is full", long: true }]], []]);
});
