import { afterEach, expect, test, vi } from "vitest";
import { startApp } from "../../testing";
import { requestBody } from "../http";
import { refreshProject, switchProject, updateProfileDetail } from "../project";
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

test("whoever has sent something hears what became of it, though another project is opened meanwhile", async () => {
  const { service, dispatch } = await startApp({ signedInAs: "mia" });
  await dispatch(refreshProject());
  const other = service.records.projects.first({ name: "Crossroads" });
  service.next("PUT", "users", { status: 422, delay: 200 });
  const sent = dispatch(updateProfileDetail(requestBody("users", {}))).catch((reason) => reason);
  await expect.poll(() => service.requests.at(-1)?.method).toBe("PUT");
  await dispatch(switchProject({ id: String(other?.id) }));
  expect(await sent).toMatchObject({ status: 422 });
});
