/*
 * Plays 300 random but repeatable sequences of user actions, provider events, server answers and
 * lost connections against the real store, with fake call services, requests and clock. After each
 * step it checks that no more than one call holds the devices or a room, and none once the store
 * reports no call. Each sequence ends with a fresh call, a sign-out and late events, after which
 * no timer or watcher may remain. The `phone` object is shared by all sequences, so anything left
 * in it by one would show up in the next.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ApiClient } from "../../core/http";
import { callServices } from "../../platform/videoCalls";
import { plainStore } from "../../testing";
import { type Dice, dice } from "../../testing/chance";
import { fakeService, question } from "../../testing/fakeCall";
import { type Call, patience } from "./Call";
import { createCall } from "./outside";
import { beginCall, called, callStatus, checkVideoCallStatus, isCalling } from "./status";

/**
 * Hoisted because vi.mock factories run before the module's own statements and need this object.
 */
const phone = vi.hoisted(() => ({ isNoticeShown: false, move: new Set<(inForeground: boolean) => void>() }));
vi.mock("../../platform/appState", () => ({
  watchAppState(report: (inForeground: boolean) => void) {
    phone.move.add(report);
    return () => phone.move.delete(report);
  },
}));
vi.mock("../../platform/callInBackground", () => ({
  callInBackground: {
    start: () => void Object.assign(phone, { isNoticeShown: true }),
    stop: () => void Object.assign(phone, { isNoticeShown: false }),
  },
}));
vi.mock("../../platform/systemAlert", () => ({ systemAlert() {} }));

beforeEach(() => {
  vi.useFakeTimers();
  // Blurring the background isn't supported here and logs an error.
  vi.spyOn(console, "error").mockImplementation(() => {});
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const max = { channelId: 4, channelName: "Max Moor" };
/**
 * No status, as when the connection is lost; `refusal` is an answer from the server with status
 * 422.
 */
const noAnswer = { status: undefined, data: { errors: [{ title: "No connection" }] } };
const refusal = (title: string) => ({ status: 422, data: { errors: [{ title }] } });

/** The app with its real store. Requests, call providers and phone events are controlled by the test. */
function app(throwDice: Dice) {
  const store = plainStore();
  const { getState, dispatch } = store;
  const services: ReturnType<typeof fakeService>[] = [];
  const requests: ReturnType<typeof question<unknown>>[] = [];
  // Keeps the services of ended calls too, so that late events can still reach them.
  const connect = (tell: Parameters<ReturnType<typeof fakeService>["connect"]>[0]) => {
    const service = fakeService();
    services.push(service);
    return service.connect(tell);
  };
  Object.assign(callServices, { twilio: connect, Zoom: connect });
  // Leaves each request pending until the test answers or refuses it, so answers can arrive late
  // or out of order.
  const ask = () => {
    const request = question<unknown>();
    requests.push(request);
    return request.promise as Promise<never>;
  };
  vi.spyOn(ApiClient, "httpPost").mockImplementation(ask);
  vi.spyOn(ApiClient, "httpPatch").mockImplementation(ask);

  // Like the call screen: the call exists only while the store says so.
  let shown: { call: Call; channel: unknown } | undefined;
  store.subscribe(() => {
    const channel = isCalling(getState()) ? called(getState()) : null;
    // Channels are compared by identity: another object means another call, even with the same
    // person. Null and undefined both count as no call.
    if (shown?.channel === (channel ?? undefined)) return;
    const last = shown;
    // Forgotten before closing, so that if closing changes the store, this listener doesn't close
    // the same call twice.
    shown = undefined;
    last?.call.close();
    if (!channel) return;
    const call = dispatch(createCall(channel, throwDice(2) ? "Zoom" : "twilio"));
    shown = { call, channel };
    void call.begin();
  });
  return { getState, dispatch, services, requests, call: () => shown?.call };
}

test("whatever happens in whatever order, there is one call at most, and nothing goes on after it", async () => {
  // The seed decides all throws and appears in the failure messages, so a failing sequence can be
  // found again.
  for (let seed = 1; seed <= 300; seed++) {
    const throwDice = dice(seed);
    const { getState, dispatch, services, requests, call } = app(throwDice);
    // Undefined for an empty list, hence the optional calls below while no service or request
    // exists yet.
    const one = <Item>(items: readonly Item[]) => items[throwDice(items.length)];
    // Acts on one throw in six, because frequent endings would keep calls from getting far.
    const rarely = (act: () => unknown) => () => void (throwDice(6) === 0 && act());
    const way = { room_name: "room-1", room_id: 7, access_token: "a.b.c" };
    // The first makes a token request show "reconnecting", the second tells a missed-call report
    // that the call wasn't missed, and the third matches neither case.
    const titles = ["The room is reconnecting", "Invalid request to update", "Too busy"];
    const happenings: (() => unknown)[] = [
      () => one(services)?.access.answer(throwDice(6) > 0),
      () => one(services)?.entry.answer(),
      rarely(() => one(services)?.entry.refuse(new Error("No room"))),
      () => one(requests)?.answer({ status: 200, data: { data: { attributes: way } } }),
      rarely(() => one(requests)?.refuse(refusal(one(titles) ?? ""))),
      () => one(services)?.tell({ is: "joined", others: throwDice(2) > 0 }),
      () => one(services)?.tell({ is: "other", here: throwDice(2) > 0 }),
      () =>
        one(services)?.tell({ is: "picture", picture: one([{ id: "1" }, "off", "none"] as const) ?? "none" }),
      rarely(() => one(services)?.tell({ is: "left", isFault: throwDice(2) > 0 })),
      rarely(() => one(services)?.tell({ is: "failed" })),
      () => call()?.toggleCamera(),
      () => call()?.toggleMicrophone(),
      rarely(() => call()?.hangUp()),
      // The app goes to the background and comes back.
      () => phone.move.forEach((report) => void report(throwDice(2) > 0)),
      // The connection is lost: pending requests get no answer.
      rarely(() => {
        // Reaches the services and requests of ended calls too, which must ignore it.
        for (const { tell } of services) tell({ is: "line", isBroken: true });
        for (const { refuse } of requests) refuse(noAnswer);
      }),
      rarely(() => dispatch({ type: "LOGOUT_SUCCESS" })),
      rarely(() => dispatch({ type: "SWITCH_PROJECT" })),
      rarely(() => dispatch(checkVideoCallStatus(null))),
    ];
    // Counts over all services so far, so a camera left on by an earlier call is found as well.
    const inUse = () => services.filter(({ devices }) => devices.areOn || devices.isInRoom).length;
    const check = () => {
      expect(inUse(), `cameras in use, seed ${seed}`).toBeLessThanOrEqual(isCalling(getState()) ? 1 : 0);
      if (!isCalling(getState())) expect(phone.isNoticeShown, `notice, seed ${seed}`).toBe(false);
    };
    for (let step = 0; step < 40; step++) {
      // Without a call, about half of the steps begin one. The others let events strike a call
      // that is already over.
      if (!isCalling(getState()) && throwDice(2)) dispatch(beginCall({ ...max }));
      else one(happenings)?.();
      // Checked before and after time passes: first the immediate effect, then that of promises
      // and timers.
      check();
      // About one step in five jumps by anything below 300,000 ms, so that long timeouts can run
      // out; the others take less than 50 ms.
      await vi.advanceTimersByTimeAsync(throwDice(5) === 0 ? throwDice(patience) : throwDice(50));
      check();
    }

    // After any outcome, a new call can begin.
    if (isCalling(getState())) {
      // hangUp does nothing while ending is locked. Five minutes outlast the lock of 30 seconds,
      // or 5 seconds after joining.
      await vi.advanceTimersByTimeAsync(patience);
      call()?.hangUp();
    }
    if (callStatus(getState()) === "disconnected") dispatch(checkVideoCallStatus(null));
    const before = services.length;
    dispatch(beginCall({ ...max }));
    // Exactly one more service: the new call was created, and only once.
    expect(services, `another call after seed ${seed}`).toHaveLength(before + 1);

    // Signs out during the fresh call, then lets each happening take its turn once more, to show
    // that late events revive nothing.
    dispatch({ type: "LOGOUT_SUCCESS" });
    for (const happen of happenings) happen();
    await vi.advanceTimersByTimeAsync(50);
    check();
    expect(vi.getTimerCount(), `timers left by seed ${seed}`).toBe(0);
    expect(phone.move.size, `watchers left by seed ${seed}`).toBe(0);
  }
});
