/*
 * Checks that work registered with beforeLeaving is finished before a sign-out or project switch,
 * and that a refusal shown meanwhile stops the switch. The first test calls finishWork directly
 * with hand-made work, the second goes through switchProject during a profile update.
 * Registrations outlive the store, so each test cancels its own.
 */
import { afterEach, expect, onTestFinished, test, vi } from "vitest";
import { startApp } from "../../testing";
import { Abandoned, requestBody } from "../http";
import { chosenProjectId, refreshProject, switchProject, updateProfileDetail } from "../project";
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
  // Ten seconds outlast the five that finishWork waits for work that never settles.
  await vi.advanceTimersByTimeAsync(10_000);
  await left;
  for (const stop of stops) stop();
});

test("whoever has sent something can read its refusal: the other project opens only at the next try", async () => {
  const { service, store, dispatch } = await startApp({ signedInAs: "mia" });
  await dispatch(refreshProject());
  const other = service.records.projects.first({ name: "Crossroads" });
  service.next("PUT", "users", { status: 422, body: { errors: [{ detail: "Not now" }] }, delay: 200 });
  const sent = dispatch(updateProfileDetail(requestBody("users", {}))).catch((reason) => reason);
  // The switch must start while the refusal is still 200 ms away, so wait until the request has
  // arrived.
  await expect.poll(() => service.requests.at(-1)?.method).toBe("PUT");
  const leaveChat = vi.fn();
  onTestFinished(beforeLeaving(leaveChat, { onlySwitch: true }));
  const change = () => dispatch(switchProject({ id: String(other?.id) }));
  await expect(change()).rejects.toBeInstanceOf(Abandoned);
  expect(await sent).toMatchObject({ status: 422 });
  expect(store.getState().errorHandler.error).toBe("Not now");
  // The user stays, and so does the open chat.
  expect(leaveChat).not.toHaveBeenCalled();
  // An old message may still be in the store, but finishWork counts only one that changed while it
  // was waiting, so this try goes through.
  await change();
  expect(leaveChat).toHaveBeenCalled();
  expect(await chosenProjectId()).toBe(String(other?.id));
});
