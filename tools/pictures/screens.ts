/*
 * Describes how to reach each screen that gets a picture. An entry of the table says who is signed
 * in or which path is opened, followed by steps that run in order on the same app. The helpers
 * above the table build such steps; building them does nothing yet, so one step can serve many
 * entries. Steps act on the page, on the service's records or on the network's answers. Those that
 * change records or answers have to stand before the step that makes the app ask for them, which
 * is why the order within an entry matters.
 */
import type { Browser } from "@playwright/test";
import type { App } from "../../e2e/app.ts";
import { openRoute } from "../../e2e/everyRoute.ts";
import { DEMONSTRATION_PASSWORD, people } from "../../service/index.ts";

/**
 * The result is `unknown` so that a step can hand back whatever promise its last action gives. It
 * has to return or await that promise, or the next step would start too early.
 */
type Step = (app: App) => Promise<unknown>;
/** Where to begin, and the way from there. */
export type Screen = { person?: string; path?: string; steps: Step[] };

/**
 * Nobody is signed in when the steps begin. It also suits steps that sign somebody in themselves,
 * such as `seeking` and `inMeadow`, because they have to change the records first.
 */
const nobody = (...steps: Step[]): Screen => ({ steps });
/**
 * With no steps at all, the picture shows the home of this person.
 */
const as = (person: string, ...steps: Step[]): Screen => ({ person, steps });
/**
 * Starts at an address instead of with a person, for example at an invitation's link.
 */
const at = (path: string, ...steps: Step[]): Screen => ({ path, steps });

/** Presses one control after the other, each by English words of its spoken name. */
const press =
  (...controls: (string | RegExp)[]): Step =>
  async (app) => {
    // Each press is awaited before the next, since a control often appears only through the one
    // before it: "Max Moor" is in the menu that "menu" opens.
    for (const words of controls) await app.press(words);
  };

/** Types into the fields of the screen on top, from above. */
const fill =
  (...texts: string[]): Step =>
  async ({ page }) => {
    // Texts go to fields by position: `fill("Mia", " ")` puts "Mia" in the first and a space in
    // the second, replacing what was there. Fields beyond the last text keep their contents. A new
    // field further up in a form would therefore shift all texts that follow.
    const fields = page.getByRole("textbox");
    await fields.first().waitFor();
    for (const [place, text] of texts.entries()) await fields.nth(place).fill(text);
  };
/**
 * The key goes to whatever has the focus. Filling a field focuses it, so this belongs right after
 * `fill` and sends the form from its last field.
 */
const enter: Step = ({ page }) => page.keyboard.press("Enter");

/** Opens the list that a field offers; `place` counts such fields from above. */
const openList =
  (place: number): Step =>
  ({ page }) =>
    page.getByRole("combobox").nth(place).click();
/**
 * Looks within the dialog, because the first button of the whole page could belong to the screen
 * beneath it. In `sign-up-ethnicity` it follows `openList(1)`, which opens the second list of the
 * form.
 */
const openHeading: Step = ({ page }) => page.getByRole("dialog").getByRole("button").first().click();

/** The sign-up form, scrolled to what its user agrees to. */
const consent: Step = async ({ page }) => {
  // `last()` takes the last link of whatever is drawn at that moment. Waiting for a field of the
  // form first makes sure that it isn't a link of the screen before.
  await page.getByRole("combobox").first().waitFor();
  await page.getByRole("link").last().scrollIntoViewIfNeeded();
};

const logIn =
  (person: string): Step =>
  async (app) => {
    await app.page.getByRole("textbox").nth(0).fill(`${person}@example.org`);
    await app.page.getByRole("textbox").nth(1).fill(DEMONSTRATION_PASSWORD);
    await app.page.keyboard.press("Enter");
  };

/**
 * Playwright refuses to fill when a locator matches several elements, so this is for screens with
 * a single text field. The line break shows how the field grows to a second line.
 */
const write: Step = ({ page }) => page.getByRole("textbox").fill("I'll be there too.\nSee you on Friday!");
/** The programme's own words come further up among the messages of every kind. */
const teamSpeaksLast: Step = async ({ service }) => {
  // Looks up the programme's message by its first words and copies its text over the newest
  // message of the same channel. Sender and time of that newest message stay as they are. Since it
  // changes the records, it stands before the press that opens the conversation.
  const { messages } = service.records;
  const words = messages.all.find(({ body }) => body?.startsWith("You are half-way"));
  const newest = messages.where({ channel_id: words?.channel_id }).at(-1);
  if (newest) newest.body = words?.body ?? null;
};
/** As much as fits in a short message, and some more. */
const writeMore: Step = ({ page }) =>
  page
    .getByRole("textbox")
    .fill("I've asked my teacher about the open day. She thinks that we could go there together on Friday.");
/** What a phone's keyboard leaves of the screen. */
const withKeyboard: Step = async ({ page }) => {
  // Without a fixed viewport Playwright gives null, and the size of a small phone steps in. Of its
  // 568 points in height, 568 − 253 = 315 are left, while the width stays.
  const { width, height } = page.viewportSize() ?? { width: 320, height: 568 };
  await page.setViewportSize({ width, height: height - 253 });
};
/** A conversation with everything around it, which arrives a little later. */
const inGroup: Step = async (app) => {
  // `press` returns a step, which still has to be called with the app. The pause matters where
  // `goOffline` follows: without it the connection could go before the conversation is complete.
  await press("menu", "Everybody")(app);
  await app.page.waitForTimeout(2_000);
};
/** The coordinator takes the user out of the conversation that is open. */
const beRemoved: Step = async ({ service }) => {
  const { channelUsers } = service.records;
  const mia = service.as("mia");
  // The membership is found by both ids, so that Mia stays in her other channels. The record goes
  // before the connections are dropped: an app that connects again then meets a service that no
  // longer lists her. Her screen is still open at this point, which lets the next steps send a
  // message that gets refused.
  const membership = { user_id: mia.user.id, channel_id: mia.channel("Everybody").id };
  channelUsers.remove(channelUsers.first(membership)?.id);
  service.dropConnections("mia");
};
/**
 * The delay is the time between pressing and letting go, which makes this a long press instead of
 * a tap. `exact` keeps out longer messages that merely contain these words.
 */
const holdMessage: Step = ({ page }) => page.getByText("Me too!", { exact: true }).click({ delay: 700 });

/** Fills in the sign-up form of somebody who isn't asked for personal details. */
const fillInProfile: Step = async (app) => {
  // A date input doesn't count as a textbox, so the day is set through its own locator and the
  // five texts after it fill the textboxes from above: first name, last name, address, password
  // and postcode. The dialog is closed with "Done" before that, so that it doesn't cover them.
  await app.press("Date of birth");
  await app.page.locator("input[type=date]").fill("2008-05-04");
  await app.press("Done");
  await fill("Seren", "Rees", "seren@example.org", "my-own-password", "CF10 1AA")(app);
};

const confirmAddresses: Step = async ({ service }) => {
  // Applies to every project, so it doesn't matter which one the access code leads to. It has to
  // come before the form is sent, and therefore is the first step of its entry.
  for (const project of service.records.projects.all) project.automation_enabled = true;
};

/** Calls have their hours. */
const atNoon: Step = ({ page }) => page.clock.setFixedTime(new Date().setHours(12));

/**
 * The clock is set after the conversation is open and before the call is pressed. `setHours(12)`
 * changes only the hour, so 9:41 becomes 12:41, and the picture doesn't depend on when it is
 * taken. The step ends when the first video is there, which the steps for answering and turning
 * the phone build on.
 */
const call: Step = async (app) => {
  await press("menu", "Max Moor")(app);
  await atNoon(app);
  await press("Video call", "Ok, got it!")(app);
  await app.page.locator("video").first().waitFor();
};
/** Opens what no control leads to, or what is further from home. */
const open =
  (route: string, params?: object): Step =>
  async ({ page, texts }) => {
    // The menu button shows that the app has started and its home is drawn; only then is there
    // something to navigate from. Its name comes from the texts of the current language, and
    // `exact` keeps other buttons that contain the word from matching.
    await page.getByRole("button", { name: texts.APP_NOTICES.SPOKEN.MENU, exact: true }).waitFor();
    await openRoute(page, route, params);
  };
const noAppointment: Step = async ({ service }) => {
  // Cancels every appointment in the records, not just Mia's. Entries put it before `open`, so
  // that the screen asks for appointments when none is left and offers its form instead.
  for (const appointment of service.records.scheduleCalls.all) appointment.state = "canceled";
};
const toButton: Step = async ({ page }) => {
  // Until the form is drawn, the last button would be one of another screen. The radio group
  // belongs to the form, so its presence tells that the button found next does too.
  await page.getByRole("radiogroup").first().waitFor();
  await page.getByRole("button").last().scrollIntoViewIfNeeded();
};
const sideways: Step = async ({ page }) => {
  // Width and height change places: 320 × 568 becomes 568 × 320. It comes after the call has
  // begun, so the picture shows a layout that was turned while in use.
  const { width, height } = page.viewportSize() ?? { width: 320, height: 568 };
  await page.setViewportSize({ width: height, height: width });
};
/** The other one joins, with the camera off. */
const answer: Step = async ({ service, page, texts }) => {
  // The text for waiting appears once Mia's side is in the call. If Max joined before that, the
  // picture could miss the change from waiting to answered.
  await page.getByText(texts.CODE_OF_CONDUCT.WAITING_FOR_PARTICIPANT).waitFor();
  service.as("max").call("Mia and Max");
};

/** The other one joins on a second phone, and is seen. */
const answerWithCamera: Step = async ({ page, service, language, constructor: Phone }) => {
  // A page made by the browser itself, not by the current context, has storage of its own. That
  // lets Max sign in without replacing Mia's session.
  const otherPage = await (page.context().browser() as Browser).newPage();
  // The app's class is taken from the running app's `constructor`, since `App` is imported here as
  // a type and can't be called. Both apps get the same service, which is how the call of one
  // reaches the other.
  const other = new (Phone as typeof App)(otherPage, service, language);
  await other.signIn("max");
  await press("menu", /^Mia/)(other);
  // The clock belongs to a page, so the second phone needs its own, set before it presses the call
  // just as in `call`.
  await atNoon(other);
  await press("Video call", "Ok, got it!")(other);
  // The first video is there as soon as Mia calls. A second one on her page means that the picture
  // of the other side has arrived.
  await page.locator("video").nth(1).waitFor();
  await page.waitForTimeout(1_000);
};

const signOut: Step = async (app) => {
  await press("menu", "Sign out")(app);
  // The menu and the dialog both have a control for signing out. Searching within the dialog finds
  // the one that confirms, and its name comes from the texts because the button's words depend on
  // the language.
  const name = app.texts.ALERT_MESSAGES.SIGN_OUT;
  await app.page.getByRole("dialog").getByRole("button", { name }).click();
};

/** Starts the app for the first time while the service gives no answer, or none that helps. */
const unreachable =
  (how: "abort" | "refuse"): Step =>
  async (app) => {
    // The route is in place before the sign-in, so that already the first request meets it. Within
    // the pattern a single star stops at a slash: it covers a query after `project_users` but no
    // longer path. "abort" looks like a lost connection, while "refuse" is an answer with status
    // 500 and an empty object.
    await app.page.route("**/v2/project_users*", (route) =>
      how === "abort" ? route.abort() : route.fulfill({ status: 500, json: {} }),
    );
    await app.signIn("mia");
  };

/** Rows are drawn, and further pages loaded, as the end comes near. */
const scrollToEnd: Step = async ({ page }) => {
  // The wheel turns whatever lies under the pointer, so the pointer first has to be over the list.
  // Hovering also waits until the first entry is drawn. The pattern has the button's word in both
  // languages.
  await page
    .getByRole("button", { name: /^(Close|Cau)/ })
    .first()
    .hover();
  // One long turn would stop at the end of what is loaded so far. Five turns with 200 ms between
  // them give further pages time to arrive and then scroll into those as well.
  for (let turns = 0; turns < 5; turns++) {
    await page.mouse.wheel(0, 5_000);
    await page.waitForTimeout(200);
  }
};

/** From now on the service answers like this whenever it is asked for such an address. */
const answered =
  (address: RegExp, json: object, status = 200): Step =>
  ({ page }) =>
    page.route(address, (route) => route.fulfill({ status, json }));
/** What is asked for from now on stays on its way. */
const unanswered =
  (address: RegExp): Step =>
  ({ page }) =>
    page.route(address, () => undefined);
/**
 * Each address that contains the pattern gets status 500. `/landing_pages/` therefore also covers
 * `connection_landing_pages`, whereas the longer pattern leaves the plain one alone. Entries that
 * sign in first and then refuse need a reload, or a screen not yet opened, for the failure to
 * show.
 */
const refused = (address: RegExp) => answered(address, { errors: [{ title: "Internal Server Error" }] }, 500);

/**
 * A finished step, not a function that makes one: entries list it without calling it. It holds no
 * state, so they can all share it.
 */
const toCrossroads = press("menu", "Project Switcher", "Oak Fund: Crossroads");
/** What is on the screen has been written to the phone. */
const kept: Step = ({ page }) => page.waitForTimeout(2_000);
/**
 * The steps after it press or scroll what lies beneath the dialog, so it has to be closed first.
 * The first button of the dialog is taken by position, which spares a name for each language.
 */
const closePopUp: Step = ({ page }) => page.getByRole("dialog").getByRole("button").first().click();

/**
 * `distance` is in pixels. A browser stops at the end of the content, so 5_000 serves as "to the
 * end" for pages that are shorter, while small values such as 330 stop at a certain part.
 */
const scrollDown =
  (distance: number): Step =>
  async ({ page }) => {
    await page.waitForTimeout(500);
    // The wheel acts on what is under the pointer. This point lies within the content of a phone's
    // screen; left at its starting place, the pointer might not be over the part that scrolls.
    await page.mouse.move(150, 400);
    await page.mouse.wheel(0, distance);
  };
const chooseFile: Step = async (app) => {
  // Listening starts before the press, because the event could otherwise pass unnoticed. It isn't
  // awaited yet: the chooser opens only through the press, so waiting here would never end.
  const choosing = app.page.waitForEvent("filechooser");
  await app.press("Files");
  await (await choosing).setFiles({
    name: "my plan.txt",
    mimeType: "text/plain",
    buffer: Buffer.alloc(20_000),
  });
};
/** As the survey does, which leads there. */
const openResults: Step = async (app) => {
  await app.press("menu");
  await openRoute(app.page, "BuilderSummaryResultsSlider");
};
const toEndOfPage: Step = async ({ page }) => {
  // Hovering over a field does two things: it waits until the form is drawn, and it brings the
  // pointer over the part that scrolls.
  await page.getByRole("textbox").first().hover();
  await page.mouse.wheel(0, 5_000);
};

/** While the conversation is open, so that it is news. */
const earnBadge: Step = async ({ page, service }) => {
  // The text about the next badge, here in both languages, tells that the conversation is drawn.
  // Awarding the badge any earlier would make it part of what the app loads at the start.
  await page.getByText(/^(Next badge|Bathodyn nesaf)/).waitFor();
  service.awardBadge("Mia", "Lighthouse", 5);
};
const allBadges: Step = async ({ service }) => {
  // Both ends count: these are the six badges from 5 to 10. `earnBadge` awards just the first of
  // them. Before "My badges" is pressed it sets what the page will show; in `chat-mission` it runs
  // with the conversation already asked for.
  for (let badge = 5; badge <= 10; badge++) service.awardBadge("Mia", "Lighthouse", badge);
};

/**
 * The way to the threads is shared by the entries that look at the list. `inArchived` repeats it
 * and goes on from there.
 */
const inThreads = press("menu", "Communities", "Threads tab");
const inArchived = press("menu", "Communities", "Threads tab", "Add Thread button", "Archived Threads");
/**
 * The anchors matter: "Add Thread button" opens the choice, and "Add Thread" is an entry within
 * it. Without `^` and `$` the pattern would fit the first of these as well.
 */
const addThread = /^(Add Thread|Ychwanegu Llinyn)$/;
/**
 * The pattern asks only for the beginning of the name, because what follows differs from topic to
 * topic. `first()` is needed since several buttons can match.
 */
const editFirst: Step = ({ page }) =>
  page
    .getByRole("button", { name: /^(Edit|Golygu)/ })
    .first()
    .click();
/** What people also write, in the first post of the thread on top. */
const oddPosts: Step = async ({ service }) => {
  const { threads, posts } = service.records;
  const thread = threads.first({ name: "How do you revise?" });
  // The first post stays and serves as the model for the new ones; the others are taken out below.
  // With the four contents, the thread ends up with five posts.
  const [first, ...others] = posts.where({ community_thread_id: thread?.id });
  // Each text strains the layout or the formatting in its own way: unbalanced marks and tags that
  // have to appear as plain text, 8 × 1,000 = 8,000 letters without a place to break, characters
  // made of several code points, and an address whose path alone has 18 × 20 = 360 characters.
  const contents = [
    "*_Really?_* <script>alert(1)</script> <b>no</b> *open _mixed* marks_ www.example.org/a_b*c*",
    "Longword".repeat(1_000),
    "😀👨‍👩‍👧🏴󠁧󠁢󠁷󠁬󠁳󠁿".repeat(60),
    `See https://example.org/${"very-long-address/".repeat(20)}`,
  ];
  for (const { id } of others) posts.remove(id);
  // A copy takes over author and thread from the first post. Its id is cleared, so that it doesn't
  // claim the id of its model.
  for (const content of contents) if (first) posts.add({ ...first, id: undefined, content });
  // The new name is long enough to need several lines in a heading. From here on the thread is
  // found under "Whether anybody", which is why the entries with odd posts look for those words.
  if (thread) thread.name = "Whether anybody has an idea how one learns all this until Friday without tears";
};
const scrolled: Step = async ({ page }) => {
  // The first pause lets the posts arrive, as a list that is still empty can't be scrolled. The
  // last one lets the list come to rest before the picture is taken.
  await page.waitForTimeout(1_000);
  await page.mouse.move(150, 400);
  await page.mouse.wheel(0, 3_000);
  await page.waitForTimeout(1_000);
};
const attachPicture: Step = async (app) => {
  // As in `chooseFile`, listening has to begin before the press that opens the chooser. Here two
  // controls lead to it, and the event comes with the second.
  const choosing = app.page.waitForEvent("filechooser");
  await press("Upload Image", "Photo Library")(app);
  const buffer = Buffer.alloc(120_000);
  await (await choosing).setFiles({
    name: "what my desk looks like today.png",
    mimeType: "image/png",
    buffer,
  });
};
/**
 * The name is pressed like any other control, so an entry can pass just the first words of a long
 * one.
 */
const inThread = (name: string) => press("menu", "Communities", "Threads tab", name);
const chooseTopics: Step = async (app) => {
  await press("Select topics")(app);
  // The first checkbox is skipped by adding 1, so topics 0, 2, 3, 4 and 5 are the checkboxes 1, 3,
  // 4, 5 and 6. Topic 1 stays as it was. The boxes go by position, so a different order of topics
  // changes which ones are chosen.
  for (const topic of [0, 2, 3, 4, 5])
    await app.page
      .getByRole("dialog")
      .getByRole("checkbox")
      .nth(topic + 1)
      .click();
  await press("Close")(app);
};

/** As if it had been open last: Mia has more projects than a small phone shows. */
const inProject =
  (name: string): Step =>
  async (app) => {
    const { records } = app.service;
    // The record is changed before signing in, because the app learns there which project to open.
    // A name that no project has gives null, as if none had been open before.
    app.service.as("mia").user.last_accessed_project_id = records.projects.first({ name })?.id ?? null;
    await app.signIn("mia");
  };
const submitArticle = press("Submit my article");
/** The button on a home, whose name is the same in both languages. */
const openKnowledge = press(/^Orvell Knowledge$/);
/**
 * Takes the first article on offer, whatever its title is. It belongs after `inKnowledge`, where
 * articles are picked for a conversation.
 */
const attachFirst: Step = ({ page }) =>
  page
    .getByRole("button", { name: /^(Attach|Atodi)/ })
    .first()
    .click();

/**
 * This way leads through the conversation with Max, where an article can be attached to a message.
 * `openKnowledge` reaches the articles from the home, for reading alone.
 */
const inKnowledge = press("menu", "Max Moor", "Orvell Knowledge");
const chooseCategories = press("Featured Articles", "Categories");

/** Something that can't be drawn waits in the chat and among the notifications. */
const fault: Step = async (app) => {
  // The fault is registered before the message and the notification that carry its word. The
  // harmless message after it shows whether the conversation still draws what follows. Reloading
  // comes last, so that the app starts with all of it in place.
  await app.addFault("Kaboom");
  app.service.as("Max").write("Mia and Max", "Kaboom");
  app.service.as("Max").write("Mia and Max", "Did you see that?");
  app.service.notify("Mia", "Lighthouse", "earned_badge", "Kaboom 3");
  await app.reload();
};

/** Goes through a mentor's questionnaire until this page, counted from 0. */
const answerUpTo =
  (last: number): Step =>
  async ({ page }) => {
    // With `last` at 0 nothing is answered and the first page stays. `answerUpTo(3)` completes the
    // pages headed 1 to 3 and stops on the fourth, the picture `questionnaire-4`.
    for (let place = 0; place < last; place++) {
      // Headings count from 1 while `place` counts from 0. Waiting for the number makes sure that
      // the answers below go to the new page and not to the one that is leaving. The escaped dot
      // keeps "1." from fitting "10.".
      await page.getByRole("heading", { name: new RegExp(`^${place + 1}\\.`) }).waitFor();
      const ticks = await page.getByRole("checkbox").all();
      // A page with exactly eight boxes gets its first four ticked, any other page just the first.
      // Where there are no boxes, the slice is empty and the loop does nothing.
      for (const tick of ticks.slice(0, ticks.length === 8 ? 4 : 1)) {
        // Clicking a box that is already ticked would clear it. The attribute is text, so it is
        // compared with the word "false" and not with the boolean.
        if ((await tick.getAttribute("aria-checked")) === "false") await tick.click();
      }
      // Every text field of the page gets the same word; a page without fields is passed over.
      // `all()` takes what is drawn now, which is enough because the heading has been waited for.
      for (const field of await page.getByRole("textbox").all()) await field.fill("Cardiff");
      await page.getByRole("button", { name: /^(OK|Iawn)$/ }).click();
    }
    await page.waitForTimeout(900);
  };

/** The programme in both languages, with this person speaking the one of the picture. */
const inMeadow =
  (person: "cai" | "emyr"): Step =>
  async (app) => {
    // The record writes Welsh as "dy", while the app's own language calls it "cy". It has to be
    // set before the sign-in, so that the app already receives the user with this language.
    app.service.as(person).user.language = app.language === "cy" ? "dy" : "en";
    await app.signIn(person);
  };

/** Ben has done the survey and the quiz, and now looks for a mentor. */
const seeking: Step = async (app) => {
  const { projectUsers } = app.service.records;
  // `Object.assign` changes the record itself, so the service answers with the new values from
  // then on. The empty object stands in when Ben has no such record, and then nothing is changed.
  // Signing in follows, because the app decides by these values what Ben's home offers.
  Object.assign(projectUsers.first({ user_id: app.service.as("ben").user.id }) ?? {}, {
    survey_state: "completed",
    "is_mentee_response_available?": true,
    mentee_typeform_id: "ben=",
  });
  await app.signIn("ben");
};

/** The service lets nobody in before their address is confirmed. */
const unconfirmed = nobody(press("Log in"), logIn("otto"));

/**
 * Adds a home for each person whom the service knows, so a new one gets a picture without a line
 * here. Spread into the table, these entries are named like `home-mia`.
 */
const everybodysHome = Object.fromEntries(
  Object.keys(people).map((name) => {
    // The first word of the full name, in small letters, is both the end of the entry's name and
    // what `as` signs in with. Otto is the exception: he goes through the log-in form, since the
    // picture is to show how he is turned away.
    const firstName = name.split(" ")[0]?.toLowerCase() ?? "";
    return [`home-${firstName}`, firstName === "otto" ? unconfirmed : as(firstName)];
  }),
);

/** Every screen and state worth a look, a line each: its name, who is signed in, and the way from home. */
export const screens: Record<string, Screen> = {
  gallery: at("/?gallery"),
  "gallery-fields": at("/?gallery=fields"),
  "gallery-people": at("/?gallery=people"),
  "gallery-html": at("/?gallery=html"),
  "gallery-sheet": at("/?gallery=dialogs", press("Bottom sheet")),
  "gallery-web-page": at("/?gallery=web pages"),
  ...Object.fromEntries(
    ["buttons", "cards", "controls", "moments", "progress", "streaks"].map((section) => [
      `gallery-${section}`,
      at(`/?gallery=${section}`),
    ]),
  ),

  "gallery-week-badge": at("/?gallery=streaks", ({ page }) =>
    page
      .getByRole("button", { name: /^(Week|Wythnos) 1:/ })
      .first()
      .click(),
  ),
  "gallery-cards-end": at("/?gallery=cards", ({ page }) =>
    page.getByText("Anonymous").scrollIntoViewIfNeeded(),
  ),
  ...Object.fromEntries(
    ["Confirm", "Reason", "Check list"].map((name) => [
      `gallery-${name.toLowerCase().replace(" ", "-")}`,
      at("/?gallery=dialogs", press(name)),
    ]),
  ),

  welcome: nobody(),
  "welcome-back": nobody(press("Log in", "Remember Me"), logIn("mia"), signOut),
  login: nobody(press("Log in")),
  "login-refused": nobody(press("Log in"), fill("mia@example.org", "not-my-password"), enter),
  "login-fault": nobody(press("Log in"), fill("mia@example", "my-password"), enter, press("Dismiss")),
  "sign-in-link": nobody(press("Log in", "Send me a sign-in link")),
  "forgotten-password": nobody(press("Log in", "Get help signing in.")),
  "reset-mailed": nobody(press("Log in", "Get help signing in."), fill("max@example.org"), enter),
  "reset-code": nobody(press("Log in", "Get help signing in."), fill("07700900123"), enter),
  "new-password": at("/passwords/reset-ok"),
  "access-code": nobody(press("Sign up")),
  "access-code-explained": nobody(press("Sign up", /: (information|gwybodaeth)/)),
  "sign-up": nobody(press("Sign up"), fill("LIGHT3"), enter),
  "sign-up-faults": nobody(
    press("Sign up"),
    fill("LIGHT3"),
    enter,
    fillInProfile,
    press("Create profile", "Dismiss"),
  ),
  "sign-up-invited": at("/invitations/new", consent),
  "sign-up-partner": nobody(press("Sign up"), fill("ORCH33"), enter, consent),
  "check-your-email": nobody(
    confirmAddresses,
    press("Sign up"),
    fill("LIGHT1"),
    enter,
    fillInProfile,
    press("Create profile"),
  ),
  "sign-up-gender": at("/invitations/new", openList(0)),
  "sign-up-ethnicity": at("/invitations/new", openList(1), openHeading),
  policy: at("/invitations/new", consent, press("Terms and Conditions")),

  ...everybodysHome,
  "home-offline": as(
    "mia",
    kept,
    (app) => app.goOffline(),
    (app) => app.reload(),
  ),
  "home-failed": as("mia", refused(/landing_pages/), (app) => app.reload()),
  "home-loading": as("mia", unanswered(/landing_pages/), (app) => app.reload()),
  "feed-loading": as("carol", toCrossroads, unanswered(/landing_pages|posts/), (app) => app.reload()),
  "dashboard-loading": as("zoe", unanswered(/dashboard_details/), (app) => app.reload()),
  "mentees-loading": as("jon", unanswered(/mentor_dashboards/), (app) => app.reload()),
  "dashboard-slides-mentor": as("jon", open("DashboardSliderStackMentor")),
  "feed-failed": as("carol", toCrossroads, refused(/connection_landing_pages/), (app) => app.reload()),
  "dashboard-goals": as("zoe", closePopUp, scrollDown(330)),
  "dashboard-weeks": as("zoe", closePopUp, scrollDown(5_000)),
  "dashboard-failed": as("tom", refused(/dashboard_details/), (app) => app.reload()),
  "dashboard-slides": as("zoe", closePopUp, press("Chat to my mentor"), write, press("Send message")),
  feed: as("carol", toCrossroads),
  "feed-cards": as("carol", toCrossroads, scrollDown(500)),
  "feed-end": as("carol", toCrossroads, scrollDown(5_000)),
  "mentee-dashboard": as("jon", press("View dashboard")),
  "mentee-dashboard-moods": as("jon", press("View dashboard"), scrollDown(500)),
  "mentee-dashboard-end": as("jon", press("View dashboard"), scrollDown(5_000)),
  drawer: as("mia", press("menu")),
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
  "chat-call": as("mia", press("menu", "Max Moor"), atNoon, press("Video call")),
  "call-waiting": as("mia", call),
  "call-answered": as("mia", call, answer),
  "call-sideways": as("mia", call, answerWithCamera, sideways),
  "call-waiting-sideways": as("mia", call, sideways),
  "call-seen": as("mia", call, answerWithCamera),
  "call-seen-small": as("mia", call, answerWithCamera, press("Minimize call to small window")),
  "call-without-camera": as("mia", call, answer, press("Turn camera off")),
  "call-small": as("mia", call, answer, press("Minimize call to small window")),
  "call-small-typing": as("mia", call, answer, press("Minimize call to small window"), withKeyboard, write),
  appointment: as("mia", open("AppointmentScheduleModal")),
  "appointment-cancelled": as("mia", open("AppointmentScheduleModal"), press("Delete")),
  "appointment-form": as("mia", noAppointment, open("AppointmentScheduleModal")),
  "appointment-form-end": as("mia", noAppointment, open("AppointmentScheduleModal"), toButton),
  "appointment-time": as("mia", noAppointment, open("AppointmentScheduleModal"), toButton, openList(0)),
  "appointment-failed": as("mia", refused(/schedule_calls/), open("AppointmentScheduleModal")),
  "appointment-declined": as("mia", async (app) => {
    // Any appointment will do, so the first is taken. The link carries its channel, its id and the
    // answer, as if the user had declined from outside the app.
    const [appointment] = app.service.records.scheduleCalls.all;
    await app.open(`/channels/${appointment?.channel_id}?call=${appointment?.id}&state=decline`);
  }),
  "video-test": as("mia", open("ZoomTests")),
  "call-feedback": as("mia", call, answer, press("End call")),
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
  "personal-goal": as("zoe", closePopUp, press("Personal goal")),
  "personal-goal-mentor": as("jon", press("View dashboard", "Personal goal")),
  topics: as("zoe", closePopUp, press("Mentoring topics")),
  goodbye: as("tom", open("GoodByeMentee")),
  "goodbye-message": as("tom", open("GoodByeMentee"), press("Goodbye message to mentor")),
  "goodbye-mentor": as("pam", open("GoodByeMentor")),
  "leaving-early": as("eva", open("EarlyRelease")),
  "leaving-early-sure": as("eva", open("EarlyRelease"), press("Confirm exit and end mentoring relationship")),
  "step-mood-touched": as(
    "zoe",
    closePopUp,
    press("Personal goal", /: Say hello/, "Write notes", /^Update/),
    async ({ page }) => {
      const chart = page.getByRole("img", { name: /^Gra/ });
      // The chart has to be on the screen before the pointer can reach it. Hovering puts the
      // pointer on its middle, which decides the place that is touched.
      await chart.scrollIntoViewIfNeeded();
      await chart.hover();
      // There is no `mouse.up` on purpose: the picture shows the chart while it is being touched.
      await page.mouse.down();
    },
  ),
  "step-mood-failed": as(
    "zoe",
    closePopUp,
    refused(/project_user_goals/),
    press("Personal goal", /: Say hello/, "Write notes", /^Update/),
  ),
  "personal-goal-failed": as("zoe", closePopUp, refused(/project_user_goal_actions/), press("Personal goal")),
  "topics-tasks-failed": as(
    "zoe",
    closePopUp,
    refused(/project_user_goal_actions/),
    press("Mentoring topics"),
  ),
  "goodbye-message-failed": as(
    "tom",
    refused(/off_boardings/),
    open("GoodByeMentee"),
    press("Goodbye message to mentor", "SEND"),
  ),
  certificate: as("tom", open("CertificateScreen")),
  "certificate-failed": as("eva", refused(/automation_certificates/), open("CertificateScreen")),
  recap: as("tom", open("RecapScreenStack")),
  "recap-figures": as("tom", open("RecapScreenStack"), press("Tap to reveal wrap-up")),
  "recap-results": as(
    "tom",
    open("RecapScreenStack"),
    press("Tap to reveal wrap-up", "Mentoring journey results"),
  ),
  "recap-figures-failed": as(
    "tom",
    refused(/off_boardings/),
    open("RecapScreenStack"),
    press("Tap to reveal wrap-up"),
  ),
  "recap-results-open": as(
    "eva",
    open("RecapScreenStack"),
    press("Tap to reveal wrap-up", "Mentoring journey results"),
  ),
  "recap-results-failed": as(
    "eva",
    refused(/assessment_scores/),
    open("RecapScreenStack"),
    press("Tap to reveal wrap-up", "Mentoring journey results"),
  ),
  "recap-message": as(
    "tom",
    open("RecapScreenStack"),
    press("Tap to reveal wrap-up", "Mentoring journey results", "Share with mentor"),
  ),
  "recap-mentor": as("pam", press("Back to dashboard", "View wrap-up")),
  "recap-mentor-message": as("pam", press("Back to dashboard", "View mentoring journey results", /Tom/)),
  "topics-mentor": as("jon", press("View dashboard", "Mentoring topics")),
  step: as("zoe", closePopUp, press("Personal goal"), press(/: Make a phone call/)),
  "step-notes": as("zoe", closePopUp, press("Personal goal"), press(/: Say hello/, "Write notes")),
  "step-share": as(
    "zoe",
    closePopUp,
    press("Personal goal"),
    press(/: Say hello/, "Write notes", "Share with mentor"),
  ),
  "step-mood": as(
    "zoe",
    closePopUp,
    press("Personal goal"),
    press(/: Say hello/, "Write notes", /^Update/, /^4 /),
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
  badges: as("mia", press("menu", "My badges")),
  "badges-further": as("mia", press("menu", "My badges"), scrollDown(400)),
  "badges-end": as("mia", press("menu", "My badges"), scrollDown(5_000)),
  "badges-all": as("mia", allBadges, press("menu", "My badges")),
  "badges-all-further": as("mia", allBadges, press("menu", "My badges"), scrollDown(500)),
  "badges-all-end": as("mia", allBadges, press("menu", "My badges"), scrollDown(5_000)),
  "badges-details": as("mia", press("menu", "My badges", /We have lift off|Ffwrdd/)),
  "badges-none": as("sam", press("menu", "My badges")),
  "badges-offline": as("mia", press("menu"), (app) => app.goOffline(), press("My badges")),
  "badges-certificate": as(
    "mia",
    allBadges,
    press("menu", "My badges"),
    ({ service }) => {
      // Set before the button is pressed, the long delay keeps the request unanswered, so the
      // picture shows the download while it is under way.
      service.next("POST", "gamification_certificates", { delay: 60_000 });
      // A step has to return a promise, and nothing in here needs waiting for.
      return Promise.resolve();
    },
    press("Download Certificate"),
  ),
  "badges-failed": as("mia", refused(/badges/), press("menu", "My badges")),
  "badges-streak": as("mia", press("menu", "My badges", "Message streak tab")),
  "badges-no-streak": as("sam", press("menu", "My badges", "Message streak tab")),
  forum: as("mia", press("menu", "Communities")),
  "forum-coordinator": as("carol", press("menu", "Communities")),
  "forum-threads": as("mia", inThreads),
  "forum-archived": as("mia", inArchived),
  "forum-topics-to-choose": as("mia", inThreads, press("Select topics")),
  "forum-search": as("mia", inThreads, chooseTopics, fill("week 1"), press("search icon")),
  "forum-search-without-result": as("mia", inThreads, fill("xyz"), press("search icon")),
  "forum-thread": as("mia", inThread("How do you revise?")),
  "forum-topic": as("carol", press("menu", "Communities", "Getting started")),
  "forum-topic-empty": as("mia", press("menu", "Communities", "Part-time jobs")),
  "forum-topic-new": as("joy", press("menu", "Communities", "Add topic")),
  "forum-topic-edit": as("carol", press("menu", "Communities"), editFirst),
  "forum-thread-new": as("mia", inThreads, press("Add Thread button", addThread)),
  "forum-thread-topic": as("mia", inThreads, press("Add Thread button", addThread), openList(0)),
  "forum-thread-end": as("mia", inThread("How do you revise?"), scrolled),
  "forum-thread-staff": as("carol", inThread("How do you revise?"), scrolled),
  "forum-thread-odd": as("mia", oddPosts, inThread("Whether anybody")),
  "forum-thread-odd-end": as("mia", oddPosts, inThread("Whether anybody"), scrolled),
  "forum-thread-empty": as("mia", inThread("An idea without answers")),
  "forum-thread-archived": as("mia", inArchived, press("Welcome party")),
  "forum-thread-failed": as("mia", refused(/threads\/lighthouse/), inThread("How do you revise?")),
  "forum-thread-offline": as("mia", inThreads, (app) => app.goOffline(), press("How do you revise?")),
  "forum-post-edit": as("mia", inThread("How do you revise?"), press("Edit thread post button")),
  "forum-post-refused": as(
    "mia",
    inThread("How do you revise?"),
    press("Add thread post button"),
    fill("All quiet here"),
    attachPicture,
    answered(/\/posts$/, { errors: [{ title: "This thread has been archived" }] }, 403),
    press("Submit"),
  ),
  "forum-post-new": as("mia", inThread("How do you revise?"), press("Add thread post button")),
  "forum-failed": as("mia", refused(/\/threads/), inThreads),
  knowledge: as("mia", openKnowledge),
  "knowledge-picking": as("mia", inKnowledge),
  "knowledge-picked": as("mia", inKnowledge, attachFirst, press("Go Back")),
  "knowledge-categories": as("mia", openKnowledge, chooseCategories),
  "knowledge-search": as("mia", openKnowledge, fill("in")),
  "knowledge-search-none": as("mia", openKnowledge, fill("xyz")),
  "knowledge-search-failed": as(
    "mia",
    ({ page }) => page.route(/\/indexes\//, (route) => route.abort()),
    openKnowledge,
    fill("in"),
  ),
  "knowledge-failed": as("mia", refused(/\/articles/), openKnowledge),
  article: as("mia", inKnowledge, press("Writing your first CV")),
  "article-table": as("mia", openKnowledge, press("Writing your first CV"), scrollDown(900)),
  "article-end": as("mia", openKnowledge, press("Writing your first CV"), scrollDown(5_000)),
  "article-failed": as("mia", refused(/\/articles\/\w/), openKnowledge, press("Writing your first CV")),
  category: as("mia", openKnowledge, chooseCategories, press("Finding work")),
  "category-unfinished": as(
    "mia",
    refused(/news_articles/),
    openKnowledge,
    chooseCategories,
    press("Finding work"),
  ),
  "ask-expert": as("mia", press("menu", "Ask The")),
  "ask-expert-form": as(
    "mia",
    press("menu", "Ask The"),
    fill("What is it like? ".repeat(60)),
    scrollDown(5_000),
  ),
  "ask-expert-list": as("mia", press("menu", "Ask The", "Featured")),
  "ask-expert-other": as("mia", press("menu", "Ask The", "Featured", "Alun Bevan")),
  "ask-expert-holding": as("mia", inProject("Museum"), press("menu", "Ask The")),
  "ask-expert-answer": as("mia", inProject("Crossroads"), press("menu", "Ask The")),
  materials: as("mia", press("menu", "Project materials")),
  "materials-none": as(
    "mia",
    answered(/attached_external_materials/, { data: [], meta: { record_count: 0 } }),
    press("menu", "Project materials"),
  ),
  "article-new": as("mia", inProject("Crossroads"), submitArticle),
  "article-new-end": as("mia", inProject("Crossroads"), submitArticle, scrollDown(5_000)),
  "article-empty": as("mia", inProject("Crossroads"), submitArticle, press("Submit", "Dismiss")),
  "article-leaving": as(
    "mia",
    inProject("Crossroads"),
    submitArticle,
    fill("My first job"),
    press("Go Back"),
  ),
  "article-categories": as("mia", inProject("Crossroads"), submitArticle, openList(0)),
  "articles-own": as("mia", inProject("Crossroads"), submitArticle, press("My Articles")),
  "article-edit": as(
    "mia",
    inProject("Crossroads"),
    submitArticle,
    press("My Articles"),
    scrollDown(5_000),
    press(/My summer on a farm/),
  ),
  profile: as("mia", press("menu", "My profile")),
  "profile-mentor": as("max", press("menu", "My profile")),
  "profile-mentor-end": as("max", press("menu", "My profile"), toEndOfPage),
  "profile-picture-sheet": as("max", press("menu", "My profile", "Change profile picture")),
  "profile-picture-advice": as("max", press("menu", "My profile", "Profile picture info")),
  "profile-picture-held": as("sam", press("menu", "My profile")),
  "profile-failed": as("mia", refused(/\/ethnicities/), press("menu", "My profile", "Dismiss")),
  "profile-offline": as("mia", press("menu"), (app) => app.goOffline(), press("My profile")),
  "profile-offline-again": as(
    "mia",
    press("menu", "My profile"),
    ({ page }) => page.getByRole("textbox").first().waitFor(),
    (app) => app.goOffline(),
    press("menu", "My profile"),
  ),
  "activities-offline": as("mia", press("menu"), (app) => app.goOffline(), press("Activities")),
  "profile-fault": as(
    "mia",
    press("menu", "My profile"),
    fill("Mia", " "),
    press("Update Profile Info", "Dismiss"),
  ),
  "profile-sections": as("gwen", press("menu", "My profile")),
  "profile-results": as("gwen", press("menu", "My profile", /Mentoring profile/)),
  "profile-notifications": as("gwen", press("menu", "My profile", /Notifications/)),
  "profile-account": as("gwen", press("menu", "My profile", /Account settings/)),
  "profile-change-mentor": as("gwen", press("menu", "My profile", /Account settings/, "Change Mentor")),
  "profile-badges": as("gwen", press("menu", "My profile", /Badges/)),
  "profile-leave": as("gwen", press("menu", "My profile", /Account settings/, "Leave Project")),
  "results-written": as("gwen", openResults),
  "results-failed": as("gwen", refused(/assessment_scores/), openResults),
  "results-well-done": as("gwen", openResults, press("Next")),
  "account-deletion": as("max", press("menu", "My profile", "FURTHER ACCOUNT SETTINGS")),
  "account-deletion-pending": as("ivy", press("menu", "My profile", "FURTHER ACCOUNT SETTINGS")),
  activities: as("mia", press("menu", "Activities")),
  "activities-further": as("mia", press("menu", "Activities"), scrollDown(1_000)),
  "activities-mentor": as("max", press("menu", "Activities")),
  "activities-none": as(
    "mia",
    answered(/attached_activities/, { data: [], meta: { record_count: 0 } }),
    press("menu", "Activities"),
  ),
  "activities-failed": as("mia", refused(/project_user_activities/), press("menu", "Activities")),
  "activity-text": as("mia", press("menu", "Activities", "Your first CV")),
  "activity-options": as("mia", press("menu", "Activities", /: Interviews/)),
  "activity-next": as("mia", press("menu", "Activities", /: Interviews/, "Next")),
  "activity-refused": as("mia", press("menu", "Activities", "Kind words")),
  "activity-picture": as("mia", press("menu", "Activities", "A picture of the future")),
  "activity-video": as("mia", press("menu", "Activities", "How others chose")),
  "activity-review": as("max", press("menu", "Activities", /Interviews.*Mia/)),
  assignments: as("mia", press("menu", "Assignments")),
  "assignments-mentor": as("max", press("menu", "Assignments")),
  "assignments-upload": as("mia", press("menu", "Assignments", "Upload Assignment"), chooseFile),
  "assignments-none": as(
    "mia",
    answered(/\/assignments/, { data: [], meta: { record_count: 0 } }),
    press("menu", "Assignments"),
  ),
  "start-of-mentee": as("amy", press("skip")),
  "start-of-mentor": as("ray", press("skip")),
  survey: as("ben", press("Start")),
  "survey-reasons": as("ben", press("Why we collect this information and how we use it")),
  "survey-failed": as(
    "ben",
    ({ page }) => page.route(/forms\/survey/, (route) => route.abort()),
    press("Start"),
  ),
  quiz: nobody(seeking, press("Resubmit form!")),
  proposals: nobody(seeking, press("Find my mentor now!")),
  "proposals-biography": nobody(seeking, press("Find my mentor now!", /(about|am) Gareth/)),
  "proposals-none": nobody(
    seeking,
    answered(/matching_users/, {
      data: { type: "matching_users", attributes: { potential_matching_users: [] } },
    }),
    press("Find my mentor now!"),
  ),
  "proposals-failed": nobody(seeking, refused(/matching_users/), press("Find my mentor now!")),
  "proposed-mentor": nobody(seeking, press("Find my mentor now!", /: Gareth/)),
  "proposed-mentor-confirm": nobody(seeking, press("Find my mentor now!", /: Gareth/, "Choose as mentor")),
  "my-mentor": as("mia", press("menu", "My mentor")),
  "mentor-form": as("ida", press("Let's get started!")),
  "mentor-form-end": as("ida", press("Let's get started!"), ({ page }) =>
    page.getByRole("button", { name: /Update Profile|Diweddaru/ }).scrollIntoViewIfNeeded(),
  ),
  "mentor-form-refused": as("ida", press("Let's get started!", "Submit For Review", "Dismiss")),
  ...Object.fromEntries(
    [0, 3, 7, 8, 9, 10, 11].map((page) => [
      `questionnaire-${page + 1}`,
      nobody(inMeadow("emyr"), press("Let's get started!"), answerUpTo(page)),
    ]),
  ),
  "questionnaire-refused": nobody(inMeadow("emyr"), press("Let's get started!", "OK")),
  "questionnaire-tips": nobody(
    inMeadow("emyr"),
    press("Let's get started!"),
    answerUpTo(8),
    press("Biography info"),
  ),
  mentors: as("leo", press("Find my mentor now!")),
  "mentors-search": as("leo", press("Find my mentor now!"), fill("music")),
  "mentors-ranked": as(
    "leo",
    press("Find my mentor now!", "Filters", "Music", "Maths", "Engineer", "Show results"),
  ),
  "mentors-none": as("leo", answered(/mentor_filters/, { data: [] }), press("Find my mentor now!")),
  "mentors-failed": as("leo", refused(/mentor_filters/), press("Find my mentor now!")),
  "mentors-filters": as("leo", press("Find my mentor now!", "Filters", "Music")),
  "mentors-both-languages": nobody(inMeadow("cai"), press("Find my mentor now!", "Filters")),
  "listed-mentor": nobody(inMeadow("cai"), press("Find my mentor now!", /: Owain/)),
  "proposed-mentor-stranger": nobody(seeking, press("Find my mentor now!", /: Dan/)),
  "sign-out": as("mia", press("menu", "Sign out")),
  "other-projects": as("mia", press("menu", "Project Switcher")),
  "slides-end": as("amy", ({ page }) => page.getByRole("button", { name: "indicator" }).last().click()),
  "link-signs-out": as("max", (app) => app.open("/invitations/new")),
  "link-not-usable": as("max", (app) => app.open("/invitations/expired")),
  "screen-broken": as("mia", fault, press("notification icon")),
  "message-broken": as("mia", fault, press("menu", "Max Moor")),
  "start-offline": as("mia", unreachable("abort")),
  "start-failed": as("mia", unreachable("refuse")),
  "start-update": as("mia", async (app) => {
    // Every release is raised, so the one that the app looks up is among them. The app that is
    // already running doesn't know of the change yet; the reload makes it start again and compare.
    for (const release of app.service.records.appReleases.all) release.android_version = "9.0";
    await app.reload();
  }),
};
