import type { App, Language } from "./support/app.ts";
import { expect, test } from "./support/test.ts";

async function openAssignments(app: App) {
  await app.press("menu");
  await app.press("Assignments");
}

for (const language of ["en", "cy"] satisfies Language[]) {
  test.describe(language, () => {
    test.use({ language });

    test("a mentee hands in a file, which the mentor saves", async ({ app: mia, secondWindow, service }) => {
      const { page, texts } = mia;
      const { CANCEL, UPLOAD, ASSIGNMENT_UPLOADED_SUCCESSFULLY_TOAST } = texts.ASSIGNMENT_SCREEN;
      const dialog = page.getByRole("dialog");
      await mia.signIn("mia");
      await openAssignments(mia);
      const choose = async (buffer: Buffer) => {
        await page.getByRole("button", { name: texts.APP_NOTICES.SPOKEN.UPLOAD_ASSIGNMENT }).dblclick();
        const choosing = page.waitForEvent("filechooser");
        await mia.press("Files");
        await (await choosing).setFiles({ name: "my plan", mimeType: "text/plain", buffer });
      };
      await choose(Buffer.alloc(0));
      await expect(page.getByRole("status")).toContainText(texts.APP_NOTICES.EMPTY_FILE);

      // A cancelled upload may still arrive, but isn't handed in.
      await choose(Buffer.from("A draft"));
      service.next("POST", "files", { delay: 1_500 });
      await dialog.getByRole("button", { name: UPLOAD }).click();
      await dialog.getByRole("button", { name: CANCEL }).click();
      await expect(dialog).toBeHidden();

      await choose(Buffer.from("First, breakfast."));
      await expect(dialog).toContainText("my plan 17 Bytes");
      service.next("POST", "assignments", { status: 500 });
      await dialog.getByRole("button", { name: UPLOAD }).click();
      await expect(dialog).toContainText(texts.APP_NOTICES.UPLOAD_FAILED);
      // The upload succeeds, but its response is lost. While it is pending it can't be cancelled: the dialog stays open.
      service.next("POST", "assignments", { status: 504, malformed: true, takesEffect: true, delay: 1_500 });
      await dialog.getByRole("button", { name: UPLOAD }).click();
      await page.keyboard.press("Escape");
      await expect(dialog.getByRole("button", { name: CANCEL })).toBeDisabled();
      await expect(page.getByRole("status").last()).toContainText(ASSIGNMENT_UPLOADED_SUCCESSFULLY_TOAST);
      await expect(page.getByText("my plan", { exact: true })).toBeInViewport();
      expect(service.records.assignments.where({ attachment_filename: "my plan" })).toHaveLength(1);
      await mia.expectAccessible();

      const max = await secondWindow("max");
      await openAssignments(max);
      await expect(
        max.page.getByRole("button", { name: texts.APP_NOTICES.SPOKEN.UPLOAD_ASSIGNMENT }),
      ).toBeHidden();
      await expect(max.page.getByText(`${texts.ASSIGNMENT_SCREEN.BY} Mia Field`).first()).toBeVisible();
      const saving = max.page.waitForEvent("download");
      await max.page.getByRole("button", { name: /: my plan$/ }).click();
      expect((await saving).suggestedFilename()).toContain("my plan");
    });
  });
}

test("a compulsory survey comes before the assignments", async ({ app }) => {
  await app.signIn("ben");
  await openAssignments(app);
  await expect(app.page.getByRole("dialog")).toContainText(app.texts.OPEN_SURVEY_IN_ASSIGNMENT);
});
