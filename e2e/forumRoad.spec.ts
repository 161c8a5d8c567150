import type { App } from "./support/app.ts";
import { expect, test } from "./support/test.ts";

const desk = {
  name: "desk.png",
  mimeType: "image/png",
  buffer: Buffer.from(
    "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==",
    "base64",
  ),
};

async function openThreads(app: App) {
  await app.press("menu");
  await app.press("Communities");
  await app.press("Threads tab");
}
const shown = ({ page }: App, words: string | RegExp) => page.getByText(words).filter({ visible: true });

test.describe("in Welsh", () => {
  test.use({ language: "cy" });

  test("a thread is begun, answered with a picture that staff approve, liked, followed, archived and restored", async ({
    app: mia,
    secondWindow,
    service,
  }) => {
    test.setTimeout(90_000);
    const { COMMUNITIES_SCREEN, TOAST_MESSAGES, VALIDATION_MESSAGES, FORUM } = mia.texts;
    await mia.signIn("mia");
    await openThreads(mia);
    await expect(shown(mia, "How do you revise?")).toBeInViewport();
    await mia.page.mouse.move(100, 500);
    // Retries, as scrolling has no effect until the list has its layout.
    await expect(async () => {
      await mia.page.mouse.wheel(0, 1_000);
      await expect(shown(mia, "How do you revise?")).not.toBeInViewport({ timeout: 500 });
    }).toPass();
    await mia.press("Add Thread button");
    await mia.page.getByRole("button", { name: COMMUNITIES_SCREEN.ADD_THREAD, exact: true }).click();
    const [name, post] = [0, 1].map((place) => mia.page.getByRole("textbox").nth(place));
    await name?.fill("Mock exams");
    await post?.fill("How did yours go?");
    await mia.press("Submit");
    await expect(mia.page.getByRole("dialog")).toContainText(VALIDATION_MESSAGES.EMPTY_TOPIC_ERROR);
    await mia.press("Dismiss");
    await mia.page.getByRole("combobox").click();
    await mia.press("Exams");
    await mia.press("Submit");
    await expect(shown(mia, TOAST_MESSAGES.THREAD_ADDED_SUCCESSFULLY)).toBeVisible();
    await expect(shown(mia, "Mock exams")).toBeInViewport();

    await shown(mia, "Mock exams").click();
    await expect(shown(mia, "How did yours go?")).toBeInViewport();
    await mia.press("Add thread post button");
    await mia.page.getByRole("textbox").fill("I sat here all week");
    const choosing = mia.page.waitForEvent("filechooser");
    await mia.press("Upload Image");
    await mia.press("Photo Library");
    await (await choosing).setFiles(desk);
    await expect(shown(mia, desk.name)).toBeVisible();
    await mia.press("Submit");
    await expect(shown(mia, VALIDATION_MESSAGES.FlAGGED_MODERATION_THREAD_MESSAGE).first()).toBeInViewport();
    await expect(shown(mia, "I sat here all week")).toBeInViewport();

    const max = await secondWindow("max");
    await openThreads(max);
    await shown(max, "Mock exams").click();
    await expect(shown(max, "How did yours go?")).toBeInViewport();
    await expect(shown(max, "I sat here all week")).toBeHidden();
    service.decide("post", "Mia", "approved");
    await max.pullDown();
    await expect(shown(max, "I sat here all week")).toBeInViewport();
    await expect(max.page.getByRole("img", { name: FORUM.PICTURE })).toBeInViewport();
    await max.page.getByRole("button", { name: "0 yn hoffi", exact: true }).click();
    await shown(max, FORUM.FOLLOW).click();
    await expect(shown(max, FORUM.UNFOLLOW)).toBeVisible();
    await max.press("Add thread post button");
    await max.page.getByRole("textbox").fill("Well done!");
    await max.press("Submit");
    await expect(shown(max, "Well done!")).toBeInViewport();
    await expect(max.page.getByRole("button", { name: "1 yn hoffi", exact: true })).toBeInViewport();

    await mia.page.mouse.move(100, 500);
    await mia.page.mouse.wheel(0, -2_000);
    await expect(shown(mia, "How did yours go?")).toBeInViewport({ ratio: 1 });
    await mia.pullDown();
    await expect(shown(mia, "Well done!")).toBeInViewport();

    const joy = await secondWindow("joy");
    await openThreads(joy);
    await shown(joy, "Mock exams").click();
    await joy.press("Archive thread button");
    await expect(shown(joy, TOAST_MESSAGES.THREAD_ARCHIVED_SUCCESSFULLY)).toBeVisible();
    await expect(shown(joy, "Mock exams")).toBeHidden();
    await joy.press("Add Thread button");
    await joy.press("Archived Threads");
    await shown(joy, "Mock exams").click();
    // Only staff can still post here.
    await joy.press("Add thread post button");
    await joy.page.getByRole("textbox").filter({ visible: true }).fill("Open again soon");
    await joy.press("Submit");
    await expect(shown(joy, "Open again soon")).toBeVisible();
    await mia.pullDown();
    await expect(shown(mia, "Open again soon")).toBeVisible();
    await expect(mia.page.getByRole("button", { name: FORUM.ADD_THREAD_POST })).toBeHidden();
    await joy.press("Restore thread button");
    await expect(shown(joy, TOAST_MESSAGES.THREAD_RESTORED_SUCCESSFULLY)).toBeVisible();
    await expect(shown(joy, "Mock exams")).toBeHidden();
    expect(service.records.threads.first({ name: "Mock exams" })).toMatchObject({ is_archived: false });
  });
});
