import { afterEach, describe, expect, test } from "vitest";
import { getUserDetails, refreshProject } from "../../core/project";
import { breakAfterPost, startApp } from "../../testing";
import { draftOf, faultOf, newDraft } from "./draft";
import { readAnswer } from "./link";
import { cancelScheduleCall, declineScheduleCall, getScheduleCall, proposeOnce } from "./requests";
import { standingAppointment } from "./standing";
import { at, sentTime } from "./times";

test.each([
  ["42?call=7&state=accept", { answer: "accept", appointmentId: "7" }],
  ["42?call=3D7&state=3Ddecline", { answer: "decline", appointmentId: "7" }],
  ["42", undefined],
  ["abc", undefined],
])("%s", (link, answer) => {
  expect(readAnswer(link)).toEqual(answer);
});

describe("a new proposal", () => {
  test.each([
    [new Date(2026, 4, 14, 10, 7), 14, "10:15"],
    [new Date(2026, 4, 14, 10, 15), 14, "10:30"],
    [new Date(2026, 4, 14, 23, 50), 15, "00:00"],
  ])("opened at %s begins with the next quarter", (now, day, time) => {
    const draft = newDraft(now);
    expect([draft.day.getDate(), draft.time]).toEqual([day, time]);
  });

  const opened = new Date(2026, 4, 30, 10, 0, 40);
  const complete = { ...newDraft(opened), title: "My CV" };
  test.each([
    ["a title of blanks", { title: "  " }, "ERROR_TITLE_MESSAGE"],
    ["an earlier time", { time: "09:45" }, "ERROR_MESSAGE"],
    ["the minute in which it was opened", { time: "10:00" }, undefined],
    ["an earlier time of a later day", { day: new Date(2026, 5, 1), time: "09:00" }, undefined],
  ])("with %s", (_, changes, fault) => {
    expect(faultOf({ ...complete, ...changes }, opened)).toBe(fault);
  });
});

describe("an appointment's start", () => {
  const usual = process.env.TZ;
  afterEach(() => {
    if (usual === undefined) delete process.env.TZ;
    else process.env.TZ = usual;
  });

  // The abbreviation depends on the chosen day: summer time may differ from today.
  test.each([
    ["Europe/London", 6, "05/07/2026 16:30 BST"],
    ["Europe/London", 11, "05/12/2026 16:30 GMT"],
    ["Europe/Paris", 6, "05/07/2026 16:30 CEST"],
    ["America/New_York", 0, "05/01/2026 16:30 EST"],
    ["America/Sao_Paulo", 0, "05/01/2026 16:30 -03"],
    ["Asia/Kathmandu", 0, "05/01/2026 16:30 +0545"],
  ])("in %s", (zone, month, sent) => {
    process.env.TZ = zone;
    expect(sentTime(at(new Date(2026, month, 5), "16:30"))).toBe(sent);
  });

  test("comes back in the phone's own time", () => {
    process.env.TZ = "Europe/London";
    const scheduled_at = { started_at: "2025-05-14 15:30:00 UTC", duration: 1200 };
    const draft = draftOf({ id: "1", attributes: { title: "My CV", scheduled_at } });
    expect([draft.day.getDate(), draft.time, draft.duration]).toEqual([14, "16:30", 1200]);
  });
});

test("an appointment that is off, over or somebody else's counts as none", () => {
  const now = Date.parse("2025-05-14T15:45:00Z");
  const first = {
    channel_id: 4,
    state: "accepted" as const,
    scheduled_at: { started_at: "2025-05-14 15:30:00 UTC", duration: 1800 },
  };
  const stands = (changes: object, channel = 4) =>
    standingAppointment({ data: [{ id: "1", attributes: { ...first, ...changes } }] }, channel, now) !==
    undefined;
  expect([stands({}), stands({ state: "pending" })]).toEqual([true, true]);
  expect([
    stands({ state: "canceled" }),
    stands({ state: "declined" }),
    stands({ scheduled_at: { started_at: "2025-05-14 15:00:00 UTC", duration: 1800 } }),
    stands({}, 5),
    standingAppointment({ data: [] }, 4, now) !== undefined,
  ]).toEqual([false, false, false, false, false]);
});

test("after a lost answer a proposal is made once, and the other's is never taken for it", async () => {
  const { dispatch, service } = await startApp({ signedInAs: "mia" });
  await dispatch(refreshProject());
  await dispatch(getUserDetails());
  const { id: channel_id, project_id } = service.as("mia").channel("Mia and Max");
  const wish = { title: "My CV", description: "", start: at(new Date(2030, 4, 14), "16:30"), duration: 900 };
  const propose = () => dispatch(proposeOnce({ channel_id, project_id, ...wish }));
  const proposed = () => service.records.scheduleCalls.where({ title: wish.title });

  breakAfterPost(service, "schedule_calls");
  await expect(propose()).rejects.toBeTruthy();
  service.disturb();
  for (const call of proposed()) call.created_by_id = service.as("max").user.id;
  await propose();
  expect(proposed()).toHaveLength(2);
  service.next("POST", "schedule_calls", { status: 504, malformed: true, takesEffect: true });
  await propose();
  expect(proposed()).toHaveLength(3);
});

test("an appointment goes back to the server as it came, but for the answer", async () => {
  const { dispatch, service } = await startApp({ signedInAs: "mia" });
  const { id: channelId, project_id: projectId } = service.as("mia").channel("Mia and Max");
  const { data = [] } = await dispatch(getScheduleCall({ channelId, projectId }));
  const [appointment = {}] = data ?? [];
  const { state, decline_reason, ...unchanged } = appointment.attributes ?? {};
  await dispatch(declineScheduleCall({ appointment, reason: " Ill " }));
  expect(service.records.scheduleCalls.all[0]).toMatchObject({
    ...unchanged,
    state: "declined",
    decline_reason: " Ill ",
  });
  await dispatch(cancelScheduleCall(appointment));
  expect(service.records.scheduleCalls.all[0]).toMatchObject({ ...unchanged, state: "canceled" });
});
