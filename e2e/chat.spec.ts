import type { Service } from "../service/index.ts";
import type { App } from "./support/app.ts";
import { openRoute, stepBack } from "./support/everyRoute.ts";
import { expect, test } from "./support/test.ts";

async function openChat(app: App, name: RegExp) {
  await app.press("menu");
  await app.press(name);
  await expect(app.page.getByRole("textbox")).toBeInViewport();
}

const box = ({ page }: App) => page.getByRole("textbox");
const said = ({ page }: App, text: string) => page.getByText(text, { exact: true });

async function say(app: App, text: string) {
  await box(app).fill(text);
  await app.press("Send message");
}

/** Expects exactly one copy of each text, in this order. */
async function expectTalk(app: App, ...texts: string[]) {
  for (const text of texts) await expect(said(app, text)).toHaveCount(1);
  const tops = await Promise.all(
    texts.map(async (text) => (await said(app, text).boundingBox())?.y ?? Number.NaN),
  );
  expect(tops).toEqual([...tops].sort((one, other) => one - other));
}

const picture = {
  name: "sunset.png",
  mimeType: "image/png",
  buffer: Buffer.from(
    "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==",
    "base64",
  ),
};

async function attach(app: App, file: { name: string; mimeType: string; buffer: Buffer } = picture) {
  await app.press("Attach file");
  const choosing = app.page.waitForEvent("filechooser");
  await app.press("Files");
  await (await choosing).setFiles(file);
}

test("two people talk, also through a lost connection, and every message arrives once", async ({
  app: mia,
  secondWindow,
}) => {
  await mia.signIn("mia");
  await openChat(mia, /^Max/);
  const max = await secondWindow("max");
  await openChat(max, /^Mia/);

  await say(mia, "Did you see the sunset?");
  await expect(said(max, "Did you see the sunset?")).toBeInViewport();
  await say(max, "No! Show me");
  await expect(said(mia, "No! Show me")).toBeInViewport();

  const pictures = max.page.getByRole("button", { name: "Open picture" });
  const before = await pictures.count();
  await attach(mia);
  await expect(mia.page.getByText("sunset.png")).toBeVisible();
  await mia.press("Send message");
  await expect(mia.page.getByText("sunset.png")).toBeHidden();
  await expect(pictures).toHaveCount(before + 1);

  await mia.goOffline();
  await say(mia, "In a tunnel");
  await expect(mia.page.getByText(mia.texts.PROJECT_LIST_SCREEN.TOAST_MESSAGE)).toBeVisible();
  await say(mia, "Still in a tunnel");
  await expect(mia.page.getByRole("img", { name: "offline message" })).toHaveCount(2);
  await say(max, "Beautiful!");
  await mia.goOnline();

  const talk = ["No! Show me", "Beautiful!", "In a tunnel", "Still in a tunnel"];
  await expectTalk(max, ...talk);
  await expectTalk(mia, ...talk);
  await say(max, "There you are again");
  await expect(said(mia, "There you are again")).toBeInViewport();
});

test("a text that doesn't get through says so, and its author decides about a refused one", async ({
  app,
  service,
}) => {
  await app.signIn("mia");
  await openChat(app, /^Everybody/);
  const { channel_id, user_id } = service.as("mia").write("Everybody", "Hello");
  await expect(said(app, "Hello")).toBeInViewport();

  service.refuseConnections();
  service.dropConnections("mia");
  service.next("POST", "offline_messages", { status: 503 });
  await say(app, "Anybody there?");
  await expect(app.page.getByRole("img", { name: "offline message" })).toBeVisible();

  const { channelUsers } = service.records;
  channelUsers.remove(channelUsers.first({ channel_id, user_id })?.id);
  service.refuseConnections(false);
  const { NOT_SENT, REMOVE } = app.texts.UNSENT_MESSAGES;
  await expect(app.page.getByText(NOT_SENT)).toBeVisible({ timeout: 15_000 });
  await app.press(REMOVE);
  await expect(said(app, "Anybody there?")).toBeHidden();
});

test("what is being checked stays hidden until it is approved", async ({
  app: mia,
  secondWindow,
  service,
}) => {
  await mia.signIn("mia");
  await openChat(mia, /^Max/);
  const max = await secondWindow("max");
  await openChat(max, /^Mia/);

  const { id } = service.as("Mia").write("Mia and Max", "My number is 07700900123");
  await expect(said(max, "My number is 07700900123")).toBeVisible();
  service.flag(id);
  await expect(said(max, "My number is 07700900123")).toBeHidden();
  await expect(mia.page.getByText(/^Pending approval/).last()).toBeInViewport();
  await expect(said(mia, "My number is 07700900123")).toBeVisible();
  service.approve(id);
  await expect(said(max, "My number is 07700900123")).toBeVisible();
});

test("a message is reported with a reason, and the report is never lost in silence", async ({
  app: mia,
  service,
}) => {
  await mia.signIn("mia");
  await openChat(mia, /^Max/);
  const { page, texts } = mia;
  const { id } = service.as("Max").write("Mia and Max", "What is your address?");
  const row = said(mia, "What is your address?");
  await expect(row).toBeInViewport();
  // Also works with the keyboard.
  const flag = page.getByRole("button", { name: "Report flag icon" });
  await page.locator("[tabindex='0']").filter({ has: row }).last().press("Enter");
  await expect(flag).toBeVisible();
  await page.keyboard.press("Enter");
  await expect(flag).toHaveCount(0);
  await row.click({ delay: 700 });
  await flag.click();

  const reason = page.getByRole("textbox", { name: texts.PLACEHOLDERS.REPORT_MESSAGE_SCREEN_PLACEHOLDER });
  await reason.fill("  ");
  await mia.press("Report Message");
  await expect(page.getByRole("dialog")).toContainText(texts.VALIDATION_MESSAGES.INVALID_REPORT_MESSAGE);
  await mia.press("Dismiss");
  await expect(reason).toHaveAttribute("aria-invalid", "true");
  await reason.fill("  He should not ask that  ");
  await mia.goOffline();
  await mia.press("Report Message");
  await expect(page.getByText(texts.APP_NOTICES.REPORT_NOT_SENT)).toBeVisible();
  await mia.press("Dismiss");
  expect(service.records.messages.get(id).state).toBe("pending");

  await mia.goOnline();
  await expect(async () => {
    await mia.press("Report Message");
    await expect(reason).toBeHidden({ timeout: 1000 });
  }).toPass();
  expect(service.records.messages.get(id)).toMatchObject({
    state: "flagged",
    reported_user_id: service.as("Mia").user.id,
  });
  await expect(page.getByRole("button", { name: "menu" })).toBeInViewport();
});

test("messages to somebody elsewhere in the app are counted until the chat is opened", async ({
  app: max,
  service,
}) => {
  await max.signIn("max");
  await max.press("menu");
  const mia = max.page.getByRole("button", { name: /^Mia/ });
  await expect(mia).toBeInViewport();
  await expect(mia).not.toHaveAccessibleName(/unread/);
  service.as("Mia").write("Mia and Max", "Are you there?");
  await expect(mia).toHaveAccessibleName(/unread/);
  await mia.click();
  await expect(said(max, "Are you there?")).toBeInViewport();
  await max.press("menu");
  await expect(mia).not.toHaveAccessibleName(/unread/);
});

test("a text stays with its conversation, and a file that wasn't uploaded is never left behind", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  await app.signIn("mia");
  await openChat(app, /^Max/);
  await box(app).fill("For Max only");
  await openChat(app, /^Quiet/);
  await expect(box(app)).toHaveValue("");

  service.next("POST", "files/tavora-assets/upload", { status: 500 });
  await attach(app);
  await expect(page.getByText(texts.APP_NOTICES.UPLOAD_FAILED).first()).toBeVisible();
  await box(app).fill("Look at this");
  await expect(page.getByRole("button", { name: "Send message" })).toBeDisabled();
  await app.press("Retry");
  // The notification leads back to the file, too, whether the chat is on the screen or beneath home.
  const { channel_id } = service.as("Max").write("Quiet Corner", "Show me");
  const { project_id } = service.records.channels.get(channel_id);
  for (const isAtHome of [false, true]) {
    // As Android's back button does.
    if (isAtHome) await openRoute(page, "LandingPage");
    await expect(said(app, "Show me")).toBeVisible({ visible: !isAtHome });
    await app.tapNotification({ channel_id, project_id, project_name: "Lighthouse" });
    await expect(said(app, "Show me")).toBeInViewport();
  }
  await app.press("Send message");
  await expect(said(app, "Look at this")).toBeVisible();
  await expect(page.getByRole("button", { name: "Open picture" })).toHaveCount(1);

  await app.reload();
  await openChat(app, /^Max/);
  await expect(box(app)).toHaveValue("For Max only");
});

test("a new badge is celebrated once, and leads on to the next one", async ({ app, service }) => {
  const { page, texts } = app;
  await app.signIn("mia");
  await openChat(app, /^Max/);
  await expect(page.getByText("Next badge: High five!")).toBeVisible();
  service.awardBadge("Mia", "Lighthouse", 5);
  const party = page.getByRole("dialog", { name: texts.MESSAGE_SCREEN.CONGRATULATIONS });
  await expect(party).toBeVisible();
  await app.press("Got It!");
  await expect(party).toBeHidden();
  const next = page.getByText("Next badge: Clip and send");
  await next.hover();
  await page.mouse.down();
  await page.mouse.move(60, 500, { steps: 20 });
  await page.mouse.up();
  await expect.poll(async () => (await next.boundingBox())?.y).toBeGreaterThan(400);
  service.as("Max").write("Mia and Max", "Well done!");
  await expect(said(app, "Well done!")).toBeVisible();
  await expect(party).toBeHidden();
});

test("somebody who was removed from a channel is told so", async ({ app, service }) => {
  const { page, texts } = app;
  await app.signIn("mia");
  await app.press("menu");
  await expect(page.getByRole("button", { name: /^Quiet/ })).toBeInViewport();
  const { channelUsers } = service.records;
  const { id } = service.as("Mia").channel("Quiet Corner");
  channelUsers.remove(channelUsers.first({ channel_id: id, user_id: service.as("Mia").user.id })?.id);
  await app.press(/^Quiet/);
  await expect(page.getByText(texts.MESSAGE_SCREEN.CHANNEL_NOT_FOUND)).toBeVisible();
  await app.press(texts.MESSAGE_SCREEN.CONTINUE);
  await app.press("menu");
  await expect(page.getByRole("button", { name: /^Everybody/ })).toBeInViewport();
  await expect(page.getByRole("button", { name: /^Quiet/ })).toBeHidden();
});

test("who may no longer take part is told why a call can't be joined", async ({ app, service }) => {
  const { page, texts } = app;
  for (const { id } of service.records.projectUsers.where({ user_id: service.as("Mia").user.id }))
    service.records.projectUsers.change(id, { is_archived: true });
  await app.signIn("mia");
  await app.press("menu");
  await app.press("Max Moor");
  await page.getByRole("button", { name: "Join call with Max" }).last().click();
  await expect(page.getByRole("dialog")).toContainText(texts.MESSAGE_SCREEN.ARCHIVED_USER);
});

test("notifications are read page by page and dismissed one by one", async ({ app, service }) => {
  const { page, texts } = app;
  await app.signIn("mia");
  await app.press(/^notification icon/);
  await expect(page.getByText(texts.NOTIFICATION_SCREEN.YOUR_MESSAGE_DECLINED).first()).toBeInViewport();
  service.notify("Mia", "Lighthouse", "sender_new_message", "Carol has written to you");
  await app.press("Go Back");
  await app.press(/^notification icon/);
  const newest = page.getByText("Carol has written to you");
  await expect(newest).toBeInViewport();
  await app.press("Close, Carol has written to you");
  await expect(newest).toBeHidden();
});

test("a conversation opened in a tunnel shows its history, and goes on when there is light again", async ({
  app,
  service,
}) => {
  const { page } = app;
  service.as("Max").write("Mia and Max", "See you after the tunnel");
  await app.signIn("mia");
  await openChat(app, /^Max/);
  await expect(said(app, "See you after the tunnel")).toBeInViewport();
  await openChat(app, /^Everybody/);
  await app.goOffline();
  await openChat(app, /^Max/);
  await expect(said(app, "See you after the tunnel")).toBeInViewport();
  await expect(page.getByRole("dialog")).toBeHidden();
  service.as("Max").write("Mia and Max", "Here I am");
  await app.goOnline();
  await expect(said(app, "Here I am")).toBeInViewport();
});

test("the chat can be used by keyboard and with a screen reader", async ({ app, service }) => {
  const { page } = app;
  await app.signIn("mia");
  await openChat(app, /^Everybody/);
  await app.expectAccessible();

  await box(app).focus();
  await page.keyboard.type("Written by keyboard");
  for (const control of ["Orvell Knowledge", "Attach file", "Send message"]) {
    await page.keyboard.press("Tab");
    await expect(page.getByRole("button", { name: control })).toBeFocused();
  }
  await page.keyboard.press("Enter");
  await expect(said(app, "Written by keyboard")).toBeInViewport();
  await expect(box(app)).toBeFocused();
  service.as("Max").write("Everybody", "Well typed");
  await expect(page.locator("[aria-live=polite]", { hasText: "Max Moor: Well typed" })).toHaveCount(1);
});

/** Empties the group conversation. */
function clearEverybody({ records, as }: Service) {
  const { id } = as("Mia").channel("Everybody");
  for (const message of records.messages.where({ channel_id: id })) records.messages.remove(message.id);
}

test("the first message of a conversation is read out, too", async ({ app, service }) => {
  const { page, texts } = app;
  clearEverybody(service);
  await app.signIn("mia");
  await openChat(app, /^Everybody/);
  await expect(page.getByText(texts.GROUP_CHANNEL_TITLE)).toBeVisible();
  service.as("Max").write("Everybody", "Who is there?");
  await expect(page.locator("[aria-live=polite]", { hasText: "Max Moor: Who is there?" })).toHaveCount(1);
});

const line = ({ page }: App, number: number) => page.getByText(new RegExp(`^Line ${number}\\b`));

async function openLongTalk(app: App, lines: number) {
  clearEverybody(app.service);
  const max = app.service.as("Max");
  for (let number = 1; number <= lines; number++)
    max.write("Everybody", `Line ${number}${" and so on".repeat(40)}`);
  await app.signIn("mia");
  await openChat(app, /^Everybody/);
  await expect(line(app, lines)).toBeInViewport();
}
async function scrollUpTo(app: App, number: number) {
  await app.page.mouse.move(150, 400);
  await expect(async () => {
    await app.page.mouse.wheel(0, -1500);
    await expect(line(app, number)).toBeInViewport({ timeout: 200 });
  }).toPass();
}

test("a tapped notification leads to its message, also from older ones and from the list of members", async ({
  app,
  service,
}) => {
  await openLongTalk(app, 29);
  const { id: channel_id, project_id } = service.as("Mia").channel("Everybody");
  const leadTo = async (text: string) => {
    service.as("Max").write("Everybody", text);
    await app.tapNotification({ channel_id, project_id, project_name: "Lighthouse" });
    await expect(said(app, text)).toBeInViewport();
  };
  await scrollUpTo(app, 1);
  await leadTo("Look here");
  await app.press("Group information");
  await expect(app.page.getByRole("dialog")).toBeVisible();
  await leadTo("And here");
  await expect(app.page.getByRole("dialog")).toHaveCount(0);
});

test.describe("history that is missing for want of a connection", () => {
  test("comes by itself once the phone is online", async ({ app }) => {
    await openLongTalk(app, 30);
    await app.goOffline();
    await scrollUpTo(app, 16);
    // Above the oldest message: the very end of the list.
    await app.page.mouse.wheel(0, -1500);
    await expect(app.page.getByText("Today", { exact: true })).toBeInViewport();
    await app.page.waitForTimeout(300);
    await app.goOnline();
    // Nobody scrolls: at the end of the list that isn't possible.
    await expect(line(app, 15)).toBeAttached({ timeout: 15_000 });
  });

  test("isn't called missing any more when reconnecting has loaded it", async ({ app, service }) => {
    await openLongTalk(app, 29);
    service.as("Max").write("Everybody", "One more");
    await expect(said(app, "One more")).toBeInViewport();
    service.loseEvents("get_messages");
    await scrollUpTo(app, 15);
    service.dropConnections("mia");
    const notice = app.page.getByText(app.texts.APP_NOTICES.OLDER_MESSAGES_NOT_LOADED);
    await expect(notice).toBeAttached();
    service.loseEvents();
    service.dropConnections("mia");
    await scrollUpTo(app, 1);
    await expect(notice).toHaveCount(0);
  });
});

test("a first message leads to the slides once, and back to the chat ever after", async ({ app }) => {
  const { page } = app;
  await app.signIn("zoe");
  // Closes the dialog of her weekly badge.
  await page.getByRole("dialog").getByRole("button").click();
  await openChat(app, /^Jon/);
  await say(app, "Hello Jon!");
  await expect(box(app)).toBeHidden();
  // Going back must not open the conversation that was closed.
  await stepBack(page);
  await expect(
    page.getByRole("button", { name: app.texts.DASHBOARD_SCREEN.CHAT_WITH_MY_MENTOR }),
  ).toBeInViewport();
  await openChat(app, /^Jon/);
  await expect(said(app, "Hello Jon!")).toBeInViewport();
  await page.waitForTimeout(500);
  await expect(box(app)).toBeInViewport();
});

test("an open chat follows a change of language whole", async ({ app, service }) => {
  const { page } = app;
  for (const partner of service.records.partners.all) partner.multilingual_enabled = true;
  await app.signIn("mia");
  await openChat(app, /^Max/);
  await expect(page.getByText("Mentor last active:")).toBeVisible();
  await app.press("menu");
  await app.press("Cymraeg");
  await expect(page.getByText(/^Mentor ar-lein ddiwethaf: .* am \d\d:\d\d$/)).toBeInViewport();
  await expect(page.getByText(/^Bathodyn nesaf:/)).toBeInViewport();
  await expect(page.getByText("Neges at Max Moor")).toBeInViewport();
});

test("while somebody writes, only the conversation stays above the keyboard", async ({ app }) => {
  const { page } = app;
  await page.setViewportSize({ width: 320, height: 315 });
  await app.signIn("mia");
  await openChat(app, /^Max/);
  const extras = [page.getByText(/^Mentor last active/), page.getByText(/^Next badge/)];
  for (const extra of extras) await expect(extra).toBeVisible();
  await box(app).fill("Shall we meet on Thursday, or would another day suit you better?");
  for (const extra of extras) await expect(extra).toBeHidden();
  const { width = 0 } = (await box(app).boundingBox()) ?? {};
  expect(width).toBeGreaterThan(230);
  await box(app).blur();
  for (const extra of extras) await expect(extra).toBeVisible();
});
