/*
 * Pins down the rules by which messages are shown: moderation outcomes, covering and links in the
 * text, kinds of automatic messages, runs with their headings and days, and attachments. The tests
 * call the functions directly, without rendering. Two builders supply a complete viewpoint and
 * message, and a test states only the fields that matter to it. The language of `Strings` is
 * shared state, so tests that switch it have to set it back to English.
 */
import { afterEach, describe, expect, onTestFinished, test } from "vitest";
import { Config } from "../../../core/Config";
import { formatChannelDate } from "../../../core/formatting";
import { Strings } from "../../../core/texts";
import type { ChatMessage } from "../../records";
import { attachmentOf } from "./attachments";
import { messageKind } from "./kinds";
import { hasLinks, linesOf } from "./lines";
import { moderationOutcome } from "./moderation";
import { placeInRun } from "./runs";
import type { Viewpoint } from "./viewpoint";

/**
 * Messages carry the author as a number, whereas a viewpoint holds the viewer as a string.
 * `lookingOn` converts it.
 */
const viewer = 1;
const other = 2;
const third = 3;

const lookingOn = (view: Partial<Viewpoint> = {}): Viewpoint => ({
  viewerId: String(viewer),
  viewerRole: "mentee",
  channelType: "mentoring",
  moderation: "partial_redaction",
  hasBadges: true,
  ...view,
});

/**
 * By default the message comes from the other person and was typed, since `automated` is false.
 * Tests of events have to set `automated` to true, or the kind is "written" whatever the body
 * says.
 */
const aMessage = (message: Partial<ChatMessage> = {}): ChatMessage => ({
  id: 7,
  body: "Hello",
  user_id: other,
  inserted_at: "2024-03-05T12:00:00Z",
  date: "2024-03-05",
  channel_id: 1,
  state: "pending",
  reported_user_id: null,
  automated: false,
  files: [],
  ...message,
});

const notices = Strings.VALIDATION_MESSAGES;
const picture = { attachment_id: "tavora-assets/a.png", attachment_content_type: "image/png" };

describe("what the checks leave of a message", () => {
  const checking = { shows: "cover", label: "MESSAGE_BEING_CHECKED" };
  const refused = { shows: "refusal", text: "DELETED_MESSAGE" };
  const refusedAfterReport = { shows: "refusal", text: "DELETED_FLAGGED_MESSAGE" };
  const reported = {
    shows: "box",
    status: "PENDING_APPROVAL",
    footer: notices.FLAGGED_MESSAGE,
    hasContent: false,
  };
  // The outcome for "default" moderation, which hides a flagged message from the others instead of
  // covering it. The viewer who reported it still gets the box.
  const nothing = { shows: "nothing" };

  // State, reporter, then the expected outcome with moderation "default" and with any other setting.
  test.each<[ChatMessage["state"], number | null, object, object]>([
    ["pending", null, { shows: "message" }, { shows: "message" }],
    [
      "approved",
      viewer,
      { shows: "message", label: undefined },
      { shows: "message", label: "MESSAGE_APPROVED" },
    ],
    ["flagged", null, nothing, { ...checking, coversFile: true }],
    ["flagged", viewer, reported, reported],
    ["flagged", third, nothing, { ...checking, coversFile: false }],
    ["declined", null, nothing, refused],
    ["declined", viewer, refusedAfterReport, refusedAfterReport],
    ["declined", third, refusedAfterReport, refusedAfterReport],
  ])("somebody else's, %s, reported by %s", (state, reported_user_id, hidden, elsewhere) => {
    const message = aMessage({ state, reported_user_id });
    // `toEqual` ignores properties that are undefined, so `label: undefined` in the table also
    // matches an outcome without a label.
    expect(moderationOutcome(message, lookingOn({ moderation: "default" }))).toEqual(hidden);
    expect(moderationOutcome(message, lookingOn({ moderation: "full_redaction" }))).toEqual(elsewhere);
    // An empty setting has to behave like a named one: whatever isn't "default" belongs in the
    // last column.
    expect(moderationOutcome(message, lookingOn({ moderation: "" }))).toEqual(elsewhere);
  });

  // With words, a report by a third person leads to a cover that leaves out the file. Here the
  // body is blank, so a cover would have nothing to show under its label; a box with a footer is
  // expected instead.
  test("a reported picture without words says that it is being checked", () => {
    const message = aMessage({ body: " ", files: [picture], state: "flagged", reported_user_id: third });
    expect(moderationOutcome(message, lookingOn())).toMatchObject({
      shows: "box",
      footer: notices.SENDER_FLAGGED_MESSAGE,
      hasContent: false,
    });
  });

  const { PART1, PART2 } = notices.PENDING_MESSAGE_FOOTER;
  // The footer names the role opposite to the viewer's: a mentee reads "mentor", a mentor
  // "mentee", and in a group both are named. A report takes precedence over that sentence. A
  // declined message that was reported gets an empty footer, which the box then leaves out.
  test.each<[Partial<ChatMessage>, Partial<Viewpoint>, string]>([
    [{ state: "flagged" }, {}, `${PART1} mentor ${PART2}`],
    [{ state: "flagged" }, { viewerRole: "mentor" }, `${PART1} mentee ${PART2}`],
    [{ state: "flagged" }, { channelType: "group" }, `${PART1} mentor/mentee ${PART2}`],
    [{ state: "flagged", reported_user_id: other }, {}, notices.SENDER_FLAGGED_MESSAGE],
    [{ state: "declined", declined_reason: "Not kind" }, {}, "Reason :  Not kind"],
    [{ state: "declined", reported_user_id: other }, {}, ""],
  ])("the viewer's own %j stays readable, with the reason %j", (message, view, footer) => {
    const own = aMessage({ ...message, user_id: viewer });
    expect(moderationOutcome(own, lookingOn(view))).toMatchObject({ shows: "box", footer, hasContent: true });
  });

  test("the other one has a Welsh name in a Welsh sentence", () => {
    // Registered before the language changes, so that English comes back even if the expectation
    // fails.
    onTestFinished(() => Strings.setLanguage("en"));
    Strings.setLanguage("cy");
    const own = aMessage({ user_id: viewer, state: "flagged" });
    const footer = expect.stringContaining("Mae'r mentorai yn gwybod");
    expect(moderationOutcome(own, lookingOn({ viewerRole: "mentor" }))).toMatchObject({ footer });
  });
});

describe("the text of a message", () => {
  afterEach(() => Strings.setLanguage("en"));

  // Covering keeps the length, marks included: "Hi *you*" has eight characters and becomes eight
  // asterisks. Under full redaction the ¶ signs are covered like any other character. Otherwise a
  // single ¶ anywhere switches the whole message to covering marked parts only, which is why the
  // second line "yes" stays readable in the last row. The spaces around a covered part belong to
  // the text beside it.
  test.each<[string, string, string, object[]]>([
    ["full_redaction", "Hi *you*\n¶¶¶ ok", "all of it", [[{ covered: "********" }], [{ covered: "******" }]]],
    ["", "Hi *you*", "all of it without marks", [[{ covered: "********" }]]],
    ["", "See https://a.org", "links too", [[{ covered: "*".repeat(17) }]]],
    [
      "",
      "on ¶¶¶ _now_\nyes",
      "what is marked",
      [[{ text: "on " }, { covered: "***" }, { text: " _now_" }], [{ text: "yes" }]],
    ],
  ])("while it is being checked under %j, %j covers %s", (moderation, body, _, lines) => {
    expect(linesOf({ body }, lookingOn({ moderation }), true)).toEqual(lines);
  });

  // The text ends before the opening bracket and gets one space back to separate it from the link.
  // The id is the fifth part of the address when split at slashes, here "12".
  test("leads from an activity notice to its review", () => {
    const body = 'I\'ve just completed the "CVs" activity! (Review it now|<https://a.org/review/12>)';
    expect(linesOf({ body }, lookingOn())).toEqual([
      [{ text: 'I\'ve just completed the "CVs" activity! ' }, { reviewOf: "12" }],
    ]);
  });

  // Emphasis and a time such as 3.30 don't count as links. The review link does, although its
  // address is no longer part of any text. `Words` depends on this answer to choose how VoiceOver
  // gets to the report.
  test.each([
    ["See you *there*, at 3.30", false],
    ["Have you read this?\nhttps://example.org/cv", true],
    ["I've just completed it! (Review it now|<https://a.org/review/12>)", true],
  ])("%j has parts that are pressed by themselves: %j", (body, expected) => {
    expect(hasLinks(linesOf({ body }, lookingOn()))).toBe(expected);
  });

  // Only `automated: null` in a support channel marks an announcement. With `false`, a person
  // typed the same JSON and sees it unchanged. The last case adds a closing brace: both keys are
  // still found, but parsing fails and the line is returned as it is.
  test("of an announcement follows the language, unless a person typed it or it can't be read", () => {
    const support = lookingOn({ channelType: "support" });
    const body = '{"enAnnBdy":"Closed","wlsAnnBdy":"Ar gau"}';
    const text = (message: Parameters<typeof linesOf>[0]) => linesOf(message, support).flat();
    expect(text({ body, automated: null })).toEqual([{ text: "Closed" }]);
    Strings.setLanguage("cy");
    expect(text({ body, automated: null })).toEqual([{ text: "Ar gau" }]);
    expect(text({ body, automated: false })).toEqual([{ text: body }]);
    expect(text({ body: `${body}}`, automated: null })).toEqual([{ text: `${body}}` }]);
  });
});

describe("the kind of a message", () => {
  const start = "2024-03-05 09:30:00 UTC";
  // Computed with the formatter rather than written out, so that the expected texts hold in any
  // time zone.
  const noon = formatChannelDate(aMessage().inserted_at);
  const scheduled_at = { started_at: start, duration: 1800 };
  const call = { video_timestamp: 1, room_status: "open", started_at: start, duration: 754 };

  // The order of the checks in `messageKind` matters to several rows. Badge 11 doesn't match the
  // pattern for 1 to 10 and falls through to plain text. The cut-off JSON starts with a brace, so
  // it counts as data and is hidden instead of being shown as words. "constructor" finds no answer
  // because the answers are in a Map, which has no inherited keys. In the call that is over,
  // `ended_at` wins over the missed status. A duration of 125 seconds gives 2 minutes and 5
  // seconds.
  test.each<[string, string | object, Partial<ChatMessage>, object]>([
    ["typed", '{"video":1,"started_at":"x"}', { automated: false }, { is: "written" }],
    ["an activity notice", "I've just completed the …", {}, { is: "written" }],
    ["a badge", "Congratulations you have earned the badge 3", {}, { is: "badge", badge: "3" }],
    ["a badge that doesn't exist", "Congratulations you have earned the badge 11", {}, { is: "team's word" }],
    ["words of an unknown kind", "A new video is waiting for you in week 3", {}, { is: "team's word" }],
    ["data of an unknown kind", { reminder: 1, started_at: start }, {}, { is: "nothing" }],
    [
      "a started call",
      { video: 1, started_at: start },
      {},
      { is: "remark", text: `Call started at - ${formatChannelDate(start)}` },
    ],
    [
      "an ended call",
      { video: 1, ended_at: start, duration: 125 },
      {},
      { text: `Call ended at -  ${formatChannelDate(start)} - 2m 5sec` },
    ],
    [
      "an invitation",
      { schedule_call: 1, schedule_call_state: "pending" },
      {},
      { is: "notice", text: `Call invitation received - ${noon}` },
    ],
    [
      "an own invitation",
      { schedule_call: 1, schedule_call_state: "pending" },
      { user_id: viewer },
      { text: `Call invitation sent - ${noon}` },
    ],
    ["an unknown answer", { schedule_call: 1, schedule_call_state: "constructor" }, {}, { is: "nothing" }],
    [
      "a scheduled call",
      { video_call: 1, scheduled_at },
      {},
      { is: "appointment", start: Date.UTC(2024, 2, 5, 9, 30), seconds: 1800 },
    ],
    ["one's own half of it", { video_call: 1, scheduled_at }, { user_id: viewer }, { is: "nothing" }],
    ["a scheduled call without a time", { video_call: 1 }, {}, { is: "nothing" }],
    ["a call to join", call, {}, { is: "call", state: "open" }],
    ["a missed call", { ...call, room_status: "missed-call" }, {}, { is: "call", state: "missed" }],
    [
      "a call that is over",
      { ...call, room_status: "missed-call", ended_at: start },
      {},
      { is: "call", state: "ended", seconds: 754 },
    ],
    ["an unreadable event", '{"video":1,', {}, { is: "nothing" }],
  ])("%s", (_, body, message, kind) => {
    const text = typeof body === "string" ? body : JSON.stringify(body);
    const event = aMessage({ automated: true, body: text, ...message });
    // Only the listed fields are compared, so a row can leave out `text` or `seconds`.
    expect(messageKind(event, lookingOn())).toMatchObject(kind);
  });

  // A badge without a badge project gives "nothing", not the plain text: otherwise the raw
  // sentence would appear in the chat.
  test("events stay out of other channels, and badges out of projects without them", () => {
    const badge = aMessage({ automated: true, body: "Congratulations you have earned the badge 3" });
    expect(messageKind(badge, lookingOn({ channelType: "group" })).is).toBe("nothing");
    expect(messageKind(badge, lookingOn({ hasBadges: false })).is).toBe("nothing");
  });
});

describe("runs", () => {
  /** Oldest first: author, time and other fields. */
  const places = (
    said: [by: number, time: string, rest?: Partial<ChatMessage>][],
    view = lookingOn({ moderation: "default" }),
  ) => {
    // `placeInRun` takes the list with the newest message first, while the tests read better from
    // the oldest. The list is therefore reversed and the index mirrored: of three messages, the
    // first one said is at index 2. The results come back in the order of `said`.
    const messages = said
      .map(([user_id, time, rest], id) =>
        aMessage({ id, user_id, inserted_at: `2024-03-05T${time}Z`, ...rest }),
      )
      .reverse();
    return said.map((_, index) => placeInRun(messages, said.length - 1 - index, view));
  };

  // The limits on both sides: 5 minutes 59 seconds later continues the run and 6 minutes starts a
  // new one. Clocks may disagree, so a message dated up to 60 seconds earlier still continues it,
  // but 61 seconds don't.
  test.each([
    ["12:05:59", false],
    ["12:06:00", true],
    ["11:59:00", false],
    ["11:58:59", true],
  ])("after a message of 12:00:00, one of %s starts a new run: %s", (time, startsRun) => {
    expect(
      places([
        [other, "12:00:00"],
        [other, time],
      ])[1],
    ).toMatchObject({ startsRun, needsHeading: startsRun });
  });

  test("the author is named again after others, a new day, and what hides or belongs to somebody else", () => {
    const badge = { automated: true, body: "Congratulations you have earned the badge 3" };
    const accepted = { automated: true, body: '{"schedule_call":1,"schedule_call_state":"accepted"}' };
    const named = places([
      [other, "12:00:00", { state: "flagged" }],
      [other, "12:01:00"],
      [other, "12:02:00"],
      [viewer, "12:03:00"],
      [other, "12:04:00", badge],
      [other, "12:05:00"],
      [other, "12:06:00", accepted],
      [other, "12:07:00"],
      [other, "12:08:00", { date: "2024-03-06" }],
    ]).map(({ needsHeading }) => needsHeading);
    // The first message is hidden under "default" moderation, so the second has to name the author
    // and the third doesn't. The viewer's message, the badge and the answer to the invitation each
    // interrupt the run, so the message after each is named again. The last one is only a minute
    // later but has a new date.
    expect(named).toEqual([true, true, false, true, true, true, false, true, true]);
  });

  test("a day begins once, with the first message that shows", () => {
    const hidden = { state: "flagged" } as const;
    // The time is the same for all messages, so only `date` and visibility can make a difference.
    const begins = (...said: [date: string, rest?: Partial<ChatMessage>][]) =>
      places(said.map(([date, rest]) => [other, "12:00:00", { date, ...rest }])).map(
        ({ startsDay }) => startsDay,
      );
    // The phone's clock is behind the server's: the newest text, still unsent, has yesterday's date.
    expect(begins(["2024-03-04"], ["2024-03-06"], ["2024-03-06"], ["2024-03-05"])).toEqual([
      true,
      true,
      false,
      false,
    ]);
    expect(begins(["2024-03-06", hidden])).toEqual([false]);
    // The hidden message doesn't use up the start of its day: the next visible one of the same
    // date gets it.
    expect(begins(["2024-03-05"], ["2024-03-06", hidden], ["2024-03-06"])).toEqual([true, false, true]);
  });

  test("the support team answers by itself below the user's last word, as far as the server has it", () => {
    const answered = (...said: Parameters<typeof places>[0]) =>
      places(said, lookingOn({ channelType: "support" })).map(({ awaitsSupport }) => awaitsSupport);
    // An id of -1 stands for a text that the server doesn't have yet. The reply stays below the
    // second message instead of moving down to the unsent one.
    expect(answered([viewer, "12:00:00"], [viewer, "12:01:00"], [viewer, "12:02:00", { id: -1 }])).toEqual([
      false,
      true,
      false,
    ]);
    // As soon as somebody else has the last word, no message awaits support any more.
    expect(answered([viewer, "12:00:00"], [other, "12:01:00"])).toEqual([false, false]);
  });
});

describe("what comes with a message", () => {
  const file = (attachment_content_type?: string) => ({ ...picture, attachment_content_type });
  // Of two files only the first counts, so the picture wins over the video behind it. The WebM row
  // holds on platforms other than iOS, where that type would be a file. In the linked video the
  // start time is dropped from the id and `autoplay` is added. The bare name of the site in the
  // last row contains no video id and gives no attachment.
  test.each<[string, Partial<ChatMessage>, object | undefined]>([
    [
      "a picture",
      { files: [picture, file("video/mp4")] },
      { is: "picture", thumbnail: expect.stringContaining("resize/500x500/tavora-assets/a.png") },
    ],
    ["a video", { files: [file("video/webm")] }, { is: "video", type: "video/webm" }],
    ["a file without a type", { files: [file()] }, { is: "file" }],
    [
      "a linked video before a file",
      { files: [picture], body: "<https://youtu.be/a-1_b?t=3>" },
      { is: "hosted video", address: `${Config.YOUTUBE_PLAYER_URL}a-1_b?autoplay=1` },
    ],
    ["nothing", { body: "youtube.com" }, undefined],
  ])("%s", (_, message, attachment) => {
    const found = attachmentOf(aMessage(message));
    if (attachment) expect(found).toMatchObject(attachment);
    else expect(found).toBeUndefined();
  });
});
