import { describe, expect, test } from "vitest";
import type { ChatMessage } from "../records";
import { mergedPage, withLiveMessage, withModeration } from "./merge";

const message = (id: number, changes: Partial<ChatMessage> = {}): ChatMessage => ({
  id,
  body: `Text ${id}`,
  user_id: 7,
  inserted_at: "2025-05-14T15:30:00Z",
  date: "2025-05-14",
  channel_id: 12,
  state: "pending",
  ...changes,
});
const list = (...ids: number[]) => ids.map((id) => message(id));
const idsOf = (messages: readonly ChatMessage[]) => messages.map(({ id }) => id);

test.each([
  ["the first page of an unknown channel", [], "newest", [3, 2, 1], [3, 2, 1]],
  ["an empty page says nothing", [3, 2], "newest", [], [3, 2]],
  ["the newest page ends what was known before it", [6, 5, 2, 1], "newest", [7, 6, 5], [7, 6, 5]],
  ["what came live meanwhile stays on top", [9, 8, 5, 1], "newest", [7, 6, 5], [9, 8, 7, 6, 5]],
  [
    "after a lost connection, history that joins on stays",
    [6, 5, 2, 1],
    "missed",
    [7, 6, 5],
    [7, 6, 5, 2, 1],
  ],
  ["after a long one there is a gap, so it goes", [4, 3, 2], "missed", [9, 8, 7], [9, 8, 7]],
  ["also when something has come live already", [9, 3, 2], "missed", [9, 8, 7], [9, 8, 7]],
  ["an older page goes to the end", [9, 8, 7], "older", [6, 5], [9, 8, 7, 6, 5]],
  [
    "an older page that live messages have shifted doubles nothing",
    [9, 8, 7],
    "older",
    [8, 7, 6],
    [9, 8, 7, 6],
  ],
] as const)("%s", (_, known, kind, page, expected) => {
  expect(idsOf(mergedPage(list(...known), list(...page), kind))).toEqual(expected);
});

test("a page renews what has changed and keeps the other messages as they are", () => {
  const known = list(3, 2, 1);
  const page = [message(3), message(2, { state: "declined" })];
  const merged = mergedPage(known, page, "older");
  expect(merged[0]).toBe(known[0]);
  expect(merged[1]).toBe(page[1]);
  expect(merged[2]).toBe(known[2]);
});

test("a page doesn't take the news from a live message that nobody has noticed yet", () => {
  const live = message(3, { new_message: true });
  const [merged] = mergedPage([live], [message(3, { new_message: false, state: "approved" })], "newest");
  expect(merged).toMatchObject({ new_message: true, state: "approved" });
});

test("live messages stand in the server's order, each once", () => {
  const known = list(5, 3);
  expect(idsOf(withLiveMessage(known, message(6)))).toEqual([6, 5, 3]);
  expect(idsOf(withLiveMessage(known, message(4)))).toEqual([5, 4, 3]);
  expect(withLiveMessage(known, message(5, { state: "approved" }))[0]?.state).toBe("approved");
  expect(idsOf(withLiveMessage(known, message(5)))).toEqual([5, 3]);
});

describe("a decision about a message", () => {
  const known = [message(5), message(3, { last_page: true })];

  test("changes it in its place; what was declined stays readable for its author", () => {
    const [, approved] = withModeration(known, message(3, { state: "approved", body: "New" }), "7");
    expect(approved).toMatchObject({ state: "approved", body: "New", last_page: true });
    const [declined] = withModeration(known, message(5, { state: "declined", body: "" }), "7");
    expect(declined).toMatchObject({ state: "declined", body: "Text 5" });
  });

  test.each([
    ["somebody else's new message appears", { user_id: 8 }, 6, [6, 5, 3]],
    ["also between others", { user_id: 8, state: "flagged" }, 4, [5, 4, 3]],
    ["one from history that isn't loaded doesn't", { user_id: 8 }, 2, [5, 3]],
    ["a declined one doesn't", { user_id: 8, state: "declined" }, 6, [5, 3]],
    ["one's own doesn't: its copy comes by itself", { user_id: 7 }, 6, [5, 3]],
  ] as const)("%s", (_, changes, id, expected) => {
    expect(idsOf(withModeration(known, message(id, changes), "7"))).toEqual(expected);
  });
});
