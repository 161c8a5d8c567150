import { answered, as, fill, openList, press, refused, type Screen, type Step } from "./steps.ts";

const inThreads = press("menu", "Communities", "Threads tab");

const inArchived = press("menu", "Communities", "Threads tab", "Add Thread button", "Archived Threads");

const addThread = /^(Add Thread|Ychwanegu Llinyn)$/;

const editFirst: Step = ({ page }) =>
  page
    .getByRole("button", { name: /^(Edit|Addasu)/ })
    .first()
    .click();

/** Posts with unusual content (edge cases) in the top thread. */
const oddPosts: Step = async ({ service }) => {
  const { threads, posts } = service.records;
  const thread = threads.first({ name: "How do you revise?" });
  const [first, ...others] = posts.where({ community_thread_id: thread?.id });
  const contents = [
    "*_Really?_* <script>alert(1)</script> <b>no</b> *open _mixed* marks_ www.example.org/a_b*c*",
    "Longword".repeat(1_000),
    "😀👨‍👩‍👧🏴󠁧󠁢󠁷󠁬󠁳󠁿".repeat(60),
    `See https://example.org/${"very-long-address/".repeat(20)}`,
  ];
  for (const { id } of others) posts.remove(id);
  for (const content of contents) if (first) posts.add({ ...first, id: undefined, content });
  if (thread) thread.name = "Whether anybody has an idea how one learns all this until Friday without tears";
};

const scrolled: Step = async ({ page }) => {
  await page.waitForTimeout(1_000);
  await page.mouse.move(150, 400);
  await page.mouse.wheel(0, 3_000);
  await page.waitForTimeout(1_000);
};

const attachPicture: Step = async (app) => {
  const choosing = app.page.waitForEvent("filechooser");
  await press("Upload Image", "Photo Library")(app);
  const buffer = Buffer.alloc(120_000);
  await (await choosing).setFiles({
    name: "what my desk looks like today.png",
    mimeType: "image/png",
    buffer,
  });
};

const inThread = (name: string) => press("menu", "Communities", "Threads tab", name);

const chooseTopics: Step = async (app) => {
  await press("Select topics")(app);
  for (const topic of [0, 2, 3, 4, 5])
    await app.page
      .getByRole("dialog")
      .getByRole("checkbox")
      .nth(topic + 1)
      .click();
  await press("Close")(app);
};

export const community: Record<string, Screen> = {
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
};
