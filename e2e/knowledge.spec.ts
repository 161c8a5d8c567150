import { expect, test } from "./support/test.ts";

for (const language of ["en", "cy"] as const) {
  test.describe(language, () => {
    test.use({ language });

    test("a mentee finds an article, likes it and puts it into a message, from which the mentor opens it", async ({
      app,
      secondWindow,
      service,
    }) => {
      const { page, texts } = app;
      await app.signIn("mia");
      await app.press("menu");
      await app.press("Max Moor");
      await page.getByRole("textbox").fill("Look at this");
      await app.press("Orvell Knowledge");
      // Race: the response for the first letter arrives last.
      service.next("POST", "1/indexes", { delay: 1_000 });
      await page.getByRole("textbox").fill("F");
      const late = page.waitForResponse(
        (reply) => reply.request().postData()?.includes('"query":"F"') === true,
      );
      await page.getByRole("textbox").fill("FIRST c");
      await expect(page.getByRole("button", { name: "Writing your first CV" })).toBeVisible();
      await late;
      await expect(page.getByRole("button", { name: "Student finance" })).toBeHidden();
      await app.press("Writing your first CV");
      await expect(page.getByRole("heading", { name: "What belongs on it" })).toBeInViewport();
      await app.press(/^1 (Like|yn hoffi)$/);
      await expect(page.getByRole("button", { name: /^2 (Likes|yn hoffi)$/ })).toBeInViewport();
      await app.press("Attach Article link");
      await expect(page.getByText(texts.MESSAGE_SCREEN.LINK_COPIED_MESSAGE)).toBeVisible();
      await app.expectAccessible();

      // The article's card is updated too.
      await app.press("Go Back");
      await expect(page.getByRole("button", { name: texts.KNOWLEDGE.DETACH })).toBeInViewport();
      await app.press("Go Back");
      await expect(page.getByRole("textbox")).toHaveValue(
        new RegExp(`^Look at this\n${texts.VALIDATION_MESSAGES.READ_ARTICLE_TEXT} http`),
      );
      await app.press("Send message");

      const max = await secondWindow("max");
      await max.press("menu");
      await max.press("Mia Field");
      const opened = max.page.waitForEvent("popup");
      await max.page
        .getByRole("link", { name: /writing-your-first-cv/ })
        .last()
        .click();
      await expect((await opened).getByRole("heading", { name: "Which words to choose" })).toBeVisible();
    });
  });
}

test("what opens in place starts at its top, and going back finds the list where it was left", async ({
  app,
}) => {
  const { page } = app;
  const title = (name: string) => page.getByRole("heading", { name, exact: true });
  await app.signIn("mia");
  await app.press("Orvell Knowledge");
  await page.getByRole("button", { name: "Sleep before exams" }).click();
  await expect(title("Sleep before exams")).toBeInViewport();
  await page.getByRole("button", { name: "Asking for help" }).click();
  await expect(title("Asking for help")).toBeInViewport();
  await expect(title("Sleep before exams")).toBeHidden();
  await page.getByRole("button", { name: "Staying well" }).first().click();
  await expect(page.getByRole("heading", { name: "Top Articles" })).toBeVisible();
  await app.press("Go Back");
  await expect(title("Asking for help")).toBeVisible();
  await app.press("Go Back");
  await expect(page.getByRole("button", { name: "Sleep before exams" })).toBeInViewport();
});

test("an article is written with a picture, reworked while it waits, and published", async ({
  app,
  service,
}) => {
  test.setTimeout(60_000);
  const { page, texts } = app;
  const { PENDING } = texts.SUBMIT_ARTICLE_SCREEN;
  await app.signIn("mia");
  await app.press("menu");
  await app.press("Project Switcher");
  await app.press("Oak Fund: Crossroads");
  await app.press("Submit my article");
  const title = page.getByRole("textbox", { name: "article title" });
  await app.press("Submit");
  await expect(page.getByRole("dialog")).toContainText(texts.KNOWLEDGE.EMPTY_ARTICLE);
  await app.press("Dismiss");
  await expect(title).toBeFocused();
  await page.getByRole("combobox").click();
  await page.getByRole("checkbox", { name: "Money" }).click();
  await app.press("Close");
  await app.press("Select Sub-Categories");
  await page.getByRole("checkbox", { name: "Saving" }).click();
  await app.press("Close");
  await title.fill("My first savings");
  await page.getByRole("textbox", { name: "Introduction" }).fill("A <jar> is enough\nto begin");
  await page.getByRole("textbox", { name: "Section 1: Enter the section body" }).fill("Coins only");
  // Removing a section with text asks for confirmation, as the button is next to "plus".
  await app.press("Remove Section 1");
  await app.press("Keep writing");
  await app.press("Add Section: Section 1");
  await app.press("Remove Section 2");
  await expect(page.getByRole("textbox", { name: "Section 2" })).toHaveCount(0);
  const choosing = page.waitForEvent("filechooser");
  await page.getByRole("button", { name: "upload image" }).first().click();
  await app.press("Photo Library");
  await (await choosing).setFiles({ name: "jar.png", mimeType: "image/png", buffer: onePixel });
  await expect(page.getByRole("img", { name: "Article image" })).toBeVisible();
  await app.expectAccessible();
  await app.press("Submit");

  // Edits made while an article is being sent apply only to the article that is open.
  await expect(page.getByRole("heading", { name: texts.HEADER_TEXTS.MY_ARTICLES })).toBeVisible();
  await app.press("Go Back");
  await expect(title).toHaveValue("");
  await title.fill("Half");
  await app.press("Go Back");
  await app.reload();
  await app.press("Submit my article");
  await expect(title).toHaveValue("Half");
  const arrives = page.waitForResponse((reply) => reply.request().method() === "POST");
  service.next("POST", "articles", { delay: 3_000 });
  await app.press("Submit");
  await app.press("My Articles");
  await page.getByText("Learning to drive").hover();
  await page.mouse.wheel(0, 5_000);
  await app.press("Edit My first savings");
  await expect(title).toHaveValue("My first savings");
  await (await arrives).finished();
  await expect(page.getByRole("button", { name: "Remove Saving" })).toBeVisible();
  await title.fill("My first ten pounds");
  await app.press("Update");
  await expect(page.getByText(PENDING).first()).toBeInViewport();
  const [article, ...others] = service.records.articles.where({ title: "My first ten pounds" });
  expect(service.records.articles.where({ title: "Half" })).toHaveLength(1);
  expect([others, article?.intro]).toEqual([[], "<p>A &lt;jar&gt; is enough</p><p>to begin</p>"]);
  expect(service.records.articleSections.where({ article_id: article?.id })).toMatchObject([
    { body: "<p>Coins only</p>" },
  ]);

  service.decide("article", "Mia", "declined");
  service.decide("article", "Mia", "approved");
  await app.press("Go Back");
  await title.fill("Nothing much");
  await app.press("Cancel");
  await page.getByRole("dialog").getByRole("button", { name: "Discard it" }).click();
  await app.press("Submit my article");
  await expect(title).toHaveValue("");
  await app.press("Cancel");
  await app.press("Orvell Knowledge");
  await page.getByRole("textbox").fill("ten pounds");
  await app.press("My first ten pounds");
  await expect(page.getByText("A <jar> is enough")).toBeInViewport();
});

const onePixel = Buffer.from(
  "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==",
  "base64",
);

test.describe("in Welsh", () => {
  test.use({ language: "cy" });

  test("an expert is asked, the others' answers are read, and a material opens", async ({ app, service }) => {
    const { page, texts } = app;
    await app.signIn("mia");
    await app.press("menu");
    await app.press("Max Moor");
    await app.press("menu");
    service.next("GET", "graduates", { status: 503, body: {} });
    await app.press("Ask the");
    const question = page.getByRole("textbox", { name: texts.ASK_THE_GURU_SCREEN.PLACEHOLDER_TEXT });
    await question.fill("  ");
    await app.press("Send question");
    await expect(page.getByRole("dialog")).toContainText(texts.ASK_THE_GURU_SCREEN.ENTER_QUESTION);
    await app.press("Dismiss");
    await question.fill("How deep is the sea?");
    await app.press(texts.RETRY);
    await expect(page.getByRole("button", { name: texts.RETRY })).toBeHidden();
    await app.press("Send question");
    await expect(page.getByRole("dialog")).toContainText(texts.VALIDATION_MESSAGES.QUESTION_SUBMIT_SUCCESS);
    await app.press("Dismiss");
    await expect(question).toHaveValue("");
    expect(service.records.graduateQuestions.all).toMatchObject([{ content: "How deep is the sea?" }]);
    await app.expectAccessible();

    await page.getByRole("tab").last().click();
    await app.press("Alun Bevan");
    await expect(page.getByText("Start with washing up, and watch.")).toBeVisible();
    await app.press("Go Back");
    await app.press("Go Back");
    await expect(page.getByRole("heading", { name: texts.HEADER_TEXTS.LANDING_SCREEN })).toBeInViewport();

    await app.press("menu");
    await app.press("Project materials");
    const opened = page.waitForEvent("popup");
    await app.press("Guide to mentoring");
    await expect((await opened).locator("iframe")).toHaveAttribute("src", /document-guide\.pdf$/);
    await page.getByRole("button", { name: "Worksheet 2 ", exact: false }).first().click();
    await expect(page.frameLocator("iframe").last().getByText("Worksheet 2", { exact: true })).toBeVisible();
    await expect(page.getByRole("heading", { name: "Worksheet 2", exact: true })).toBeVisible();

    // Pages without HTTPS open in the browser, not in the app.
    await app.press("Go Back");
    const unencrypted = service.url.replace("127.0.0.1", "localhost");
    const worksheet = service.records.externalMaterials.first({ title: "Worksheet 3" });
    service.records.externalMaterials.change(worksheet?.id, { url: `${unencrypted}/site/worksheet-3` });
    await app.pullDown();
    const outside = page.waitForEvent("popup");
    await page.getByRole("button", { name: "Worksheet 3 ", exact: false }).first().click();
    await expect((await outside).getByText("Worksheet 3", { exact: true })).toBeVisible();

    // The service may name the type as it likes, and attach a material twice.
    const twice = ["1", "2"].map((id) => ({
      id,
      type: "attached_external_materials",
      attributes: { external_material_id: 7 },
    }));
    const chart = { id: "7", type: "materials", attributes: { title: "Sea chart" } };
    service.next("GET", "attached_external_materials", { body: { data: twice, included: [chart] } });
    const charts = page.getByRole("button", { name: "Sea chart" });
    await app.pullDown();
    await expect(charts).toHaveCount(2);
    await app.pullDown();
    await expect(charts).toHaveCount(0);
  });
});
