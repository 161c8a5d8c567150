import { afterEach, expect, test, vi } from "vitest";
import { ownMentor } from "../messaging/data";
import { stateWith } from "../testing";
import { endDay, maybeWithDay } from "./farewell/endDay";
import { praise, shareText } from "./recap/results";
import { age } from "./step/age";
import { isLocked } from "./step/isLocked";
import { plainLook } from "./step/plainLook";

afterEach(() => void vi.unstubAllEnvs());

test.each([
  // Daylight saving time starts in London at 1:00 on this day.
  ["2026-03-29", "2026-03-28T23:59:59Z", true],
  ["2026-03-29", "2026-03-29T00:00:00Z", false],
  ["2026-03-30", "2026-03-29T23:30:00Z", true],
  ["2026-03-30", "2026-03-30T00:00:00Z", false],
  ["2026-03-29T12:00:00", "2026-03-29T10:59:59Z", true],
  ["2026-03-29T12:00:00", "2026-03-29T11:00:00Z", false],
  ["2026-03-29T12:00:00+02:00", "2026-03-29T10:00:00Z", false],
  ["soon", "2026-03-29T10:00:00Z", false],
  [null, "2026-03-29T10:00:00Z", false],
])("a step that opens at %s is locked at %s: %s", (unlockDate, now, locked) => {
  vi.stubEnv("TZ", "Europe/London");
  expect(isLocked(unlockDate, Date.parse(now))).toBe(locked);
});

test.each([
  [30, "just now"],
  [-60, "just now"],
  [60, "1 minute ago"],
  [59 * 60, "59 minutes ago"],
  [61 * 60, "1 hour ago"],
  [24 * 3600 - 1, "23 hours ago"],
  [24 * 3600, new Date(Date.UTC(2026, 2, 29, 12)).toLocaleDateString()],
])("a note that was written %s seconds ago says %s, however the server writes times", (seconds, text) => {
  const time = Date.UTC(2026, 2, 29, 12);
  const now = time + seconds * 1000;
  for (const written of [time, time / 1000, String(time / 1000), new Date(time).toISOString()]) {
    expect(age(written, now)).toBe(text);
  }
});

test("a step's words lose their author's empty lines and styles, and nothing else", () => {
  const html = `<p><br /></p><p style="color:red" id='a'>One</p><p> <br> </p><b style='x' style="y">two</b> style="z"`;
  expect(plainLook(html)).toBe(`<p id='a'>One</p><b>two</b> style="z"`);
  expect(plainLook(undefined)).toBe("");
});

test("the mentor is the other one of the two, not whoever leads a group", () => {
  const row = (channel_id: number, display_name: string) => ({
    id: `${channel_id}`,
    attributes: { channel_id, display_name, role: "mentor" },
  });
  const channel = (id: string, channel_type: string) => ({
    type: "channels",
    id,
    attributes: { channel_type },
  });
  const state = (included: object[]) =>
    stateWith({
      since: [
        {
          type: "CHANNELS_USER_SUCCESS",
          channelsUserPayload: { data: [row(1, "Carol Webb"), row(2, "Jon South")], included },
        },
      ],
    });
  const group = channel("1", "group");
  expect(ownMentor(state([group, channel("2", "mentoring")]))?.display_name).toBe("Jon South");
  expect(ownMentor(state([group]))).toBeUndefined();
});

test("what is said about the results is plain text, with its quotation marks and lines", () => {
  const exit = {
    header: '<h1>You said "yes"</h1>',
    paragraph_summery: "<p>One &amp; two<br>three<b>!",
    ending_statement: "<p>Well done. Before you go: a secret</p>",
  };
  const text = shareText({}, exit, "Jon", "Zoe");
  expect(text).toContain('You said "yes"\n\nOne & two\nthree!\n\nWell done.');
  expect(text).not.toMatch(/secret|\\|</);
  expect(text).toMatch(/^Hi Jon,\n\n[\s\S]*\n\nZoe$/);
  expect(shareText(undefined, exit, "Jon", "Zoe")).toBe("");
  expect(praise(exit, "Zoe", "05 Mar 2025")).toContain("until 05 Mar 2025 -");
  expect(praise(undefined, "Zoe", "")).toMatch(/^Hi Zoe,\n\nPlease take/);
});

test("the last day is the same everywhere; one that isn't known isn't spoken of", () => {
  vi.stubEnv("TZ", "America/New_York");
  expect(endDay("2025-03-05")).toBe("05 Mar 2025");
  expect(endDay(undefined)).toBe("");
  expect(maybeWithDay("You have until it ends on {endDate} to write.", "")).toBe(
    "You have until it ends to write.",
  );
  expect(maybeWithDay("tan y diwedd ar {endDate} ", "")).toBe("tan y diwedd ");
});
