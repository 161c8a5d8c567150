/*
 * Fills the chats with conversations that show many kinds of messages: small talk, files,
 * automated notices, calls and the results of moderation. Helpers build lists of lines without
 * times, and `say` gives each line its time and stores it in a channel. One-to-one and support
 * channels must already exist and are looked up, while the groups are created here. Runs of
 * activities should exist as well, because a notice refers to a completed one.
 */
import { DAY } from "../clock.ts";
import { joinChannel } from "../membership.ts";
import { addMessage } from "../realtime/chat.ts";
import * as notices from "../realtime/notices.ts";
import type { Channel, Message, Records, User } from "../records.ts";
import { addRoom } from "../resources/conversations/calls.ts";
import { at, minutesAgo } from "./dates.ts";
import { mp4, pdf, picture, webm } from "./files.ts";
import { memberNamed, personNamed, projectNamed } from "./people.ts";

/** As a function, for notices that contain the time at which they were written. */
type Line = Omit<Partial<Message>, "body"> & {
  by: User;
  body?: Message["body"] | ((time: string) => string);
};

export function addConversations(records: Records, url: string): void {
  const [mia, max, carol] = ["Mia", "Max", "Carol"].map((name) => personNamed(records, name)) as [
    User,
    User,
    User,
  ];
  const [zoe, jon, leo] = ["Zoe", "Jon", "Leo"].map((name) => personNamed(records, name)) as [
    User,
    User,
    User,
  ];

  const everyday = channelNamed(records, "Mia and Max", "Lighthouse");
  // The special messages go after the small talk, and their number tells `spreadOverDays` how many
  // at the end must keep their times.
  const kinds = everyKind(records, url, mia, max, carol);
  say(records, everyday, [...smallTalk(mia, max), ...kinds], { everyMinutes: 10 });
  spreadOverDays(records, everyday, kinds.length);
  // The last line of `everyKind` is an open call that began two minutes ago. The room is tied to
  // that message and has the same start, so a line added after it there would attach the room to
  // the wrong message.
  const call = records.messages.where({ channel_id: everyday.id }).at(-1);
  if (call) {
    const { id: message_id, channel_id } = call;
    addRoom(records, { channel_id, message_id, started_at: minutesAgo(2), participants: [max.id] });
  }

  // Planned for the same time as the appointment notices in `everyKind`, tomorrow at 16:00, so
  // that the chat and the list of calls agree.
  records.scheduleCalls.add({
    channel_id: everyday.id,
    project_id: everyday.project_id,
    title: "Looking at my CV",
    description: "",
    created_by_id: max.id,
    scheduled_at: { started_at: notices.callTime(at(1, "16:00")), duration: 1800 },
    state: "pending",
    decline_reason: null,
  });

  say(records, channelNamed(records, "Finn and Max", "Lighthouse"), [
    { by: max, body: "Hi Finn, how was the open day?" },
    { by: personNamed(records, "Finn"), body: "Good! I liked the workshops most." },
    { by: max, body: "Tell me more when you have time." },
  ]);
  say(records, channelNamed(records, "Zoe and Jon", "Orchard"), [
    { by: jon, body: "Welcome, Zoe! I'm looking forward to getting to know you." },
  ]);
  // Each pair also has a call that ended nine days ago after 95 minutes. Its `message_id` is 0, as
  // no message is added for it.
  for (const [mentee, mentor] of [
    ["Eva", "Hal"],
    ["Tom", "Pam"],
  ] as const) {
    const [young, old] = [personNamed(records, mentee), personNamed(records, mentor)];
    const { id: channel_id } = channelNamed(records, `${mentee} and ${mentor}`, "Harvest");
    const [started_at, ended_at] = [at(-9, "16:00"), at(-9, "17:35")];
    addRoom(records, { channel_id, message_id: 0, status: "ended", started_at, ended_at });
    say(records, channelNamed(records, `${mentee} and ${mentor}`, "Harvest"), smallTalk(young, old));
  }
  say(records, channelNamed(records, "Mia and Max", "Museum"), [
    { by: mia, body: "Thank you for everything!" },
    { by: carol, body: notices.badgeEarned(10), automated: true },
  ]);

  addGroup(records, "Quiet Corner", "Lighthouse", [mia, max, carol]);
  // The viewer comes first, then the mentor and a third person. `moderated` depends on this order
  // to tell the viewer's own messages from those of others.
  for (const [project, viewer, mentor, third] of [
    ["Lighthouse", mia, max, carol],
    ["Orchard", zoe, jon, leo],
    ["Crossroads", mia, max, carol],
  ] as const) {
    const everybody = addGroup(records, "Everybody", project, [viewer, mentor, third]);
    const lines = moderated(viewer, mentor, third);
    // Only this group gets a longer history and unread messages. Twenty lines of small talk go in
    // front and three by the mentor at the end, which makes 20 + 18 + 3 = 41.
    if (project === "Lighthouse") {
      const unread = ["Who is coming on Friday?", "I am.", "Me too!"].map((body) => ({ by: mentor, body }));
      lines.unshift(...smallTalk(third, mentor).slice(0, 20));
      lines.push(...unread);
      // The unread count must match the lines at the end. None of them is by the viewer, so the
      // read time that `say` sets for the viewer stays before them.
      const own = records.channelUsers.first({ channel_id: everybody.id, user_id: viewer.id });
      if (own) own.unread = unread.length;
    }
    say(records, everybody, lines);
  }

  say(records, supportOf(records, "Mia", "Lighthouse"), [
    {
      by: carol,
      automated: null,
      body: notices.announcement("Our office is closed on Monday.", "Mae ein swyddfa ar gau ddydd Llun."),
    },
    { by: mia, body: "Can I change my phone number?" },
    { by: carol, body: "Yes, under My profile, Contact details." },
    { by: mia, body: "Found it, thanks!" },
  ]);
}

/**
 * Mentor and mentee speak in turn, mentor first. Keep the number of lines even: `smallTalk`
 * repeats the list, and with an odd number the two would swap lines in each round.
 */
const talk = [
  "Hi, how was your week?",
  "Busy! We had our mock exams.",
  "How did they go?",
  "Maths was fine, physics not so much.",
  "What was the hard part?",
  "I ran out of time at the end.",
  "Shall we look at how you plan your time?",
  "Yes please!",
];

const smallTalk = (mentee: User, mentor: User): Line[] =>
  Array.from({ length: 32 }, (_, index) => ({
    by: index % 2 ? mentee : mentor,
    body: talk[index % talk.length] ?? null,
  }));

function everyKind(records: Records, url: string, mia: User, max: User, staff: User): Line[] {
  const tomorrow = { started_at: notices.callTime(at(1, "16:00")), duration: 1800 };
  // A negative number lies ahead: -120 is a call in two hours, while 180 and 5 give calls that
  // began in the past.
  const call = (minutes: number) => ({ started_at: notices.callTime(minutesAgo(minutes)), duration: 1800 });
  // Takes the first completed run of any member, or 0 if there is none yet.
  const run = records.projectUserActivities.first({ state: "completed" })?.id ?? 0;
  const automated = true;
  return [
    { by: max, body: "This is *bold*, this _italic_ and this *_both_*" },
    { by: mia, body: "https://www.example.org/apprenticeships" },
    { by: max, body: `Read this article: ${url}/site/articles/writing-your-first-cv` },
    { by: max, body: "https://www.youtube.com/watch?v=aqz-KE-bpKQ" },
    { by: mia, body: "My new desk", files: [picture("desk")] },
    { by: max, body: "Have a look at this", files: [mp4] },
    { by: mia, body: "Mine is shorter", files: [webm] },
    { by: mia, body: "My CV so far", files: [pdf] },
    { by: max, body: " ", files: [picture("harbour")] },
    { by: staff, body: notices.badgeEarned(1), automated },
    { by: staff, body: notices.badgeEarned(4), automated },
    { by: mia, body: notices.activityCompleted("Interviews", run), automated },
    { by: staff, body: "You are half-way there! Have a look at your goals together this week.", automated },
    { by: max, body: notices.callStarted, automated },
    { by: max, body: (time) => notices.callEnded(time, 754), automated },
    { by: mia, body: notices.appointment("pending", tomorrow), automated },
    { by: max, body: notices.appointment("pending", tomorrow), automated },
    { by: mia, body: notices.appointment("accepted", tomorrow), automated },
    { by: max, body: notices.appointment("declined", tomorrow), automated },
    { by: mia, body: notices.appointment("canceled", tomorrow), automated },
    ...[180, 5, -120].flatMap((minutes) =>
      [mia, max].map((by) => ({ by, body: notices.scheduledCall(call(minutes)), automated })),
    ),
    { by: max, body: (time) => notices.callRoom("missed-call", time), automated },
    { by: max, body: (time) => notices.callRoom("open", time, { at: time, duration: 754 }), automated },
    { by: max, body: notices.callRoom("open", minutesAgo(2)), automated },
  ];
}

/** Every result of moderation, for the viewer's own messages and for other people's. */
function moderated(viewer: User, mentor: User, third: User): Line[] {
  // With a reporter, the message carries that person's id. Without one the id is null, which
  // stands for a message held back by the check itself.
  const flagged = (by: User, body: string, reporter?: User): Line => ({
    by,
    body,
    state: "flagged",
    reported_user_id: reporter?.id ?? null,
  });
  // Starts from a flagged message to keep the reporter, then replaces the state, so the spread has
  // to come first.
  const declined = (by: User, body: string, declined_reason: string, reporter?: User): Line => ({
    ...flagged(by, body, reporter),
    state: "declined",
    declined_reason,
  });
  return [
    { by: mentor, body: "Good morning, everybody" },
    { by: mentor, body: "The room is booked for us", state: "approved" },
    flagged(mentor, "You can call me on ¶¶¶¶¶¶¶¶¶¶¶ after six"),
    flagged(mentor, "This one is being checked as a whole"),
    { ...flagged(mentor, " "), files: [picture("group")] },
    flagged(mentor, "Look at https://www.example.org/party"),
    flagged(mentor, "The viewer has reported this", viewer),
    flagged(mentor, "Somebody else has reported this", third),
    declined(mentor, "The check has declined this", "No phone numbers, please"),
    declined(mentor, "Declined after the viewer's report", "Not kind", viewer),
    declined(mentor, "Declined after another's report", "Not kind", third),
    { by: viewer, body: "Hello from me" },
    { by: viewer, body: "Mine was checked and is fine", state: "approved" },
    flagged(viewer, "Mine is being checked"),
    flagged(viewer, "Mine was reported", third),
    declined(viewer, "Mine was declined", "No addresses, please"),
    declined(viewer, "Mine was declined after a report", "Not kind", third),
    { by: third, body: "See you all soon" },
  ];
}

/**
 * Adds messages at even intervals, the last one at the current time. Authors have read everything before their own
 * messages.
 */
function say(records: Records, channel: Channel, lines: Line[], { everyMinutes = 3 } = {}): void {
  lines.forEach(({ by, body = null, ...line }, index) => {
    // Counts back from now: three lines at the default interval are 9, 6 and 3 minutes old.
    const inserted_at = minutesAgo((lines.length - index) * everyMinutes);
    // A notice with a time in its text gets the very time of its message. In the everyday chat
    // such notices are among the newest lines, which `spreadOverDays` leaves alone, so the two
    // stay equal.
    const text = typeof body === "function" ? body(inserted_at) : body;
    addMessage(records, { channel_id: channel.id, user_id: by.id, body: text, inserted_at, ...line });
    const member = records.channelUsers.first({ channel_id: channel.id, user_id: by.id });
    // Lines run from old to new, so each author ends up with the time of their own last message.
    // People who wrote nothing keep the value they had.
    if (member) member.last_read_at = inserted_at;
  });
}

/** Moves older messages back, so that the conversation covers four days. The newest ones keep their times. */
function spreadOverDays(records: Records, channel: Channel, newest: number): void {
  // With `newest` at 0 the slice is empty and nothing moves, since -0 counts as 0.
  const earlier = records.messages.where({ channel_id: channel.id }).slice(0, -newest);
  earlier.forEach((message, index) => {
    // Divides the older messages into four equal parts. Of 32, indexes 0 to 7 move back three
    // days, 8 to 15 two, 16 to 23 one, and the last eight stay. Earlier messages never move less
    // than later ones, so the order is kept.
    const days = 3 - Math.floor((index * 4) / earlier.length);
    message.inserted_at = new Date(Date.parse(message.inserted_at) - days * DAY).toISOString();
  });
}

function addGroup(records: Records, name: string, project: string, people: User[]): Channel {
  const project_id = projectNamed(records, project).id;
  const channel = records.channels.add({ project_id, channel_type: "group", name });
  // A channel is joined by a membership, not by a user, so each person is looked up again in this
  // project and must be a member of it.
  for (const { first_name } of people)
    joinChannel(records, channel, memberNamed(records, first_name, project));
  return channel;
}

/**
 * The project is needed besides the name, because "Mia and Max" have a channel in both Lighthouse
 * and Museum.
 */
function channelNamed(records: Records, name: string, project: string): Channel {
  const found = records.channels.first({ name, project_id: projectNamed(records, project).id });
  if (!found) throw new Error(`The demonstration data has no channel ${name}`);
  return found;
}

/**
 * Found through the member's own entry with the role "supportee", as that entry leads to the
 * channel.
 */
function supportOf(records: Records, firstName: string, project: string): Channel {
  const { id } = memberNamed(records, firstName, project);
  const own = records.channelUsers.first({ project_user_id: id, role: "supportee" });
  return records.channels.get(own?.channel_id);
}
