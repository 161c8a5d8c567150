/*
 * Runs tellMood inside a started app with a faked timeout clock and counts the PATCH requests that
 * result. Each test gets its helpers from zoe(), tells a mood while the timers are fake, and then
 * lets the delay pass or triggers an early save. Real timers return before the result is awaited,
 * so that timeouts needed by the request itself can run.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { recordOf } from "../../core/lists";
import { onConfirm } from "../../core/messages";
import { getUserDetails, projectUserId, refreshProject } from "../../core/project";
import { finishWork } from "../../core/running";
import { startApp } from "../../testing";
import { getPersonalGoal } from "../goals";
import { tellMood } from "./tellMood";

/**
 * Hoisted, because vi.mock is moved above the imports and its factory needs this set. It lets a
 * test report a change of the app state by hand.
 */
const phone = vi.hoisted(() => ({ watchers: new Set<(inForeground: boolean) => void>() }));
vi.mock("../../platform/appState", () => ({
  watchAppState(report: (inForeground: boolean) => void) {
    phone.watchers.add(report);
    return () => phone.watchers.delete(report);
  },
}));

beforeEach(() => void vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] }));
afterEach(() => void vi.useRealTimers());

/**
 * Sets up the app with real timers and loads the goal. The timers become fake only at the end, so
 * the delay started by a later tell() is under the test's control.
 */
async function zoe() {
  vi.useRealTimers();
  const app = await startApp({ signedInAs: "zoe" });
  await app.dispatch(refreshProject());
  await app.dispatch(getUserDetails());
  const [goal] = (await app.dispatch(getPersonalGoal(projectUserId(app.store.getState()) ?? ""))).data ?? [];
  const goalId = goal?.id ?? "";
  const tell = (mood: number) => app.dispatch(tellMood({ goalId, stepId: "1", mood }));
  const sent = () =>
    app.service.requests.filter(
      ({ method, path }) => method === "PATCH" && path.includes("project_user_goals"),
    ).length;
  // Keys that are whole numbers are listed in ascending order, so the last value belongs to the
  // latest time.
  const newest = () =>
    Object.values(
      recordOf(app.store.getState(), "project_user_goals", goalId)?.attributes?.goal_tracker ?? {},
    ).at(-1);
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  return { ...app, tell, sent, newest };
}

test("only the mood that stands is sent, and the chart knows it", async () => {
  const { tell, sent, newest } = await zoe();
  const tried = tell(5);
  // Replaces the 5 at once, so the first promise settles without any time passing.
  const meant = tell(2);
  expect(await tried).toBe(false);
  // One millisecond short of the 5,000, so nothing may be sent yet.
  vi.advanceTimersByTime(4_999);
  expect(sent()).toBe(0);
  vi.advanceTimersByTime(1);
  vi.useRealTimers();
  expect(await meant).toBe(true);
  expect([sent(), newest()]).toEqual([1, 2]);
});

test("a mood that couldn't be saved can be sent again", async () => {
  const { service, tell, newest } = await zoe();
  // Answers yes to the question whether to try again. The first PATCH fails with 500, the second
  // saves the mood.
  onConfirm(({ answer }) => answer(true));
  service.next("PATCH", "project_user_goals", { status: 500 });
  const told = tell(4);
  vi.advanceTimersByTime(5_000);
  vi.useRealTimers();
  expect(await told).toBe(true);
  expect(newest()).toBe(4);
});

test("a mood is saved before the user leaves or puts the phone away, and never under another name", async () => {
  const { dispatch, tell, sent } = await zoe();
  const told = tell(3);
  // The faked delay can't run out any more, so only finishWork can cause this save.
  vi.useRealTimers();
  await dispatch(finishWork());
  expect([await told, sent()]).toEqual([true, 1]);

  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const last = tell(4);
  vi.useRealTimers();
  // Reports that the app went to the background, which saves without waiting.
  for (const report of phone.watchers) report(false);
  expect([await last, sent()]).toEqual([true, 2]);

  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const late = tell(1);
  // Signing out doesn't cancel the delay. When it runs out, the mood is dropped because the
  // state's stay has changed, and the count remains 2.
  dispatch({ type: "LOGOUT_SUCCESS" });
  vi.advanceTimersByTime(5_000);
  vi.useRealTimers();
  expect([await late, sent()]).toEqual([false, 2]);
});
