import { expect, test, vi } from "vitest";
import { deviceStorage } from "../core/storage";
import { startApp } from "../testing";
import { appointmentLink, readAnswer } from "./appointmentLink";

test.each([
  ["42?call=7&state=accept", { answer: "accept", appointmentId: "7" }],
  ["42?call=3D7&state=3Ddecline", { answer: "decline", appointmentId: "7" }],
  ["42", undefined],
  ["abc", undefined],
])("%s", (link, answer) => {
  expect(readAnswer(link)).toEqual(answer);
});

test("an accepted appointment is accepted once; a refused answer can be given again", async () => {
  const said = vi.fn();
  vi.stubGlobal("alert", said);
  const { service, dispatch } = await startApp({ signedInAs: "mia" });
  const [appointment] = service.records.scheduleCalls.all;
  await deviceStorage.write("schedule_meet_id", `42?call=${appointment?.id}&state=accept`);
  const link = await appointmentLink.read();
  if (!link) throw new Error("The link was not understood");

  service.next("PUT", "schedule_calls", { status: 422, body: { errors: [{ title: "Too late" }] } });
  await dispatch(appointmentLink.accept(link));
  expect(await appointmentLink.read()).toEqual(link);
  await dispatch(appointmentLink.accept(link));
  expect(appointment?.state).toBe("accepted");
  expect(said.mock.calls).toEqual([["Meeting accepted successfully"]]);
  vi.unstubAllGlobals();
  expect(await appointmentLink.read()).toBeUndefined();
});
