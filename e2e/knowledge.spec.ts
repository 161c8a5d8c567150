import { expect, test } from "./test.ts";

test("a mentee finds an article, likes it and puts it into a message, from which the mentor opens it", async ({
  app,
  secondWindow,
}) => {
  const { page, texts } = app;
  await app.signIn("mia");
  await app.press("menu");
  await app.press("Max Moor");
  await page.getByRole("textbox").fill("Look at this");
  await app.press("Orvell Knowledge");
  await page.getByRole("textbox").fill("FIRST c");
  await app.press("Writing your first CV");
  await expect(page.getByRole("heading", { name: "What belongs on it" })).toBeInViewport();
  await app.press("1 Like");
  await expect(page.getByRole("button", { name: "2 Likes" })).toBeInViewport();
  await app.press("Attach Article link");
  await expect(page.getByText(texts.MESSAGE_SCREEN.LINK_COPIED_MESSAGE)).toBeVisible();
  await app.expectAccessible();

  // Its card knows.
  await app.press("Go Back");
  await expect(page.getByRole("button", { name: "Remove Article link" })).toBeInViewport();
  await app.press("Go Back");
  await expect(page.getByRole("textbox")).toHaveValue(/^Look at this\nRead this article: http/);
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
