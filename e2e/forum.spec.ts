import type { App } from "./support/app.ts";
import { expect, test } from "./support/test.ts";

const thread = ({ page }: App, name: string) => page.getByRole("button", { name }).filter({ visible: true });

async function openThreads(app: App) {
  await app.press("menu");
  await app.press("Communities");
  await app.press("Threads tab");
}

test("a thread is found by words and topics, its like taken back, and others looked up among the archived ones", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  await app.signIn("mia");
  await openThreads(app);
  await expect(thread(app, "Question of the week 10")).toBeInViewport();

  await app.press("Select topics");
  await page.getByRole("checkbox", { name: "Getting started" }).click();
  await app.press("Close");
  await page.getByRole("textbox").fill(" an  IDEA ");
  // The keyboard's return key also searches.
  await page.keyboard.press("Enter");
  await expect(thread(app, "An idea without answers yet")).toBeInViewport();
  await expect(thread(app, "Question of the week 10")).toBeHidden();
  await app.press("1 Like");
  await expect(page.getByRole("button", { name: "0 Like" })).toBeInViewport();
  await app.expectAccessible();

  // Staff close the topic meanwhile.
  Object.assign(service.records.topics.first({ name: "Getting started" }) ?? {}, { is_active: false });
  await app.press("Select topics");
  await expect(page.getByRole("checkbox", { name: "Getting started" })).toBeHidden();
  await app.press("Close");

  // Removing the topic ends the search.
  await app.press("Remove Getting started");
  await expect(thread(app, "Question of the week 10")).toBeInViewport();
  await app.press("search icon");
  await expect(page.getByRole("dialog")).toContainText(texts.VALIDATION_MESSAGES.PLEASE_ENTER_TEXT);
  await app.press("Dismiss");

  await app.press("Add Thread button");
  await app.press("Archived Threads");
  await expect(thread(app, "Summer plans")).toBeInViewport();
  await expect(page.getByRole("button", { name: /Like/ })).toBeHidden();

  // After switching tabs the search is reset.
  await app.press("Topics tab");
  await app.press("Threads tab");
  await expect(thread(app, "Question of the week 10")).toBeInViewport();
});

test("archived members read and search, but are told that they can't take part", async ({ app, service }) => {
  const { page, texts } = app;
  const { id } = service.as("Mia").user;
  for (const member of service.records.projectUsers.where({ user_id: id })) member.is_archived = true;
  const press = (control: string | RegExp) =>
    page.getByRole("button", { name: control }).filter({ visible: true }).first().click();
  await app.signIn("mia");
  await openThreads(app);
  await press(/Like$/);
  await expect(page.getByText(texts.ASK_THE_GURU_SCREEN.USER_ARCHIVED)).toBeVisible();
  await press("search icon");
  await thread(app, "How do you revise?").click();
  await expect(page.getByRole("heading", { name: texts.HEADER_TEXTS.POSTS })).toBeVisible();
  for (const control of [/^Like thread post/, "Delete thread post button", "Add thread post button"])
    await press(control);

  await page.getByRole("textbox").fill("  DESK ");
  await app.press("Thread posts search button");
  await expect(page.getByText("What helped you most?")).toBeHidden();
  await expect(page.getByText("My desk today")).toBeInViewport();
  const [post] = service.records.posts.where({ content: "My desk today" });
  if (post) service.records.posts.add({ ...post, id: undefined, attachments: [], content: "A desk outside" });
  await app.press("Thread posts search button");
  await expect(page.getByText("A desk outside")).toBeVisible();
  const changes = service.requests.filter(
    ({ method, path }) => method !== "GET" && /threads|posts/.test(path),
  );
  expect(changes).toEqual([]);
  await app.press("Edit thread name button");
  await page.getByRole("textbox").fill("How do you learn?");
  await app.press("Update");
  await expect(page.getByText("How do you learn?").last()).toBeInViewport();
});

test("a post is written, changed and deleted, and a link in it opens as it was written", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  await app.signIn("mia");
  await openThreads(app);
  await thread(app, "An idea without answers yet").click();
  await expect(page.getByText(texts.COMMUNITIES_SCREEN.SORRY_TEXT)).toBeInViewport();
  await app.press("Go Back");
  // The button on a card also works, and then the thread opens.
  await page.getByRole("button", { name: "Add new post" }).nth(1).click();
  await app.press("Submit");
  await expect(page.getByRole("dialog")).toContainText(texts.VALIDATION_MESSAGES.ENTER_SOME_POST_CONTENT);
  await app.press("Dismiss");
  await page.getByRole("textbox").fill("  *Read* https://example.org/a_b_c  ");
  await app.press("Submit");
  await expect(page.getByText(texts.TOAST_MESSAGES.POST_ADDED_SUCCESSFULLY)).toBeVisible();
  await expect(page.getByText("Read", { exact: true })).toBeInViewport();
  await page.context().route("https://example.org/**", (route) => route.fulfill({ body: "There" }));
  const opened = page.waitForEvent("popup");
  await app.press("https://example.org/a_b_c");
  await expect(await opened).toHaveURL("https://example.org/a_b_c");

  await app.press("Edit thread post button");
  await page.getByRole("textbox").fill("Never mind");
  await app.press("Update");
  await expect(page.getByText("Never mind")).toBeInViewport();
  await app.press("Delete thread post button");
  await expect(page.getByText("Never mind")).toBeHidden();
  expect(service.records.posts.where({ content: "Never mind" })).toEqual([]);
  await app.press("Go Back");
  await expect(thread(app, "An idea without answers yet")).toBeInViewport();
});

test("a second press deletes no other post, though the next one moves up under it", async ({
  app,
  service,
}) => {
  const { page } = app;
  await app.signIn("joy");
  await openThreads(app);
  await thread(app, "How do you revise?").click();
  const bin = page.getByRole("button", { name: "Delete thread post button" }).first();
  const { x, y, width, height } = (await bin.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  // Pressed while the post is being sent.
  const secondPress = page.evaluate(
    ([left = 0, top = 0]) =>
      new Promise<void>((done) => {
        new MutationObserver((_, observer) => {
          if (document.body.textContent.includes("What helped you most?")) return;
          observer.disconnect();
          const press = new MouseEvent("click", { bubbles: true, clientX: left, clientY: top });
          document.elementFromPoint(left, top)?.dispatchEvent(press);
          done();
        }).observe(document.body, { childList: true, subtree: true });
      }),
    [x + width / 2, y + height / 2],
  );
  await bin.click();
  await secondPress;
  await app.press("Go Back");
  await expect(thread(app, "Question of the week 10")).toBeInViewport();
  expect(service.requests.filter(({ method }) => method === "DELETE")).toHaveLength(1);
});

/** Opens a thread with thirty posts by the user. Returns a function that adds another. */
async function openLongThread(app: App) {
  const { page, service } = app;
  const { posts, threads } = service.records;
  const { id: community_thread_id } = threads.first({ name: "How do you revise?" }) ?? {};
  const [own] = posts.where({ community_thread_id, user_id: service.as("mia").user.id });
  const write = (content: string) => own && posts.add({ ...own, id: undefined, content });
  for (let number = 1; number <= 30; number++) write(`Note ${number}`);
  await app.signIn("mia");
  await openThreads(app);
  await thread(app, "How do you revise?").click();
  await expect(page.getByText("What helped you most?")).toBeInViewport();
  return write;
}

const postText = ({ page }: App) => page.getByRole("textbox").filter({ visible: true });

async function attach(app: App, name: string) {
  const { page } = app;
  const choosing = page.waitForEvent("filechooser");
  await app.press("Upload Image");
  await app.press("Photo Library");
  await (await choosing).setFiles({ name, mimeType: "image/png", buffer: Buffer.alloc(100) });
  await expect(page.getByText(name)).toBeVisible();
}

test("what can't be sent stays in its form, and the thread stays where it was left", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  await openLongThread(app);
  const note = page.getByText("Note 14", { exact: true });
  await page.mouse.move(150, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(note).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [50] });
  const before = await note.boundingBox();
  const card = page
    .locator("div", { has: note })
    .filter({ has: page.getByRole("button", { name: "Edit thread post button" }) });
  await card.last().getByRole("button", { name: "Edit thread post button" }).click();

  const text = postText(app);
  await text.fill("Note 14, again");
  await attach(app, "notes.png");
  service.next("POST", "files/tavora-assets/upload", { status: 500 });
  await app.press("Update");
  await expect(page.getByRole("dialog")).toContainText(texts.APP_NOTICES.UPLOAD_FAILED);
  await app.press("Dismiss");
  await app.press("remove attachment");
  service.next("PUT", "posts", { status: 403, body: { errors: [{ title: "Not this word" }] } });
  await app.press("Update");
  await expect(page.getByRole("dialog")).toContainText("Not this word");
  await app.press("Dismiss");
  await expect(text).toHaveValue("Note 14, again");
  await app.expectAccessible();

  await app.press("Update");
  const changed = page.getByText("Note 14, again", { exact: true });
  await expect(changed).toBeInViewport();
  expect((await changed.boundingBox())?.y).toBeCloseTo(before?.y ?? 0, -1);
  await app.expectAccessible();
});

test("a thread that somebody has archived meanwhile offers nothing more after the refusal", async ({
  app,
}) => {
  const { page, service } = app;
  await openLongThread(app);
  const open = service.records.threads.first({ name: "How do you revise?" });
  service.records.threads.change(open?.id, { is_archived: true });
  const add = page.getByRole("button", { name: "Add thread post button" });
  await add.click();
  await postText(app).fill("Too late");
  await app.press("Submit");
  await app.press("Dismiss");
  await app.press("Go Back");
  await expect(add).toBeHidden();
  await expect(page.getByText("Follow", { exact: true })).toBeHidden();
});

test("what is written anew comes to the screen, though the thread is long", async ({ app }) => {
  const { page } = app;
  const text = postText(app);
  const write = await openLongThread(app);
  await app.press("Add thread post button");
  await text.fill("That is all");
  await app.press("Go Back");
  await app.press("Add thread post button");
  await expect(text).toHaveValue("That is all");
  // The reloaded thread has this one above the new post.
  write("I was faster");
  app.service.next("GET", "threads", { delay: 500 });
  await app.press("Submit");
  await expect(page.getByText("I was faster")).toBeVisible();
  await expect(page.getByText("That is all", { exact: true })).toBeInViewport();
  // Only a few earlier posts are rendered, so the list needn't scroll past all of them.
  const note = (number: number) => page.getByText(`Note ${number}`, { exact: true });
  await expect(note(1)).toHaveCount(0);

  // From here on the reader stays in place.
  const field = page.getByRole("textbox", { name: "Search thread post text field" });
  await field.fill("Note 3");
  await page.keyboard.press("Enter");
  await expect(note(3)).toBeInViewport();
  await field.fill("");
  await expect(note(27)).toBeInViewport();
  await app.press("Show earlier posts");
  await expect(note(26)).toBeInViewport();
  await expect(note(27)).toBeInViewport();
  await expect(field).not.toBeInViewport();
  await page.getByRole("button", { name: "Delete thread post button" }).last().click();
  await expect(page.getByText("That is all", { exact: true })).toHaveCount(0);
  await expect(note(30)).toBeInViewport();
  await app.press("Add thread post button");
  await expect(text).toHaveValue("");
});

test("whoever comes back to a post that is on its way sees it, and can't write into it, where it would be lost", async ({
  app,
  service,
}) => {
  const text = postText(app);
  await app.signIn("mia");
  await openThreads(app);
  await thread(app, "How do you revise?").click();
  await app.press("Add thread post button");
  await attach(app, "desk.png");
  await text.fill("Or not quite");
  service.next("POST", "posts", { delay: 3_000 });
  await app.press("Submit");
  await expect(text).not.toBeEditable();
  await app.press("Go Back");
  await app.press("Add thread post button");
  await expect(text).toHaveValue("Or not quite");
  await expect(text).not.toBeEditable();
  await expect(text).toHaveValue("");
  await expect(app.page.getByText("desk.png")).toBeHidden();
  expect(service.records.posts.where({ content: "Or not quite" })).toMatchObject([{ attachments: [{}] }]);
});

test("a list that is pulled down comes anew although the project can't be loaded", async ({
  app,
  service,
}) => {
  await app.signIn("mia");
  await openThreads(app);
  await expect(thread(app, "Question of the week 10")).toBeInViewport();
  for (const { id } of service.records.threads.where({ name: "Question of the week 10" }))
    service.records.threads.change(id, { name: "Question of the year" });
  service.disturb(({ path }) =>
    path.startsWith("v2/projects") ? { status: 502, malformed: true } : undefined,
  );
  // Retries, as scrolling has no effect until the list has its layout.
  await expect(async () => {
    await app.pullDown();
    await expect(thread(app, "Question of the year")).toBeInViewport({ timeout: 500 });
  }).toPass();
});

test("a thread that is begun in one project waits there", async ({ app }) => {
  const { page } = app;
  const begin = async () => {
    await openThreads(app);
    await app.press("Add Thread button");
    await page.getByRole("button", { name: "Add Thread", exact: true }).click();
  };
  const goTo = async (project: string) => {
    await app.press("Go Back");
    await app.press("menu");
    await app.press("Project Switcher");
    await app.press(project);
  };
  const name = page.getByRole("textbox", { name: "Enter Thread" });
  await app.signIn("carol");
  await begin();
  await page.getByRole("combobox").click();
  await app.press("Exams");
  await name.fill("Mock exams");
  await goTo("Oak Fund: Crossroads");
  await begin();
  await expect(name).toHaveValue("");
  await expect(page.getByRole("combobox")).not.toContainText("Exams");
  await goTo("Bryn Trust: Lighthouse");
  await begin();
  await expect(name).toHaveValue("Mock exams");
});

test("a new thread begins empty, even if another one has the number of its topic", async ({
  app,
  service,
}) => {
  const { threads, topics } = service.records;
  const [topic, other] = [topics.first({ name: "Exams" }), threads.first({ name: "How do you revise?" })];
  if (topic && other) threads.add({ ...other, id: topic.id, topic_ids: [topic.id], name: "Numbered alike" });
  await app.signIn("mia");
  await app.press("menu");
  await app.press("Communities");
  await thread(app, "Exams").click();
  await expect(thread(app, "Numbered alike")).toBeInViewport();
  await app.press("Add thread");
  await expect(app.page.getByRole("textbox", { name: "Enter Thread" })).toHaveValue("");
});

test("a coordinator adds a topic and changes it, and begins a thread in it, whatever the lists do meanwhile", async ({
  app,
  service,
}) => {
  const { page, texts } = app;
  const field = (place: number) => page.getByRole("textbox").filter({ visible: true }).nth(place);
  await app.signIn("joy");
  await app.press("menu");
  await app.press("Communities");
  await app.press("Add topic button");
  await field(0).fill("   ");
  await app.press("Submit");
  await expect(page.getByRole("dialog")).toContainText(texts.VALIDATION_MESSAGES.ENTER_TOPIC_NAME);
  await app.press("Dismiss");
  await field(0).fill("Driving");
  await field(1).fill("Lessons and tests");
  service.next("GET", "topics", { status: 500 });
  await app.press("Submit");
  await expect(page.getByText(texts.TOAST_MESSAGES.TOPIC_ADDED_SUCCESSFULLY)).toBeVisible();
  await page.getByRole("button", { name: texts.RETRY }).filter({ visible: true }).click();
  await page.mouse.move(150, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 1_000);
    await expect(thread(app, "Driving")).toBeInViewport({ timeout: 200 });
  }).toPass();

  await page.getByRole("button", { name: "Edit topic" }).last().click();
  await field(0).fill("Driving a car");
  await app.press("Active Topic");
  await app.press("Update");
  await thread(app, "Driving a car").click();
  expect(service.records.topics.first({ name: "Driving a car" })).toMatchObject({ is_active: false });

  await app.press("Add thread");
  await expect(page.getByRole("combobox")).toContainText("Driving a car");
  await app.expectAccessible();
  await field(0).fill("Theory");
  await field(1).fill("Which app helped you?");
  await app.press("Submit");
  await expect(thread(app, "Theory")).toBeInViewport();
  await app.press("Edit");
  await field(0).fill("Theory and practice");
  await app.press("Update");
  await expect(thread(app, "Theory and practice")).toBeInViewport();
});
