/*
 * Plays whole mentoring programmes from beginning to end, with each person in a window of their
 * own and all of them on one service. The helpers at the top cover what recurs: forms, messages,
 * signing up, saying goodbye. `letPass` moves the time of the service and of the phones forward,
 * so that later stages of a programme come up. The steps of a test build on each other, since each
 * needs the state that the ones before have left.
 */
import type { App } from "./support/app.ts";
import { expect, test } from "./support/test.ts";

/**
 * The form is embedded in an iframe, which `page.getByRole` doesn't search. The pattern accepts
 * the button's English and Welsh label.
 */
const submitForm = ({ page }: App) =>
  page
    .frameLocator("iframe")
    .getByRole("button", { name: /Submit|Cyflwyno/ })
    .click();

const send = async (app: App, text: string) => {
  await app.page.getByRole("textbox").fill(text);
  await app.press("Send message");
};

/**
 * Unlike `send`, this also waits until the text can be read. `reads` is defined further down,
 * which is fine because no test calls `write` before the module has been evaluated.
 */
const write = async (app: App, text: string) => {
  await send(app, text);
  await reads(app, text);
};

/**
 * Looks at visible matches only and takes the first, so the same text may also occur elsewhere or
 * on a hidden screen.
 */
const reads = ({ page }: App, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();

const closeDialog = ({ page }: App) =>
  page.getByRole("dialog").getByRole("button", { name: "Close" }).click();

/** Signs up with an invitation, and confirms the e-mail address if the project requires it. */
async function comeIn(app: App, invitation: string) {
  const { page, service } = app;
  await app.open(`/invitations/${invitation}`);
  await page.getByRole("textbox", { name: "Password" }).fill("my-own-password");
  await page.getByRole("textbox", { name: "Postcode" }).fill("CF10 1AA");
  await app.press("Date of birth");
  await page.locator("input[type=date]").fill("2008-05-04");
  await app.press("Done");
  // The first word names the field, the others are pressed in its dialog in this order: "White"
  // first, then "Irish".
  for (const [name, ...entries] of [
    ["Gender", "Female"],
    ["Ethnicity", "White", "Irish"],
  ]) {
    await page.getByRole("combobox", { name }).click();
    for (const entry of entries) await page.getByRole("dialog").getByText(entry, { exact: true }).click();
  }
  await app.press("Create profile");
  // Only this project asks for the address to be confirmed; with other invitations the sign-up is
  // done here.
  if (invitation !== "orchard") return;
  await expect(page.getByRole("heading", { name: "Check your email" })).toBeVisible();
  // The newest message the service has sent holds the link. Nothing else may be sent between
  // signing up and this line.
  await app.open(service.sent.at(-1)?.value);
  await page.getByRole("textbox", { name: "Password" }).fill("my-own-password");
  await app.press("Enabled Log in");
}

/** From the exit survey to the last page of the recap. */
async function sayGoodbye(mentee: App) {
  await mentee.press("Exit questionnaire");
  await submitForm(mentee);
  await mentee.press("Tap to reveal wrap-up");
  await mentee.press("Mentoring journey results");
  // Both messages go the same way, and the dialog of the first has to be closed before the second
  // can be pressed.
  for (const words of ["Share with mentor", "Goodbye message to mentor"]) {
    await mentee.press(words);
    await mentee.press("SEND");
    await closeDialog(mentee);
  }
  await mentee.press("Go to dashboard");
  await expect(mentee.page.getByRole("img", { name: "Certificate" })).toBeVisible();
}

/** Advances the clocks of the service and the phones, and restarts the app. */
async function letPass(days: number, ...phones: App[]) {
  // The service's clock is advanced for the first phone only. Doing it for each would make 14 days
  // out of 7 with two phones. Every phone then takes over the service's time before it reloads.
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
  // Triples the time limit, as the story has far more steps than a usual test.
  test.slow();
  // This window is opened before the mentee has even signed up, so the match and the first message
  // have to reach it while it is running.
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
  await reads(fern, "Hello, I'm Liz!");
  await send(fern, "Hello Liz!");
  await fern.press("skip");

  // Liz has kept the app open and sees the new message without reloading.
  await liz.press("Send message");
  // Up to here nothing has reloaded this window.
  await reads(liz, "Hello Liz!");
  await write(liz, "Hello Fern, what would you like to do?");

  await letPass(7, fern, liz);
  await fern.press("Personal goal");
  await fern.press("Open: Say hello to somebody new");
  await fern.press("Write notes");
  await fern.page.getByRole("textbox").fill("I talked to the new girl.");
  await fern.press("ADD");
  await fern.press("Update tracker");
  await fern.page.getByRole("radio", { name: "4 out of 5" }).click();
  await fern.press("Go Back");
  // The note written above is ticked so that it goes along with the message; the mentor looks for
  // its text in the chat below.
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
  await sayGoodbye(fern);
  await liz.press("Exit questionnaire");
  await submitForm(liz);
  await liz.press("Back to dashboard");
  // A restart would come before the server has heard of it.
  await expect(liz.page.getByRole("button", { name: "Back to dashboard" })).toBeHidden();

  // Day 58 of the story: 7 + 41 + 10. The mentee saw her wrap-up right after the survey, the
  // mentor opens hers now.
  await letPass(10, fern, liz);
  await liz.press("View wrap-up");
  await liz.press("Mentoring journey results");
  await liz.press("Message Fern Hale");
  await liz.press("SEND");
  await closeDialog(liz);
  await expect(liz.page.getByRole("img", { name: "Certificate" })).toBeVisible();
  // The mentee's phone was last reloaded before this message was sent, so it has to arrive by
  // itself.
  await fern.press("Chat to my mentor");
  await reads(fern, /^Hi Fern,/);
});

test("Nell finds a mentor in a plain project, earns a badge, and looks back at its end", async ({
  app: nell,
}) => {
  test.slow();
  await comeIn(nell, "new");
  await nell.press("Start");
  await submitForm(nell);
  await nell.press("Find my mentor now!");
  // A plain project has a second form between the search and the list of mentors; the automated
  // one above goes straight to the list.
  await submitForm(nell);
  await nell.press(/: Mair Owen/);
  await nell.press("Choose as mentor");
  await nell.press("Confirm");
  await write(nell, "Hello Mair!");
  await nell.press("Got It!");
  // This mentor has no window of her own; the service writes in her name.
  nell.service.as("Mair").write("Nell and Mair", "Hello Nell, shall we look at your CV?");
  await reads(nell, "Hello Nell, shall we look at your CV?");

  await letPass(107, nell);
  await nell.press("Start");
  await submitForm(nell);
  await nell.press("Take me to my conversations!");
  // The conversation has to be readable still after the final survey.
  await reads(nell, "Hello Nell, shall we look at your CV?");
  await nell.press("menu");
  await nell.press("My badges");
  await reads(nell, "We have lift off!");
});

test("Dai, in a connection project, joins what the others talk about", async ({ app: dai, secondWindow }) => {
  await dai.signIn("dai");
  await dai.page.getByText("How do you revise?").first().click();
  await dai.press("Add thread post button");
  // The asterisks are markup: both readers below expect the sentence without them.
  await dai.page.getByRole("textbox").fill("I explain it to my *dog*.");
  await dai.press("Submit");
  await reads(dai, "I explain it to my dog.");
  const carol = await secondWindow("carol");
  // Carol has to change to the project of the thread before she can see it.
  await carol.press("menu");
  await carol.press("Project Switcher");
  await carol.press("Oak Fund: Crossroads");
  await carol.page.getByText("How do you revise?").first().click();
  await reads(carol, "I explain it to my dog.");
});

test("Gwen leaves early, with everybody's thanks and a certificate", async ({
  app: gwen,
  service,
  secondWindow,
}) => {
  test.slow();
  // The same path serves twice: first it leads to the request to leave, and after the approval to
  // the final confirmation.
  const toLeave = async () => {
    for (const step of ["menu", "My profile", "Account settings", "Leave Project"]) await gwen.press(step);
  };
  await gwen.signIn("gwen");
  await toLeave();
  await gwen.page.getByRole("dialog").getByRole("textbox").fill("We are moving away.");
  await gwen.press("Confirm");
  await reads(gwen, gwen.texts.PROFILE_SCREEN.LEAVE_REQUEST_SENT);

  // The decision is made directly on the service; the reload lets the app learn of it.
  service.decide("leave request", "Gwen", "approved");
  await gwen.reload();
  await toLeave();
  await gwen.press("Confirm exit and end mentoring relationship");
  await sayGoodbye(gwen);

  // Opened only after the mentee has finished, so the mentor's home has to show the ending from
  // the start.
  const huw = await secondWindow("huw");
  await reads(huw, "Mentees ending soon");
  await huw.press("View mentoring journey results");
  await huw.press("Message Gwen Vale");
  await huw.press("SEND");
  await closeDialog(huw);
  await gwen.press("Chat to my mentor");
  await reads(gwen, /^Hi Gwen,/);
});
