/*
 * Stages video calls and appointments between mia, whose screen is shown, and max, who joins
 * through the service or from a second page. Entries build on one another: call leaves mia
 * waiting, an answer step brings max in, and later steps turn, shrink or end the call.
 */
import type { Browser } from "@playwright/test";
import type { App } from "../../../e2e/support/app.ts";
import { as, open, openList, press, refused, type Screen, type Step, withKeyboard, write } from "./steps.ts";

/** Calls are allowed only at certain hours, so the clock is set to noon. */
const atNoon: Step = ({ page }) => page.clock.setFixedTime(new Date().setHours(12));

const call: Step = async (app) => {
  await press("menu", "Max Moor")(app);
  // The clock is changed before the call button is pressed. Only the hour is replaced, so a run at
  // 09:47 gets 12:47, and the time then stands still while timers go on.
  await atNoon(app);
  await press("Video call", "Ok, got it!")(app);
  await app.page.locator("video").first().waitFor();
};

/**
 * With every appointment cancelled, the modal opened afterwards offers the form instead of an
 * existing appointment.
 */
const noAppointment: Step = async ({ service }) => {
  for (const appointment of service.records.scheduleCalls.all) appointment.state = "canceled";
};

const toButton: Step = async ({ page }) => {
  await page.getByRole("radiogroup").first().waitFor();
  await page.getByRole("button").last().scrollIntoViewIfNeeded();
};

const sideways: Step = async ({ page }) => {
  // The size is null when the page has no fixed viewport; the fallback of 320 by 568 then turns
  // into 568 by 320.
  const { width, height } = page.viewportSize() ?? { width: 320, height: 568 };
  await page.setViewportSize({ width: height, height: width });
};

/** The other person joins without a camera. */
const answer: Step = async ({ service, page, texts }) => {
  // Max may join only once mia's side shows that it is waiting.
  await page.getByText(texts.CODE_OF_CONDUCT.WAITING_FOR_PARTICIPANT).waitFor();
  service.as("max").call("Mia and Max");
};

/** The other person joins from a second phone, with the camera on. */
const answerWithCamera: Step = async ({ page, service, language, constructor: Phone }) => {
  // A page made from the browser gets a context of its own, so max's session doesn't replace
  // mia's.
  const otherPage = await (page.context().browser() as Browser).newPage();
  // The class is taken from the running app, as App is imported only as a type. Sharing the
  // service lets both phones meet in the same call.
  const other = new (Phone as typeof App)(otherPage, service, language);
  await other.signIn("max");
  await press("menu", /^Mia/)(other);
  // The clock belongs to a context, so the second phone needs its own setting.
  await atNoon(other);
  await press("Video call", "Ok, got it!")(other);
  // Index 1 is the second video on mia's page, which appears once max is connected. The extra
  // second gives it time to show a picture.
  await page.locator("video").nth(1).waitFor();
  await page.waitForTimeout(1_000);
};

export const calls: Record<string, Screen> = {
  "chat-call": as("mia", press("menu", "Max Moor"), atNoon, press("Video call")),
  "call-waiting": as("mia", call),
  "call-answered": as("mia", call, answer),
  "call-sideways": as("mia", call, answerWithCamera, sideways),
  "call-waiting-sideways": as("mia", call, sideways),
  "call-seen": as("mia", call, answerWithCamera),
  "call-seen-small": as("mia", call, answerWithCamera, press("Minimize call to small window")),
  "call-without-camera": as("mia", call, answer, press("Turn camera off")),
  "call-small": as("mia", call, answer, press("Minimize call to small window")),
  "call-small-typing": as("mia", call, answer, press("Minimize call to small window"), withKeyboard, write),
  appointment: as("mia", open("AppointmentScheduleModal")),
  "appointment-cancelled": as("mia", open("AppointmentScheduleModal"), press("Delete")),
  "appointment-form": as("mia", noAppointment, open("AppointmentScheduleModal")),
  "appointment-form-end": as("mia", noAppointment, open("AppointmentScheduleModal"), toButton),
  "appointment-time": as("mia", noAppointment, open("AppointmentScheduleModal"), toButton, openList(0)),
  "appointment-failed": as("mia", refused(/schedule_calls/), open("AppointmentScheduleModal")),
  "appointment-declined": as("mia", async (app) => {
    const [appointment] = app.service.records.scheduleCalls.all;
    await app.open(`/channels/${appointment?.channel_id}?call=${appointment?.id}&state=decline`);
  }),
  "video-test": as("mia", open("ZoomTests")),
  "call-feedback": as("mia", call, answer, press("End call")),
};
