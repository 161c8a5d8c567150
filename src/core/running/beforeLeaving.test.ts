import { afterEach, expect, test, vi } from "vitest";
import { startApp } from "../../testing";
import { beforeLeaving, finishWork } from ".";

afterEach(() => void vi.useRealTimers());

test("work is finished before the user leaves, unless it was called off or hangs", async () => {
  const { dispatch } = await startApp();
  const done: string[] = [];
  const stops = [
    beforeLeaving(async () => done.push("mood")),
    beforeLeaving(() => {
      throw new Error("A failure keeps nobody here");
    }),
    beforeLeaving(() => done.push("channel"), { onlySwitch: true }),
  ];
  beforeLeaving(() => done.push("called off"))();
  await dispatch(finishWork());
  expect(done).toEqual(["mood"]);
  await dispatch(finishWork({ isSwitch: true }));
  expect(done).toEqual(["mood", "mood", "channel"]);

  vi.useFakeTimers();
  stops.push(beforeLeaving(() => new Promise(() => {})));
  const left = dispatch(finishWork());
  await vi.advanceTimersByTimeAsync(10_000);
  await left;
  for (const stop of stops) stop();
});
