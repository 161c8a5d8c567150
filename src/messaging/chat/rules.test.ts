/*
 * Checks the pure rules behind the message list: day labels, the local date of a message, which
 * messages can be reported, and how presses change the selection. Nothing here needs a store or a
 * server; messages come from one factory whose defaults each case overrides.
 */
import { afterEach, describe, expect, test, vi } from "vitest";
import { Strings } from "../../core/texts";
import { type ChatMessage, messageFrom, type OpenChannel } from "../records";
import { dayLabel } from "./list/days";
import { isReportable, withPressed } from "./list/reportable";

const aMessage = (message: Partial<ChatMessage> = {}): ChatMessage => ({
  id: 7,
  body: "Hello",
  user_id: 2,
  inserted_at: "2025-01-05T10:00:00Z",
  date: "2025-01-05",
  channel_id: 1,
  state: "pending",
  automated: false,
  ...message,
});

// Language and time zone are global, so a test that changes them would otherwise affect the next
// ones.
afterEach(() => {
  Strings.setLanguage("en");
  vi.unstubAllEnvs();
});

test("days have their names in the user's language", () => {
  const labels = () => ["2025-01-06", "2025-01-05", "2025-01-03"].map((date) => dayLabel(date, "2025-01-06"));
  expect(labels()).toEqual(["Today", "Yesterday", "Jan 3rd 2025"]);
  Strings.setLanguage("cy");
  expect(labels()).toEqual(["Heddiw", "Ddoe", "Ion 3rd 2025"]);
});

test("what is written after midnight belongs to the new day, wherever the server's clock stands", () => {
  vi.stubEnv("TZ", "Europe/London");
  // London is an hour ahead of UTC in June: 22:30Z is 23:30 on the 25th, 23:30Z is 00:30 on the
  // 26th. The factory's own date is in January, so the expected dates can only come from
  // `inserted_at`.
  const atHalfPast = (hour: string) => messageFrom(aMessage({ inserted_at: `2025-06-25T${hour}:30:00Z` }), 1);
  expect([atHalfPast("22")?.date, atHalfPast("23")?.date]).toEqual(["2025-06-25", "2025-06-26"]);
});

describe("messages for a report", () => {
  const channel = (userRole: string, ...messages: ChatMessage[]): OpenChannel => ({
    channelId: 1,
    channelName: "Max",
    userRole,
    messages,
  });
  test.each([
    ["somebody else's", aMessage(), "mentor", true],
    ["one's own", aMessage({ user_id: 1 }), "mentor", false],
    ["one that was judged", aMessage({ state: "approved" }), "mentor", false],
    ["one to the supported", aMessage(), "supportee", false],
  ])("%s", (_, message, role, expected) => {
    // The viewer is user 1, while the factory's messages are by user 2.
    expect(isReportable(message, channel(role, message), "1")).toBe(expected);
  });

  test("a long press begins the choice, presses change it", () => {
    const [one, two] = [aMessage({ id: 1 }), aMessage({ id: 2 })];
    expect(withPressed([], "singlePress", one)).toEqual([]);
    const chosen = withPressed([], "longPress", one);
    expect(chosen).toEqual([one]);
    // Once something is chosen, a long press on another message leaves the choice as it is.
    expect(withPressed(chosen, "longPress", two)).toEqual([one]);
    expect(withPressed(chosen, "singlePress", two)).toEqual([one, two]);
    expect(withPressed(chosen, "singlePress", one)).toEqual([]);
    expect(withPressed([], "key", one)).toEqual([one]);
    expect(withPressed(chosen, "key", one)).toEqual([]);
  });
});
