import { expect, test } from "vitest";
import type { ChatMessage } from "../records";
import { isSameText, matchCopies } from "./copies";
import { newText } from "./outboxMessage";

test.each([
  ["Hello", "Hello", true],
  ["", " ", true],
  ["Hello", "Hello!", false],
  ["Hello", null, false],
  ["See https://tavora.example/a", "See <https://tavora.example/a>", true],
  ["I <3 you", "I <3 you", true],
  ["<https://tavora.example>", "<https://tavora.example>", true],
  ["You are an idiot, Sam", "You are an ¶¶¶¶¶, Sam", true],
  ["one two three four", "¶¶¶ two ¶¶¶¶¶ four", true],
  ["one two three four", "¶¶¶ three ¶¶¶ two ¶¶¶", false],
  ["aba", "ab¶¶ba", false],
])("%j is stored as %j: %s", (written, stored, expected) => {
  expect(isSameText(written, stored)).toBe(expected);
});

let sequence = 0;
const text = (body: string, after?: number, changes = {}) => ({
  ...newText({
    channel: { channelId: 12, channelName: "Sam" },
    body,
    userId: 7,
    projectId: 1,
    sequence: ++sequence,
  }),
  after,
  ...changes,
});
const copy = (id: number, body: string, changes: Partial<ChatMessage> = {}) =>
  ({ id, body, user_id: 7, channel_id: 12, ...changes }) as ChatMessage;

test.each([
  ["its copy", text("Hi", 5), [copy(6, "Hi")], true],
  ["an older message of the same words", text("Hi", 5), [copy(5, "Hi")], false],
  ["somebody else's equal text", text("Hi", 5), [copy(6, "Hi", { user_id: 8 })], false],
  ["the same words in another channel", text("Hi", 5), [copy(6, "Hi", { channel_id: 13 })], false],
  ["whatever comes before it was sent", text("Hi"), [copy(6, "Hi")], false],
  ["the copy that was seen before", text("Hi", 5, { copy: 8 }), [copy(6, "Hi"), copy(8, "Hi")], true],
  ["only that one", text("Hi", 5, { copy: 8 }), [copy(6, "Hi")], false],
])("a text is confirmed by %s", (_, waiting, delivered, isConfirmed) => {
  expect(matchCopies([waiting], delivered).copies.has(waiting.key)).toBe(isConfirmed);
});

test("two equal texts stay two messages, in whichever order their copies come", () => {
  const [first, second] = [text("ok", 5), text("ok", 8)];
  const once = matchCopies([first, second], [copy(9, "ok")]).left;
  expect(once).toHaveLength(1);
  expect(matchCopies(once, [copy(9, "ok")]).left).toHaveLength(1);
  // The first text's copy, which was missed before.
  expect(matchCopies(once, [copy(9, "ok"), copy(6, "ok")]).left).toHaveLength(0);
  expect(matchCopies([first, second], [copy(9, "ok"), copy(6, "ok")]).left).toHaveLength(0);
});
