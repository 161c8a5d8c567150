import { expect, test, vi } from "vitest";
import { Abandoned } from "../core/http";
import { recordOf } from "../core/lists";
import { getSelectedProject, getUserDetails, projectSwitcher } from "../core/project";
import { sendWritten, write } from "../core/written";
import { breakAfterPost, startApp } from "../testing";
import { sendPost } from "./editors/sendPost";
import { deletePost, getThreadsData } from "./posts";
import { getArchivedThreads, getThreads, submitThread, updatedThread } from "./threads";
import { submitTopic } from "./topics";

async function inForum(name: string) {
  const app = await startApp({ signedInAs: "mia" });
  const { records } = app.service;
  await app.dispatch(getSelectedProject(records.projects.first({ name: "Lighthouse" })?.id));
  const thread = records.threads.first({ name });
  if (!thread) throw new Error(name);
  const attributesOf = <Type extends "posts" | "threads">(type: Type, id: unknown) =>
    recordOf(app.store.getState(), type, String(id))?.attributes;
  return { ...app, thread, attributesOf };
}

const picture = (filename: string) => ({ filename, format: "image/png", size: 3, url: "data:image/png,abc" });
const uploads = ({ path }: { path: string }) => path.endsWith("upload");

test("after a refused post the next try sends its picture once", async () => {
  const { service, dispatch, thread } = await inForum("How do you revise?");
  const post = { threadId: String(thread.id), content: "Here", picture: picture("desk.png") };
  service.next("POST", "posts", { status: 403, body: { errors: [{ title: "Not now" }] } });
  await expect(dispatch(sendPost(post))).rejects.toMatchObject({ status: 403 });
  expect(await dispatch(sendPost(post))).toMatchObject({ attributes: { state: "pending" } });
  expect(service.requests.filter(uploads)).toHaveLength(1);
  const [sent] = service.records.posts.where({ content: "Here" });
  expect(sent?.attachments).toEqual([
    expect.objectContaining({ attachment_filename: "desk.png", attachment_size: expect.any(String) }),
  ]);
});

test("what has arrived although its answer was lost isn't there twice", async () => {
  const { service, dispatch, thread } = await inForum("How do you revise?");
  const { posts, threads, topics } = service.records;
  const [topic] = topics.where({ project_id: thread.project_id });
  service.as("Mia").user.super_admin = true;

  await Promise.all([dispatch(getThreadsData(thread.slug)), dispatch(getUserDetails())]);
  const newThread = { name: "Tea?", post: { content: "Or coffee?" }, topic_ids: [String(topic?.id)] };
  const tries = [
    ["posts", () => dispatch(sendPost({ threadId: String(thread.id), content: "Tea", picture: null }))],
    ["threads", () => dispatch(submitThread(newThread))],
    ["topics", () => dispatch(submitTopic({ name: "Drinks", description: "Hot ones" }))],
  ] as const;
  for (const [path, send] of tries) {
    breakAfterPost(service, path);
    await expect(send()).rejects.toBeTruthy();
    await expect(send()).rejects.toBeTruthy();
    service.disturb();
    await send();
  }
  const made = [
    posts.where({ content: "Tea" }),
    threads.where({ name: "Tea?" }),
    topics.where({ name: "Drinks" }),
  ];
  expect(made.map(({ length }) => length)).toEqual([1, 1, 1]);

  // Sending the same text again on purpose creates a second record: it must not be mistaken for a duplicate.
  for (const [path, send] of tries) {
    for (let times = 0; times < 2; times++) {
      service.next("POST", path, { status: 504, malformed: true });
      await expect(send()).rejects.toBeTruthy();
    }
    // Only the response is lost: nothing needs to be sent again.
    service.next("POST", path, { status: 504, malformed: true, takesEffect: true });
    await send();
  }
  expect(posts.where({ content: "Tea" })).toHaveLength(2);
  expect(threads.where({ name: "Tea?" })).toHaveLength(2);
  expect(topics.where({ name: "Drinks" })).toHaveLength(2);

  // A request that never arrived must not be matched with another user's record.
  for (const { id } of threads.where({ name: "Tea?" }))
    threads.change(id, { user_id: service.as("Max").user.id });
  service.next("POST", "threads", { status: 504, malformed: true });
  await expect(tries[1][1]()).rejects.toBeTruthy();
  await tries[1][1]();
  expect(threads.where({ name: "Tea?" })).toHaveLength(3);
});

test("a thread whose first post was changed after a lost answer is no retry", async () => {
  const { service, dispatch } = await inForum("How do you revise?");
  const topic_ids = [String(service.records.topics.first({ name: "Getting started" })?.id)];
  const send = (content: string) => dispatch(submitThread({ name: "Tea?", post: { content }, topic_ids }));
  await dispatch(getUserDetails());
  breakAfterPost(service, "threads");
  await expect(send("Or coffee?")).rejects.toBeTruthy();
  service.disturb();
  await send("Or coffee? Or cocoa?");
  expect(service.records.posts.where({ content: "Or coffee? Or cocoa?" })).toHaveLength(1);
});

test.each([
  ["gives up a post after a lost answer can say the same later", "", 2],
  ["comes back to prepared words after a lost answer doesn't send them twice", "Me too", 1],
])("whoever %s", async (_, prepared, posts) => {
  const { service, dispatch, thread } = await inForum("How do you revise?");
  const initial = { text: prepared };
  const change = (text: string) => dispatch(write("reply", initial, { text }));
  const post = ({ text: content }: typeof initial) =>
    dispatch(sendPost({ threadId: String(thread.id), content, picture: null }));
  await Promise.all([dispatch(getThreadsData(thread.slug)), dispatch(getUserDetails())]);
  breakAfterPost(service, "posts");
  change("Me too");
  await expect(dispatch(sendWritten("reply", initial, post))).rejects.toBeTruthy();
  service.disturb();
  change(prepared);
  change("Me too");
  await dispatch(sendWritten("reply", initial, post));
  expect(service.records.posts.where({ content: "Me too" })).toHaveLength(posts);
});

test("whoever opens the app anew after a lost answer finds the post there, and doesn't send it again", async () => {
  const { service, dispatch, thread, restart } = await inForum("How do you revise?");
  const post = () => ({ threadId: String(thread.id), content: "Tea", picture: picture("tea.png") });
  await Promise.all([dispatch(getThreadsData(thread.slug)), dispatch(getUserDetails())]);
  breakAfterPost(service, "posts");
  await expect(dispatch(sendPost(post()))).rejects.toBeTruthy();
  service.disturb();
  const again = await restart();
  await again.dispatch(getThreadsData(thread.slug));
  await again.dispatch(sendPost(post()));
  expect(service.records.posts.where({ content: "Tea" })).toHaveLength(1);
});

test("whoever goes to another project while a post is on its way doesn't post it again on coming back", async () => {
  const { service, dispatch, thread } = await inForum("How do you revise?");
  const come = () =>
    Promise.all([dispatch(getThreadsData(thread.slug)), dispatch(getSelectedProject(thread.project_id))]);
  const send = () => dispatch(sendPost({ threadId: String(thread.id), content: "Bye", picture: null }));
  await come();
  service.next("POST", "posts", { delay: 200 });
  const sending = send();
  await vi.waitFor(() => expect(service.requests.at(-1)?.method).toBe("POST"));
  dispatch(projectSwitcher());
  await expect(sending).rejects.toBeInstanceOf(Abandoned);
  await come();
  await dispatch(getUserDetails());
  await send();
  expect(service.records.posts.where({ content: "Bye" })).toHaveLength(1);
});

test("a changed post keeps its picture until another takes its place", async () => {
  const { service, dispatch, thread, attributesOf } = await inForum("How do you revise?");
  const own = service.records.posts.first({ content: "My desk today" });
  if (own) own.user_id = service.as("mia").user.id;
  // In the format that the app sends.
  const held = own?.attachments.map((file) => ({ ...file, attachment_size: "52000" as unknown as number }));
  Object.assign(own ?? {}, { attachments: held });
  await dispatch(getThreadsData(thread.slug));
  const postId = String(own?.id);
  const change = { threadId: "", postId, attachments: attributesOf("posts", postId)?.attachments };
  await dispatch(sendPost({ ...change, content: "Still my desk", picture: null }));
  expect(own?.attachments).toEqual(held);
  await dispatch(sendPost({ ...change, content: "A new desk", picture: picture("new.png") }));
  expect(own?.attachments).toMatchObject([{ attachment_filename: "new.png" }]);
  expect(attributesOf("posts", postId)).toMatchObject({ content: "A new desk", state: "pending" });
});

test("a post that somebody else has deleted leaves the thread", async () => {
  const { service, dispatch, store, thread, attributesOf } = await inForum("How do you revise?");
  const { data = [] } = await dispatch(getThreadsData(thread.slug));
  const id = data?.[0]?.id ?? "";
  service.records.posts.remove(id);
  await expect(dispatch(deletePost(id))).rejects.toMatchObject({ status: 404 });
  expect(attributesOf("posts", id)?.state).toBe("deleted");
  expect(store.getState().errorHandler.error).toMatch(/deleted this in the meantime/);
});

test("a new name leaves an archived thread where it is, and lists keep the topics that only its page knows", async () => {
  const { dispatch, thread, attributesOf } = await inForum("Summer plans");
  const id = String(thread.id);
  await dispatch(getThreadsData(thread.slug));
  await dispatch(updatedThread({ id, name: "Autumn plans" }));
  await dispatch(getArchivedThreads());
  const archived = { name: "Autumn plans", is_archived: true, topic_ids: [{ name: "Getting started" }] };
  expect(attributesOf("threads", id)).toMatchObject(archived);
  await dispatch(updatedThread({ id, is_archived: false }));
  expect(attributesOf("threads", id)?.is_archived).toBe(false);
  expect((await dispatch(getThreads())).data?.map((each) => each.id)).toContain(id);
});
