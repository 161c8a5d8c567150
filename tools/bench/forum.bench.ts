/*
 * Measures scrolling through a long list of threads and a long thread of posts. Both tests
 * multiply demonstration records before signing in, open the list through the menu and finally
 * check that its last entry is in view, which proves that the whole list was passed.
 */
import { expect, test } from "../../e2e/support/test.ts";
import { figuresOfScrolling } from "./scrolling.ts";

/** Speed of a fast fling gesture */
const fling = { pixelsPerSecond: 3_000, mostSlow: 15 };

test("scrolling through a thousand threads", async ({ app, service }) => {
  const { threads } = service.records;
  const [newest] = threads.where({ name: "How do you revise?" });
  for (let index = 0; index < 1_000; index++) {
    // Each thread is a minute older than the one before, from 100,000 minutes (about 69 days) to
    // 100,999. Thread 999 is therefore the oldest of them.
    const created_at = new Date(Date.now() - (index + 100_000) * 60_000).toISOString();
    if (newest)
      threads.add({ ...newest, id: undefined, name: `Thread ${index}`, slug: `thread${index}`, created_at });
  }
  await app.signIn("mia");
  for (const control of ["menu", "Communities", "Threads tab"]) await app.press(control);
  await expect(app.page.getByText("How do you revise?")).toBeInViewport();
  await figuresOfScrolling(app.page, "1,000 threads", fling);
  await expect(app.page.getByText("Thread 999")).toBeInViewport();
});

test("scrolling through a thread of a thousand posts", async ({ app, service }) => {
  const { threads, posts } = service.records;
  const thread = threads.first({ name: "How do you revise?" });
  const kinds = posts.where({ community_thread_id: thread?.id });
  for (let index = 0; index < 1_000; index++) {
    const kind = kinds[index % kinds.length];
    if (kind) posts.add({ ...kind, id: undefined });
  }
  const last = posts.all.at(-1);
  // Gives the last record a text that no copy shares, so that the end of the list can be
  // recognised.
  if (last) Object.assign(last, { content: "The last word", state: "approved" });
  await app.signIn("mia");
  for (const control of ["menu", "Communities", "Threads tab", "How do you revise?"])
    await app.press(control);
  await expect(app.page.getByText("What helped you most?").first()).toBeInViewport();
  await figuresOfScrolling(app.page, "1,000 posts", fling);
  await expect(app.page.getByText("The last word")).toBeInViewport();
});
