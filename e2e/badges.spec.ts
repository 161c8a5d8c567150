import { readFile } from "node:fs/promises";
import dayjs from "dayjs";
import { WelshDate } from "../src/core/formatting/WelshDate";
import type { App, Language } from "./support/app.ts";
import { expect, test } from "./support/test.ts";

async function openChat(app: App, partner: string) {
  await app.press("menu");
  await app.press(partner);
}

async function openBadges(app: App) {
  await app.press("menu");
  await app.press("My badges");
}

const certificate = /^mentoring_journey_completed\(\d+\)\.pdf$/;

for (const language of ["en", "cy"] satisfies Language[]) {
  test.describe(language, () => {
    test.use({ language });

    test("a badge earned by writing is celebrated, told to the mentor and found among the mentee's badges", async ({
      app: sam,
      secondWindow,
    }) => {
      const { ACHIEVEMENT_SCREEN, BADGES, MESSAGE_SCREEN } = sam.texts;
      const { EARN_MODAL } = ACHIEVEMENT_SCREEN;
      const english = dayjs().format("D MMMM, YYYY");
      const today = language === "en" ? english : WelshDate(english);
      await sam.signIn("sam");
      const max = await secondWindow("max");
      await openChat(max, "Sam Reed");
      await openChat(sam, "Max Moor");
      await sam.page.getByRole("textbox").fill("Hello!");
      await sam.press("Send message");

      const party = sam.page.getByRole("dialog", { name: MESSAGE_SCREEN.CONGRATULATIONS });
      await expect(party).toBeVisible();
      await sam.expectAccessible();
      await sam.press("Got It!");
      await expect(party).toBeHidden();
      await expect(max.page.getByText(`${BADGES.AWARDED} Sam Reed ${BADGES.ON} ${today}`)).toBeVisible();

      const details = sam.page.getByRole("dialog", { name: EARN_MODAL.LIFT_OFF_BADGE });
      await sam.page.getByText(sam.texts.MY_BADGES_SCREEN.BADGE_1_DESC).click();
      await expect(details.getByText(today)).toBeVisible();
      await details.getByRole("button").click();

      await openBadges(sam);
      await expect(sam.page.getByText(EARN_MODAL.PICTURE_PERFECT_BADGE).first()).toBeVisible();
      await sam.page.getByRole("button", { name: EARN_MODAL.LIFT_OFF_BADGE }).click();
      await expect(details.getByText(today)).toBeVisible();
      await expect(sam.page.getByRole("progressbar")).toHaveAccessibleName(/1.*10/);
      await sam.expectAccessible();
    });

    test("who has accomplished the programme is congratulated once, and keeps the certificate", async ({
      app,
      service,
    }) => {
      const { page, texts } = app;
      const { MISSION_ACCOMPLISHED, DOWNLOAD_CERTIFICATE } = texts.MESSAGE_SCREEN;
      await app.signIn("mia");
      await openChat(app, "Max Moor");
      await expect(page.getByRole("textbox")).toBeVisible();
      service.awardBadge("Mia", "Lighthouse", 10);
      const party = page.getByRole("dialog", { name: MISSION_ACCOMPLISHED });
      await expect(party).toBeVisible();
      await app.expectAccessible();

      const saving = page.waitForEvent("download");
      await party.getByRole("button", { name: DOWNLOAD_CERTIFICATE.trim() }).click();
      const file = await saving;
      expect(file.suggestedFilename()).toMatch(certificate);
      expect(await readFile(await file.path(), "latin1")).toMatch(/^%PDF-/);
      await expect(page.getByText(texts.ACHIEVEMENT_SCREEN.DOWNLOAD_TOAST_TEXT)).toBeVisible();

      // Simulates a server that hasn't marked the award as seen.
      for (const award of service.records.projectUserBadges.all) award.updated_at = award.created_at;
      const before = missionsAsked(service.requests);
      await app.reload();
      await openChat(app, "Max Moor");
      await expect.poll(() => missionsAsked(service.requests)).toBeGreaterThan(before);
      await expect(party).toBeHidden();

      await openBadges(app);
      service.next("POST", "gamification_certificates", { status: 500, body: {}, delay: 1_500 });
      await app.press("Download Certificate");
      await expect(page.getByLabel(texts.APP_NOTICES.LOADING).filter({ visible: true })).toBeVisible();
      await expect(page.getByText(texts.APP_NOTICES.SOMETHING_WENT_WRONG)).toBeVisible();
      const again = page.waitForEvent("download");
      service.next("POST", "gamification_certificates", { delay: 1_500 });
      const asked = () =>
        service.requests.filter(({ path }) => path.startsWith("gamification_certificates")).length;
      const askedBefore = asked();
      await app.press("Download Certificate");
      await app.press("Download Certificate");
      expect((await again).suggestedFilename()).toMatch(certificate);
      expect(asked()).toBe(askedBefore + 1);
    });
  });
}

const missionsAsked = (requests: { query: Record<string, string> }[]) =>
  requests.filter(({ query }) => "filter[mission_accomplished]" in query).length;

test("what is earned together is celebrated one after the other, also when a notification leads away or an answer is lost", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  await app.signIn("mia");
  await openChat(app, "Max Moor");
  await expect(page.getByText(/^Next badge/)).toBeVisible();
  // The browser repeats such a request by itself. The service calls the award fresh only in the answer that got lost.
  let isLost = false;
  service.disturb(({ query }) => {
    if (isLost || !("filter[mission_accomplished]" in query)) return undefined;
    isLost = true;
    return { cut: true, takesEffect: true };
  });
  for (const badge of [5, 6, 7, 10]) service.awardBadge("Mia", "Lighthouse", badge);
  const { CONGRATULATIONS, MISSION_ACCOMPLISHED } = texts.MESSAGE_SCREEN;
  await expect(page.getByRole("dialog", { name: CONGRATULATIONS })).toBeVisible();
  const { id, project_id } = service.as("Mia").channel("Everybody");
  await app.tapNotification({ channel_id: String(id), project_id, project_name: "Lighthouse" });
  await expect(page.getByRole("heading", { name: "Everybody" })).toBeVisible();
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await openChat(app, "Max Moor");
  for (const name of [CONGRATULATIONS, CONGRATULATIONS, MISSION_ACCOMPLISHED]) {
    const party = page.getByRole("dialog", { name });
    await expect(party).toBeVisible();
    // The next one may have the same name: wait for this one to go.
    const shown = await party.elementHandle();
    await party.getByRole("button", { name: "Close" }).click();
    await shown?.waitForElementState("hidden");
  }
  await expect(page.getByRole("dialog")).toHaveCount(0);
});

test("an earned badge wobbles while it is held, alone, and opens nothing", async ({ app }) => {
  const { page } = app;
  await app.signIn("mia");
  await openBadges(app);
  const [held, other] = ["Ice breaker badge", "Picture perfect badge"].map((name) =>
    page.getByRole("img", { name }),
  );
  const isMoving = (badge = held) =>
    badge?.evaluate((picture) =>
      picture.parentElement?.getAnimations().some(({ playState }) => playState === "running"),
    );
  await held?.hover();
  await page.mouse.down();
  await expect.poll(() => isMoving()).toBe(true);
  expect(await isMoving(other)).toBe(false);
  await page.mouse.up();
  await expect.poll(() => isMoving()).toBe(false);
  await expect(page.getByRole("dialog")).toHaveCount(0);
});

test("badges that can't be loaded say so; those that are known stay", async ({ app, service }) => {
  const { page, texts } = app;
  const { BADGES_EARNED, AVAILABLE_BADGES } = texts.ACHIEVEMENT_SCREEN;
  const refuse = () => {
    for (let request = 0; request < 2; request++) service.next("GET", "badges", { status: 500, body: {} });
  };
  await app.signIn("mia");
  refuse();
  await openBadges(app);
  refuse();
  await app.press("Retry");
  await app.press("Retry");
  const headings = [BADGES_EARNED, AVAILABLE_BADGES].map((name) => page.getByRole("heading", { name }));
  for (const heading of headings) await expect(heading).toBeVisible();

  await app.press("menu");
  await app.press("Home");
  refuse();
  await openBadges(app);
  await expect(page.getByRole("button", { name: "Retry" })).toBeVisible();
  for (const heading of headings) await expect(heading).toBeVisible();
});
