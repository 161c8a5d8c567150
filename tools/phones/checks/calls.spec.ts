// Calls through both libraries.
import { expect } from "@playwright/test";
import type { PhoneApp } from "../steps/PhoneApp.ts";
import { test } from "./test.ts";

/**
 * Signs in as Mia and opens her chat with Max. `zoom` is set on every project before she signs in
 * and decides which library the call goes through.
 */
async function openChat(app: PhoneApp, { zoom }: { zoom: boolean }) {
  for (const project of app.service.records.projects.all) project.zoom_video_call_enabled = zoom;
  await app.signIn("mia");
  await app.press("menu", "Max Moor");
  // Calls are allowed only at certain hours.
  await app.page.clock.setFixedTime(new Date().setHours(12));
}

/**
 * The second press confirms the notice that comes before a call.
 */
const beginCall = (app: PhoneApp) => app.press(/^Video call/i, "Ok, got it!");

/** A whole call, in which these controls are pressed. `keepsOwn`: one's own video stays when the controls are hidden. */
async function call(app: PhoneApp, { keepsOwn = false }, ...controls: string[]) {
  const { phone, texts } = app;
  await beginCall(app);
  await app.sees(texts.CODE_OF_CONDUCT.WAITING_FOR_PARTICIPANT);
  await phone.engine.ask("answerCall");
  // Two videos mean that both sides are shown. Waiting for the second keeps the tap below from
  // coming before the other person has joined.
  const videos = app.page.locator("video");
  await videos.nth(1).waitFor();
  // This tap hides the controls, and with them one's own video unless `keepsOwn` is set: two
  // videos remain with it, one without. The second tap brings the controls back, which the presses
  // below need.
  await videos.first().click();
  await phone.inspect();
  expect(await videos.count()).toBe(keepsOwn ? 2 : 1);
  await videos.first().click();
  for (const control of [
    "Turn microphone off",
    "Turn camera off",
    ...controls,
    "Minimize call",
    "full screen",
  ]) {
    await app.press(control);
    await phone.inspect();
  }
  // Sends the app to the background and back in the middle of the call. The call has to survive
  // it, as "End call" is pressed afterwards.
  for (const app_state of ["background", "active"])
    await phone.engine.ask("emit", "appStateDidChange", { app_state });
  await app.press("End call");
  await app.sees(texts.CODE_OF_CONDUCT.FEEDBACK_POINT1);
}

test("a call through Twilio", async ({ app }) => {
  await openChat(app, { zoom: false });
  await call(app, { keepsOwn: app.ios }, "Turn camera on", "Switch camera");
});

test("two calls through Zoom", async ({ app }) => {
  await openChat(app, { zoom: true });
  await call(app, {}, "More options", "Switch camera");
  await app.press(/^(Close|Skip|Cancel|Dismiss)/);
  // The second call starts in the same session, so it fails if the first left something behind.
  await call(app, {}, "More options", "Switch camera");
});

test("refused permissions are explained", async ({ app }) => {
  const { phone } = app;
  phone.permission = "denied";
  await openChat(app, { zoom: true });
  await beginCall(app);
  await phone.until(() => phone.systemDialog, "an explanation");
  // Clearing the first dialog means that the wait below can end only with a new one.
  phone.systemDialog = undefined;
  await app.press("Attach file", "Take Photo");
  await phone.until(() => phone.systemDialog?.options.length === 0, "a second explanation");
});
