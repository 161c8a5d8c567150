import { expect, test } from "vitest";
import { type Asked, confirm, onConfirm } from "./confirm";

const question = { title: "Leave?", text: "", confirmText: "Leave" };

test("a question whose screens are taken down is declined, and those set up anew ask the next one", async () => {
  const takeDown = onConfirm(() => {});
  const first = confirm(question);
  await Promise.resolve();
  takeDown();
  expect(await first).toBe(false);
  expect(await confirm(question)).toBe(false);

  onConfirm(({ answer }: Asked) => answer(true));
  expect(await confirm(question)).toBe(true);
});
