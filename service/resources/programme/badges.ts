/*
 * Awards badges to mentees for their messages and reports on badges, certificates and weekly
 * streaks. `awardForWriting` looks at a message that is already stored, decides which badges are
 * due and passes each to `awardBadge`, which saves the award and announces it. The routes and
 * `projectOf` read the same `records.projectUserBadges`. Titles are fixed, and a badge's id is its
 * place in that list.
 */
import { type Resource, resource } from "../../api/documents.ts";
import { paged, type Routes } from "../../api/routes.ts";
import { certificateOf } from "../../certificates.ts";
import { DAY, mondayOf } from "../../clock.ts";
import { mentoringChannels, writtenBy } from "../../membership.ts";
import { pictureAsPdf } from "../../pictures/pdf.ts";
import { badgeEarned } from "../../realtime/notices.ts";
import type { Message, ProjectUser, Records } from "../../records.ts";
import type { Stage } from "../../stage.ts";
import { projectResource } from "../accounts/projects.ts";
import { notify } from "../conversations/notifications.ts";

/** The award of a badge to a member. */
export type ProjectUserBadge = {
  id: number;
  project_user_id: number;
  badge_id: number;
  created_at: string;
  updated_at: string;
};

/** Ordered by id, starting with 1. */
const TITLES = [
  "We have lift off!",
  "Picture perfect",
  "Ice breaker",
  "3 is a magic number",
  "High five!",
  "Clip and send",
  "Top Ten",
  "I like it!",
  "Tremendous Twenty",
  "Mission accomplished",
];
/**
 * The last badge, currently 10. A title added at the end would take over this role.
 */
const MISSION = TITLES.length;
const ICE_BREAKER = 3;
/** Badges by the number of messages that a mentee has written. */
const FOR_TEXTS = new Map([
  [1, 1],
  [3, 4],
  [5, 5],
  [10, 7],
  [20, 9],
]);

/**
 * The percentage falls by 9 from badge to badge: 90 for the first, 81 for the second and 9 for the
 * tenth.
 */
const BADGES = TITLES.map((title, index) => ({ id: index + 1, title, earned_percentage: 90 - index * 9 }));

export const badges: Routes = {
  "GET badges": (request) => {
    const { projectUserBadges } = request.records;
    const asked = (name: string) => request.filter(name);
    const mission = asked("mission_accomplished");
    // Each of these filters holds the member's id. The first one present decides whose awards are
    // used, and the chain below follows the same priority.
    const member = mission ?? asked("earned_badges") ?? asked("available_badges") ?? asked("all_badges");
    const awards = projectUserBadges.where({ project_user_id: member });
    const isEarned = ({ id }: { id: number }) => awards.some(({ badge_id }) => badge_id === id);

    let rows = BADGES;
    if (mission) rows = BADGES.filter(({ id }) => id === MISSION);
    else if (asked("earned_badges")) rows = BADGES.filter(isEarned);
    else if (asked("available_badges")) rows = BADGES.filter((badge) => !isEarned(badge));
    // Only awards for the listed badges are included, so "available_badges" comes with none.
    const listed = awards.filter(({ badge_id }) => rows.some(({ id }) => id === badge_id));
    const reply = paged(
      request,
      rows,
      (badge) => resource("badges", badge),
      () => listed.map((award) => resource("project_user_badges", award)),
    );
    // The app shows its congratulation while created_at equals updated_at, so this makes sure that it appears only
    // once.
    if (mission) for (const award of listed) award.updated_at = request.records.clock.now;
    return reply;
  },

  "POST gamification_certificates": (request) => {
    const { records } = request;
    const member = records.projectUsers.get(request.text("project_user_id"));
    const earned = records.projectUserBadges.first({ project_user_id: member.id, badge_id: MISSION });
    const certificate = certificateOf(records, member, "badges", request.language);
    // Without the last badge the app gets null instead of a PDF.
    const certificate_pdf = earned ? pictureAsPdf(certificate).toString("base64") : null;
    return { data: resource("gamification_certificates", { id: member.id, certificate_pdf }) };
  },

  "POST message_streaks": (request) => {
    const member = request.records.projectUsers.get(request.text("project_user_id"));
    return {
      data: resource("message_streaks", { id: member.id, message_streak: streak(request.records, member) }),
    };
  },
};

export function awardBadge(stage: Stage, user_id: number, project_id: number, badge_id: number): void {
  const { records, chat } = stage;
  // The membership is looked up from user and project, as awards are stored per member. A user
  // outside the project is an error of the caller.
  const member = records.projectUsers.first({ user_id, project_id });
  if (!member) throw new Error("Badges are for members of the project");
  // One value for both dates: the app congratulates as long as they are equal.
  const now = records.clock.now;
  records.projectUserBadges.add({ project_user_id: member.id, badge_id, created_at: now, updated_at: now });
  const [channel] = mentoringChannels(records, member);
  const staff = records.users.first({ super_admin: true });
  // The message needs a mentoring conversation and a staff account to write it. The notification
  // below is sent in either case. `automated` keeps the message out of the counts in
  // `awardForWriting`.
  if (channel && staff)
    chat.write({ channel, user_id: staff.id, body: badgeEarned(badge_id), automated: true });
  notify(stage, { user_id, project_id, notification_type: "earned_badge", message: badgeEarned(badge_id) });
}

/** Awards badges for messages to the mentor. */
export function awardForWriting(stage: Stage, { channel_id, user_id, automated }: Message): void {
  const { records } = stage;
  // Only mentees earn badges: for a mentor's message `member` is undefined and the function
  // returns below.
  const { project_id, channel_type } = records.channels.get(channel_id);
  const member = records.projectUsers.first({ user_id, project_id, role: "mentee" });
  const hasBadges = records.projects.get(project_id).gamification_enabled;
  if (automated || channel_type !== "mentoring" || !hasBadges || !member) return;
  // Must run after the message was stored, as the first text has to give a count of 1 to earn
  // badge 1.
  const texts = records.messages.where({ channel_id, automated: false });
  const own = texts.filter((text) => text.user_id === user_id).length;
  // Two badges can be due at once: one for the exact number of own texts, and the ice breaker when
  // someone else has written too. With 3 own texts and 1 reply the list is [4, 3]; with 2 own
  // texts and no reply it is [undefined, false].
  for (const badge_id of [FOR_TEXTS.get(own), texts.length > own && ICE_BREAKER]) {
    // Skips the empty candidates and badges the member already has. `awardBadge` doesn't check for
    // duplicates itself, and the ice breaker is a candidate for every text after a reply.
    const isNew = badge_id && !records.projectUserBadges.first({ project_user_id: member.id, badge_id });
    if (isNew) awardBadge(stage, user_id, project_id, badge_id);
  }
}

/** The project as seen by this member: completed once they have the last badge. */
export function projectOf(records: Records, { id, project_id }: ProjectUser): Resource {
  const mission = records.projectUserBadges.first({ project_user_id: id, badge_id: MISSION });
  // Takes the attributes out and builds a new object, so the extra field is added only to this
  // member's view of the project.
  const { attributes, ...project } = projectResource(records.projects.get(project_id));
  return { ...project, attributes: { ...attributes, mission_accomplished: mission !== undefined } };
}

const WEEK = 7 * DAY;

/** The number of consecutive weeks with a message, and the days of this week with one. */
function streak(records: Records, member: ProjectUser) {
  const { starts_on, ends_on } = records.projects.get(member.project_id);
  const monday = mondayOf(records.clock.time);
  const written = writtenBy(records, member).map(({ inserted_at }) => Date.parse(inserted_at));
  // The start belongs to the period and the end doesn't, so a message at midnight counts for one
  // day only.
  const wroteBetween = (start: number, end: number) => written.some((time) => time >= start && time < end);

  let weeks = 0;
  // Begins with this week and goes back one week at a time until one has no message. Texts this
  // week and last week, but none before, give 2. A week that has no message yet gives 0, whatever
  // came earlier.
  while (wroteBetween(monday - weeks * WEEK, monday - (weeks - 1) * WEEK)) weeks++;
  // `running_week` starts at 1: 15 days after the start it is 3. `total_weeks` rounds up, so a
  // project of 80 days has 12. `current_week` has a 1 or 0 for each day, beginning with Monday.
  return {
    streak: weeks,
    running_week: Math.floor((records.clock.time - Date.parse(starts_on)) / WEEK) + 1,
    total_weeks: Math.ceil((Date.parse(ends_on) - Date.parse(starts_on)) / WEEK),
    current_week: Array.from({ length: 7 }, (_, day) =>
      wroteBetween(monday + day * DAY, monday + (day + 1) * DAY) ? 1 : 0,
    ),
  };
}
