import type { App } from "./app.ts";
import { expect, test } from "./test.ts";

const submitForm = ({ page }: App) =>
  page.frameLocator("iframe").getByRole("button", { name: "Submit" }).click();

const write = async (app: App, text: string) => {
  await app.page.getByRole("textbox").fill(text);
  await app.press("Send message");
  await reads(app, text);
};

const reads = ({ page }: App, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();

const closeDialog = ({ page }: App) =>
  page.getByRole("dialog").getByRole("button", { name: "Close" }).click();

/** An invited person makes a profile, and confirms the address where the project wants that. */
async function comeIn(app: App, invitation: string) {
  const { page, service } = app;
  await app.open(`/invitations/${invitation}`);
  await page.getByRole("textbox", { name: "Password" }).fill("my-own-password");
  await page.getByRole("textbox", { name: "Postcode" }).fill("CF10 1AA");
  await app.press("Date of birth");
  await page.locator("input[type=date]").fill("2008-05-04");
  await app.press("Done");
  for (const [name, ...entries] of [
    ["Gender", "Female"],
    ["Ethnicity", "White", "Irish"],
  ]) {
    await page.getByRole("combobox", { name }).click();
    for (const entry of entries) await page.getByRole("dialog").getByText(entry, { exact: true }).click();
  }
  await app.press("Create profile");
  if (invitation !== "orchard") return;
  await expect(page.getByRole("heading", { name: "Check your email" })).toBeVisible();
  await app.open(service.sent.at(-1)?.value);
  await page.getByRole("textbox", { name: "Password" }).fill("my-own-password");
  await app.press("Enabled Log in");
}

/** The phones lie in a drawer meanwhile. */
async function letPass(days: number, ...phones: App[]) {
  for (const [index, { page, service }] of phones.entries()) {
    if (index === 0) service.letPass(days);
    await page.clock.setSystemTime(service.records.clock.time);
    await page.reload();
  }
}

test("Fern and Liz live through an automated programme, from the invitation to the certificates", async ({
  app: fern,
  secondWindow,
}) => {
  test.slow();
  const liz = await secondWindow("liz");
  await reads(liz, "Happy Mentoring!");
  await comeIn(fern, "orchard");
  await fern.press("skip");
  await fern.press("Let's go");
  await submitForm(fern);
  await fern.press("Next");
  await fern.press("Find my mentor now!");
  await fern.press(/: Liz East/);
  await fern.press("Choose as mentor");
  await fern.press("Confirm");
  await write(fern, "Hello Liz!");

  // Liz, who has waited all the time, learns of it by herself.
  await liz.press("Send message");
  await reads(liz, "Hello Liz!");
  await write(liz, "Hello Fern, what would you like to do?");
  await fern.press("skip");

  await letPass(7, fern, liz);
  await fern.press("Personal goal");
  await fern.press("Open: Say hello to somebody new");
  await fern.press("Write notes");
  await fern.page.getByRole("textbox").fill("I talked to the new girl.");
  await fern.press("ADD");
  await fern.press("Update tracker");
  await fern.page.getByRole("radio", { name: "4 out of 5" }).click();
  await fern.press("Go Back");
  await fern.page.getByRole("checkbox", { name: "I talked to the new girl." }).click();
  await fern.press("Share with mentor");
  await fern.press("SEND");
  await closeDialog(fern);
  await liz.press("View dashboard");
  await reads(liz, "1 of 5");
  await liz.press("Chat to Fern");
  await reads(liz, /I talked to the new girl/);
  await reads(liz, "The ice is broken!");

  await letPass(41, fern, liz);
  for (const phone of [fern, liz]) {
    await phone.press("Exit questionnaire");
    await submitForm(phone);
  }
  await fern.press("Tap to reveal wrap-up");
  await fern.press("Mentoring journey results");
  await fern.press("Share with mentor");
  await fern.press("SEND");
  await closeDialog(fern);
  await fern.press("Goodbye message to mentor");
  await fern.press("SEND");
  await closeDialog(fern);
  await fern.press("Go to dashboard");
  await liz.press("Back to dashboard");

  await letPass(10, fern, liz);
  await liz.press("View wrap-up");
  await liz.press("Mentoring journey results");
  await liz.press("Message Fern Hale");
  await liz.press("SEND");
  await closeDialog(liz);
  for (const phone of [fern, liz]) {
    await expect(phone.page.getByRole("img", { name: "Certificate" })).toBeVisible();
  }
  await fern.press("Chat to my mentor");
  await reads(fern, /^Hi Fern,/);
});
