// What only phones do, or do differently: storage, files, push, links, the back button and web views.
import { setTimeout as sleep } from "node:timers/promises";
import { openRoute, passages, routeNames } from "../../../e2e/support/everyRoute.ts";
import { allBadges, logIn } from "../../pictures/screens/steps.ts";
import { isWebView } from "../layout/view.ts";
import { builtFor } from "../protocol.ts";
import type { PhoneApp } from "../steps/PhoneApp.ts";
import { test } from "./test.ts";

const home = "Take me to my conversations";
/**
 * The message that was added last, or undefined while there is none.
 */
const newest = ({ service }: PhoneApp) => service.records.messages.all.at(-1);
const hasCalled = ({ phone }: PhoneApp, method: string) =>
  phone.until(() => phone.called.has(method), method);

/** A tapped notification about a message in the group. */
function tapped({ service, ios }: PhoneApp) {
  // Both platforms carry the same JSON text, but in different places: iOS in the alert's body,
  // Android in the data of the remote message. The ids come from the running service, so call this
  // only once it has its records.
  const { id, project_id } = service.as("Mia").channel("Everybody");
  const payload = JSON.stringify({ channel_id: String(id), project_id, project_name: "Lighthouse" });
  const content = ios
    ? { payload: { aps: { alert: { body: payload } } } }
    : { remoteMessage: { data: { payload } } };
  return {
    notification: {
      date: 1,
      request: { identifier: "1", content: {}, trigger: { type: "push", ...content } },
    },
  };
}

test("signing in, chatting, and starting again offline", async ({ app }) => {
  const { phone, service } = app;
  const write = async (text: string) => {
    await app.page.getByRole("textbox").fill(text);
    await app.press("Send message");
  };
  // Compares the whole body, so emoji and accented letters must reach the server unchanged.
  const arrives = (text: string) => phone.until(() => newest(app)?.body === text, `"${text}" on the server`);
  await app.open();
  await app.press(/^Log in$/);
  await app.take(logIn("mia"));
  await app.press("menu", "Max Moor");
  await write("Shwmae 👋 ŵ www.example.org");
  await arrives("Shwmae 👋 ŵ www.example.org");
  service.as("max").write("Mia and Max", "Hello back");
  await app.sees("Hello back");

  await phone.engine.ask("emit", "appStateDidChange", { app_state: "background" });
  // The message must be in the phone's storage before the connection goes: after the offline
  // reload, storage is the only place it can come from.
  await phone.until(() => [...phone.stored.values()].join().includes("Hello back"), "the saved message");
  await sleep(500);
  await app.goOffline();
  await app.reload();
  await app.press("menu", "Max Moor");
  await app.sees("Hello back");
  // Written without a connection, so the app has to keep the message and send it once it is online
  // again.
  await write("From the tunnel");
  await app.goOnline();
  await arrives("From the tunnel");
});

for (const [source, file] of [
  ["Take Photo", { name: "my picture.png", mimeType: "image/png" }],
  ["Files", { name: "my plan.pdf", mimeType: "application/pdf" }],
] as const) {
  test(`uploading ${file.name}`, async ({ app }) => {
    // Merged into the phone's file instead of replacing it, so properties that aren't named here
    // keep their values.
    Object.assign(app.phone.file, file);
    await app.signIn("mia");
    // Remembered because the chat may already hold messages: the wait below needs a different
    // newest message, and one with a file.
    const before = newest(app);
    await app.press("menu", "Max Moor", "Attach file", source, "Send message");
    await app.phone.until(() => newest(app) !== before && newest(app)?.files.length, "the attachment");
  });
}

test("a profile picture of many megabytes", async ({ app }) => {
  app.phone.file.size = 12_000_000;
  await app.signIn("mia");
  await app.press("menu", "My profile", "Change profile picture", "Photo Library");
  // The upload counts as done once the service has noted a pending picture for Mia.
  await app.phone.until(() => app.service.as("Mia").user.pending_avatar_id, "the picture");
});

test("saving the certificate", async ({ app }) => {
  await app.take(allBadges);
  await app.signIn("mia");
  await app.press("menu", "My badges", "Download Certificate");
  // The platforms end differently: iOS opens a preview of the file, while Android confirms the
  // download with a toast.
  if (app.ios) await hasCalled(app, "preview");
  else
    await app.phone.until(
      () => app.phone.toasts.includes(app.texts.ACHIEVEMENT_SCREEN.DOWNLOAD_TOAST_TEXT),
      "a toast",
    );
});

test("a notification, a link and the back button", async ({ app }) => {
  await app.signIn("mia");
  const { engine } = app.phone;
  // Asking for the push token shows that the app has got as far as setting up its notifications,
  // so the tap comes after that.
  await hasCalled(app, "getDevicePushTokenAsync");
  await engine.ask("tapNotification", tapped(app));
  await app.sees("Me too!");
  const { id } = app.service.as("Mia").channel("Mia and Max");
  // The link leads to a different chat from the notification's, so the text expected next can't be
  // left over from the step before.
  await engine.ask("emit", "url", { url: `http://${builtFor}/channels/${id}` });
  await app.sees("Mentor last active");
  // The rest is for Android alone, as iPhones have no hardware back button.
  if (app.ios) return;
  await app.press("menu", "My badges");
  await engine.ask("emit", "hardwareBackPress", {});
  await app.sees(home);
});

test("started by a notification, and mounted again", async ({ app }) => {
  // Here the notification is handed over with the sign-in, as the cause of the app's start,
  // instead of being tapped while it runs.
  await app.signIn("mia", tapped(app));
  await app.sees("Me too!");
  // Mounted again, the app must show home: the notification that started it must not open its
  // group a second time. The chat afterwards shows that new messages still arrive.
  await app.phone.engine.ask("mountAgain");
  await app.sees(home);
  await app.press("menu", "Max Moor");
  app.service.as("max").write("Mia and Max", "Still there?");
  await app.sees("Still there?");
});

test("a survey in a web view", async ({ app }) => {
  const { phone, service } = app;
  await app.signIn("ben");
  await app.press("Start");
  // The tag identifies this one web view, so the last wait can tell that it is gone even if
  // another view appears.
  const { tag } = await phone.until(() => phone.views.find(isWebView), "the survey");
  // The service has to know that the survey is completed before the page reports its end, in case
  // the app asks for the state at that moment.
  for (const member of service.records.projectUsers.where({ user_id: service.as("ben").user.id }))
    member.survey_state = "completed";
  await phone.engine.ask("fire", tag, "topLoadingFinish", {
    url: "https://example.org/thanks",
    canGoBack: true,
  });
  await phone.until(() => phone.views.every((view) => view.tag !== tag), "the survey's end");
});

for (const person of ["mia", "max"]) {
  test(`every route opens for ${person}`, async ({ app }) => {
    await app.signIn(person);
    // The menu button shows that signing in is over. Routes opened earlier could be overridden by
    // the app's own navigation.
    await app.page.getByRole("button", { name: "menu" }).waitFor();
    await app.take(async ({ page }) => {
      // The menu's screens first: once the recap was opened, home redirects to it.
      for (const name of (await routeNames(page)).reverse().flat())
        if (!passages.includes(name)) await openRoute(page, name);
    });
  });
}
