import {
  allBadges,
  answered,
  as,
  press,
  refused,
  type Screen,
  type Step,
  signOut,
  withKeyboard,
  write,
} from "./steps.ts";

/** Gives the newest message the project team's text, which otherwise is further up in the conversation. */
const teamSpeaksLast: Step = async ({ service }) => {
  const { messages } = service.records;
  const words = messages.all.find(({ body }) => body?.startsWith("You are half-way"));
  const newest = messages.where({ channel_id: words?.channel_id }).at(-1);
  if (newest) newest.body = words?.body ?? null;
};

/** A text that needs more than one line of the message field. */
const writeMore: Step = ({ page }) =>
  page
    .getByRole("textbox")
    .fill("I've asked my teacher about the open day. She thinks that we could go there together on Friday.");

/** A group conversation. Waits for its details, which load after the messages. */
const inGroup: Step = async (app) => {
  await press("menu", "Everybody")(app);
  await app.page.waitForTimeout(2_000);
};

/** The coordinator removes the user from the open conversation. */
const beRemoved: Step = async ({ service }) => {
  const { channelUsers } = service.records;
  const mia = service.as("mia");
  const membership = { user_id: mia.user.id, channel_id: mia.channel("Everybody").id };
  channelUsers.remove(channelUsers.first(membership)?.id);
  service.dropConnections("mia");
};

const holdMessage: Step = ({ page }) => page.getByText("Me too!", { exact: true }).click({ delay: 700 });

/** Scrolls in steps, since rows and pages load only near the end. */
const scrollToEnd: Step = async ({ page }) => {
  await page
    .getByRole("button", { name: /^(Close|Cau)/ })
    .first()
    .hover();
  for (let turns = 0; turns < 5; turns++) {
    await page.mouse.wheel(0, 5_000);
    await page.waitForTimeout(200);
  }
};

/** A badge is celebrated only if it is earned while the conversation is open. */
const earnBadge: Step = async ({ page, service }) => {
  await page.getByText(/^(Next badge|Bathodyn nesaf)/).waitFor();
  service.awardBadge("Mia", "Lighthouse", 5);
};

export const messaging: Record<string, Screen> = {
  chat: as("mia", press("menu", "Max Moor")),
  "group-chat": as("mia", press("menu", "Everybody")),
  "support-chat": as("mia", press("menu", "Support team")),
  "chat-beginning": as("sam", press("menu", "Max Moor")),
  "chat-archived": as("max", press("menu", "Finn Dale")),
  "chat-team": as("mia", teamSpeaksLast, press("menu", "Max Moor")),
  "chat-typing": as("mia", press("menu", "Max Moor"), withKeyboard, write),
  "chat-typing-more": as("mia", press("menu", "Max Moor"), withKeyboard, writeMore),
  "chat-offline": as("mia", inGroup, (app) => app.goOffline(), write, press("Send message"), write),
  "chat-unsent": as("mia", inGroup, (app) => app.goOffline(), write, press("Send message"), signOut),
  "chat-refused": as("mia", inGroup, beRemoved, write, press("Send message"), ({ page }) =>
    page.waitForTimeout(3_000),
  ),
  "chat-members": as("mia", press("menu", "Everybody", "Group information")),
  "chat-badge": as("mia", press("menu", "Max Moor"), earnBadge),
  "chat-badge-details": as(
    "mia",
    press("menu", "Max Moor"),
    earnBadge,
    press("Got It!", /That deserves a high five|haeddu pawen lawen/),
  ),
  "chat-mission": as("mia", press("menu", "Max Moor"), allBadges),
  "chat-report": as("mia", inGroup, holdMessage),
  "chat-report-reason": as("mia", inGroup, holdMessage, press("Report flag icon")),
  "chat-report-refused": as(
    "mia",
    inGroup,
    holdMessage,
    press("Report flag icon", "Report Message", "Dismiss"),
  ),
  notifications: as("mia", press("notification icon")),
  "notifications-unfinished": as(
    "mia",
    refused(/user_notifications.*number\]=2/),
    press("notification icon"),
    scrollToEnd,
  ),
  "notifications-failed": as("mia", refused(/user_notifications/), press("notification icon")),
  "notifications-offline": as(
    "mia",
    press("notification icon", "Go Back"),
    (app) => app.goOffline(),
    press("notification icon"),
  ),
  "notifications-none": as(
    "mia",
    answered(/user_notifications/, { data: [], meta: { record_count: 0 } }),
    press("notification icon"),
  ),
};
