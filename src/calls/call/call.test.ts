/*
 * Runs a call through both services against a fake clock and a fake outside world, and checks the
 * statuses it sets, the words the user reads, the requests it logs and the devices it leaves on.
 * The tests answer or refuse the access, the token, the entry and the report by hand, and so stop
 * the call at a chosen point. `waiting` brings a call to where the user is alone in the room, and
 * many tests go on from there. Advancing by 0 ms lets settled promises run on without moving the
 * clock.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { Strings } from "../../core/texts";
import { fakeCall } from "../../testing/fakeCall";
import type { ServiceProvider } from "../records";
import { patience } from "./Call";
import { isCallTime } from "./callMayBegin";
import { tokenExpiry } from "./requests";

// The fake clock replaces Date too, so timeouts and the end of a token move on together, and five
// minutes pass at once.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const way = { room_name: "room-1", room_id: 7, access_token: "0" };
/**
 * The status is the same for every refusal made here, so the call can tell them apart only by the
 * title.
 */
const refusal = (title: string) => ({ status: 422, data: { errors: [{ title }] } });

/**
 * The answers are given only after begin is called, so its promise isn't awaited. No time passes
 * before the room is joined: a timeout counted from the start (twilio) and one counted from
 * joining (Zoom) run out at the same moment, and the tests can use `patience` for both.
 */
async function waiting(provider: ServiceProvider, token = way) {
  const fake = fakeCall(provider);
  void fake.call.begin();
  fake.access.answer(true);
  fake.token.answer(token);
  await vi.advanceTimersByTimeAsync(0);
  fake.tell({ is: "joined", others: false });
  return fake;
}

// The expected ends are written out instead of being read from `rulesOf`, so a changed rule makes
// a test fail. They hold for a call in which nobody was seen.
describe.each([
  ["twilio", { refused: "missed-call", hungUpAlone: "only", notMissedAlone: "only" }],
  ["Zoom", { refused: "only", hungUpAlone: "disconnected", notMissedAlone: "only" }],
] as const)("a call through %s", (provider, ends) => {
  const { MISSED_CALL_MESSAGE, ONLY_PARTICIPANT_REMAINING } = Strings.TOAST_MESSAGES;

  // The empty log matters: asking for a token may already open the room and invite the other
  // person.
  test("without camera or microphone asks for no token", async () => {
    const { call, access, statuses, log, said } = fakeCall(provider);
    void call.begin();
    access.answer(false);
    await vi.advanceTimersByTimeAsync(0);
    expect({ statuses, log, said }).toEqual({ statuses: [ends.refused], log: [], said: ["access"] });
  });

  test("without a way in says why, and lets go of the camera", async () => {
    const { call, access, token, statuses, said, devices } = fakeCall(provider);
    void call.begin();
    access.answer(true);
    token.refuse(refusal("Channel must exist"));
    await vi.advanceTimersByTimeAsync(0);
    expect(statuses).toEqual([ends.refused]);
    expect(said).toEqual(["Channel must exist"]);
    expect(devices.areOn).toBe(false);
  });

  test("that can't be joined ends at once, with a word", async () => {
    const { call, access, token, entry, statuses, said } = fakeCall(provider);
    void call.begin();
    access.answer(true);
    token.answer(way);
    entry.refuse(new Error("No room"));
    await vi.advanceTimersByTimeAsync(0);
    expect(statuses).toEqual(["only"]);
    expect(said).toEqual([Strings.CALL_NOTICES.NOT_CONNECTED]);
  });

  test.each([
    { hasNewCall: false, log: ["asks for a token", "reports 7"] },
    { hasNewCall: true, log: ["asks for a token"] },
  ])("withdraws the invitation when its token comes after the end: %o", async ({ hasNewCall, log }) => {
    const fake = fakeCall(provider);
    const { call, access, token, devices } = fake;
    void call.begin();
    access.answer(true);
    // Zoom unlocks its end button half a minute after the start. An earlier hangUp would be
    // ignored.
    await vi.advanceTimersByTimeAsync(30_000);
    call.hangUp();
    // The new call is in the same room.
    if (hasNewCall) fake.forget();
    token.answer(way);
    await vi.advanceTimersByTimeAsync(patience);
    expect(fake.log).toEqual(log);
    expect(devices).toEqual({ areOn: false, isInRoom: false, isNoticeShown: false });
  });

  test("is missed when nobody comes in five minutes", async () => {
    const { statuses, said, log, report } = await waiting(provider);
    await vi.advanceTimersByTimeAsync(patience);
    // Zoom sets its last status only when the report is answered. Twilio has set it before.
    report.answer();
    await vi.advanceTimersByTimeAsync(0);
    expect(log).toContain("reports 7");
    expect(statuses.at(-1)).toBe("missed-call");
    expect(said).toEqual([MISSED_CALL_MESSAGE]);
  });

  // A report rejected with the first title means that the other person did come, so the user reads
  // that only one participant remains. After another failure the call still counts as missed,
  // without a message.
  test.each([
    [
      "somebody was there after all",
      "Invalid request to update",
      ends.notMissedAlone,
      [ONLY_PARTICIPANT_REMAINING],
    ],
    ["the report fails", "Internal Server Error", "missed-call", []],
  ])("ends also when %s", async (_, title, status, words) => {
    const { statuses, said, report, devices } = await waiting(provider);
    await vi.advanceTimersByTimeAsync(patience);
    report.refuse(refusal(title));
    await vi.advanceTimersByTimeAsync(0);
    expect(statuses.at(-1)).toBe(status);
    expect(said).toEqual(words);
    expect(devices.areOn).toBe(false);
  });

  test("leaves a later call alone when the answer to its report is late", async () => {
    const { statuses, said, report, forget } = await waiting(provider);
    await vi.advanceTimersByTimeAsync(patience);
    // A copy, because `statuses` itself goes on growing. For twilio it already ends with
    // "missed-call"; for Zoom, which waits for the answer, it is still empty.
    const before = [...statuses];
    forget();
    report.refuse(refusal("Invalid request to update"));
    await vi.advanceTimersByTimeAsync(0);
    expect({ statuses, said }).toEqual({ statuses: before, said: [] });
  });

  test("waits five minutes for who has left, and ends when they don't come back", async () => {
    const { call, tell, statuses, said } = await waiting(provider);
    tell({ is: "other", here: true });
    tell({ is: "picture", picture: { id: "1" } });
    await vi.advanceTimersByTimeAsync(patience);
    // Each absence gets the full time. Gone, back and gone again, each for 1 ms less than
    // `patience`, doesn't end the call; one more millisecond does. A timer that ran on from the
    // first absence would end it too early.
    for (const here of [false, true, false]) {
      tell({ is: "other", here });
      await vi.advanceTimersByTimeAsync(patience - 1);
    }
    expect(call.view().other).toBe("gone");
    expect(statuses).not.toContain("disconnected");
    await vi.advanceTimersByTimeAsync(1);
    expect(statuses.at(-1)).toBe("disconnected");
    expect(said).toEqual([ONLY_PARTICIPANT_REMAINING]);
  });

  test("ends by its button, and what the service says afterwards changes nothing", async () => {
    const { call, tell, statuses, said } = await waiting(provider);
    // Zoom ignores its end button during the first five seconds in the room.
    await vi.advanceTimersByTimeAsync(5_000);
    call.hangUp();
    const { length } = statuses;
    tell({ is: "left", isFault: true });
    tell({ is: "failed" });
    expect(statuses.at(-1)).toBe(ends.hungUpAlone);
    expect(statuses).toHaveLength(length);
    expect(said).toEqual([]);
  });

  test("leaves the room when the service fails, and says so plainly", async () => {
    const { tell, statuses, said, devices } = await waiting(provider);
    tell({ is: "failed" });
    expect(statuses.at(-1)).toBe(null);
    expect(said).toEqual([Strings.CALL_NOTICES.INTERRUPTED]);
    expect(devices.isInRoom).toBe(false);
  });

  test("records also where the background can't be blurred", async () => {
    const { log, call } = await waiting(provider);
    await vi.advanceTimersByTimeAsync(0);
    expect(log).toContain("records");
    expect(call.view().stage).toBe("joined");
  });
});

// The pictures are told in their order. "off" counts as seen even if "none" follows, but a real
// picture followed by "none" doesn't. Of the two results only "disconnected" makes the feedback
// due.
test("only a call through twilio in which somebody was seen leads to the feedback form when it is hung up", async () => {
  for (const [pictures, status] of [
    [[{ id: "1" }], "disconnected"],
    [["off"], "disconnected"],
    [["off", "none"], "disconnected"],
    [[{ id: "1" }, "none"], "only"],
    [["none"], "only"],
  ] as const) {
    const { call, tell, statuses } = await waiting("twilio");
    tell({ is: "other", here: true });
    for (const picture of pictures) tell({ is: "picture", picture });
    call.hangUp();
    expect(statuses, JSON.stringify(pictures)).toEqual(["connected", status]);
  }
});

describe("a call through Zoom", () => {
  test("can be ended five seconds after joining, or half a minute after the first question", async () => {
    const joined = await waiting("Zoom");
    await vi.advanceTimersByTimeAsync(4_999);
    joined.call.hangUp();
    expect(joined.statuses).toEqual([]);
    await vi.advanceTimersByTimeAsync(1);
    joined.call.hangUp();
    expect(joined.statuses).toEqual(["disconnected"]);

    // This call gets no answer about its token and so doesn't join, which leaves only the half
    // minute to unlock the button.
    const stuck = fakeCall("Zoom");
    void stuck.call.begin();
    stuck.access.answer(true);
    await vi.advanceTimersByTimeAsync(29_999);
    expect(stuck.call.view().canEnd).toBe(false);
    await vi.advanceTimersByTimeAsync(1);
    expect(stuck.call.view().canEnd).toBe(true);
  });

  test("goes on without picture while the user looks at another app", async () => {
    const { call, tell, move, devices, said } = await waiting("Zoom");
    // Android doesn't allow to start the notification once the phone is locked.
    expect(devices.isNoticeShown).toBe(true);
    tell({ is: "own", microphone: true, camera: true });
    move(false);
    move(false);
    await vi.advanceTimersByTimeAsync(0);
    expect(said).toEqual([Strings.SCHEDULE_SCREEN.CALL_IN_PROGRESS]);
    move(true);
    // The camera was on before, but coming back to the app doesn't switch it on again.
    expect(call.view()).toMatchObject({ microphone: true, camera: false });
  });

  test("ends at the first look after its token has run out", async () => {
    // The token is looked at once per `patience`. With 400 seconds left it is still valid at the
    // first look, after 300 seconds, so the call ends at the second, after 600.
    const end = Math.floor(Date.now() / 1000) + 400;
    const { tell, statuses, log } = await waiting("Zoom", { ...way, access_token: String(end) });
    tell({ is: "other", here: true });
    await vi.advanceTimersByTimeAsync(2 * patience - 1);
    expect(statuses).toEqual([]);
    await vi.advanceTimersByTimeAsync(1);
    expect(statuses).toEqual(["disconnected"]);
    expect(log.at(-1)).toBe("forgets the token");
  });

  test("waits while the service connects anew, but not for ever", async () => {
    const { call, access, token, statuses } = fakeCall("Zoom");
    void call.begin();
    access.answer(true);
    // This title isn't a final refusal. The call waits, and gets the status for a missing token
    // only when `patience` is over.
    token.refuse(refusal("The room is reconnecting"));
    await vi.advanceTimersByTimeAsync(patience - 1);
    expect(call.view().stage).toBe("reconnecting");
    expect(statuses).toEqual([]);
    await vi.advanceTimersByTimeAsync(1);
    expect(statuses).toEqual(["only"]);
  });
});

test("calls begin between 8 and 21 o'clock", () => {
  expect([7, 8, 20, 21].map(isCallTime)).toEqual([false, true, true, false]);
});

// The name has letters of two bytes and makes the encoded part contain "_", which plain base64
// writes as "/". The part also comes without padding. A reader for plain base64 or ASCII could
// stumble over each of these.
test("a token tells when it ends", () => {
  const part = (content: object) => Buffer.from(JSON.stringify(content)).toString("base64url");
  expect(tokenExpiry(`a.${part({ exp: 1_700_000_000, name: "Zoë ÿ?>" })}.b`)).toBe(1_700_000_000);
  expect(["", "a.b.c", `a.${part({})}.b`].map(tokenExpiry)).toEqual([0, 0, 0]);
});
