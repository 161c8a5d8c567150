/*
 * Builds memberships and answers questions about them. A user joins a project through a project
 * member record, and a member joins channels through channel user records that repeat the user's
 * id. `joinProject` has to come before `match`, which takes two existing members and links them by
 * a mentoring channel. The lookups further down follow the same links back, from a member to
 * channels and on to mentees or messages, and change nothing.
 */
import { NO_AVATAR } from "./pictures/avatars.ts";
import type { Channel, ChannelUser, Message, Project, ProjectUser, Records, Role, User } from "./records.ts";

/**
 * A shallow copy shares the `skills` and `tasks` arrays with this object, so give a new user
 * arrays of their own before adding items in place.
 */
export const blankUser: Omit<User, "id"> = {
  first_name: "",
  last_name: "",
  email: null,
  phone_number: null,
  verified_at: null,
  postcode: "",
  dob: "",
  gender: null,
  gender_description: null,
  language: "en",
  push_token: null,
  notification_type: "push",
  communication_preference: "text_and_video_calls",
  avatar_id: NO_AVATAR,
  pending_avatar_id: null,
  deletion_state: null,
  biography: "",
  approved_bio: "",
  custom_message: "",
  skills: [],
  tasks: [],
  super_admin: false,
  last_accessed_project_id: null,
};

/** The user's own view: includes a picture that isn't approved yet. */
export const ownAvatar = ({ avatar_id, pending_avatar_id }: User) => pending_avatar_id ?? avatar_id;

/** Adds a member to a project and creates their support channel. */
export function joinProject(
  records: Records,
  user: User,
  project: Project,
  role: Role,
  details: Partial<ProjectUser> = {},
): ProjectUser {
  // `details` comes last, so a caller can override these values, for example to add a member who
  // has already completed the survey. `ends_on` is copied from the project because a member can
  // leave before the project ends.
  const member = records.projectUsers.add({
    project_id: project.id,
    user_id: user.id,
    role,
    is_authorized: true,
    is_archived: false,
    state: "unmatched",
    created_at: records.clock.now,
    ends_on: project.ends_on,
    "has_survey?": project.current_survey !== null,
    "survey_compulsory?": false,
    survey_state: "unstarted",
    exit_survey_state: "unstarted",
    mentor_survey_state: "unstarted",
    mentee_typeform_id: null,
    "is_mentee_response_available?": false,
    typeform_submitted: false,
    view_wrap_up: false,
    automation_intro_slides: project.automation_enabled,
    automation_dashboard_slides: project.automation_enabled,
    buddy_intro_dashboard: project.automation_enabled,
    buddy_intro_personal: project.automation_enabled,
    buddy_intro_mentoring: project.automation_enabled,
    receive_message_notifications: true,
    my_mentoring_goal: null,
    last_active_at: records.clock.now,
    ...details,
  });
  // The member is stored first, because the channel link needs its id. Each call makes a new
  // channel, so support is separate for each member.
  const support = records.channels.add({ project_id: project.id, channel_type: "support", name: "Support" });
  joinChannel(records, support, member);
  return member;
}

/**
 * The role is stored per channel: a mentor is "supportee" in the support channel and "mentor" in a
 * mentoring channel. `menteesOf` relies on this when it selects by role.
 */
export function joinChannel(records: Records, channel: Channel, member: ProjectUser): ChannelUser {
  return records.channelUsers.add({
    channel_id: channel.id,
    project_user_id: member.id,
    user_id: member.user_id,
    role: channel.channel_type === "support" ? "supportee" : member.role,
    last_read_at: null,
    unread: 0,
  });
}

/** Matches a mentee with a mentor and creates their channel. */
export function match(records: Records, mentee: ProjectUser, mentor: ProjectUser): Channel {
  const firstName = ({ user_id }: ProjectUser) => records.users.get(user_id).first_name;
  // The project is taken from the mentee, so both members must belong to the same one. A mentor
  // with three mentees gets three channels, one from each call.
  const channel = records.channels.add({
    project_id: mentee.project_id,
    channel_type: "mentoring",
    name: `${firstName(mentee)} and ${firstName(mentor)}`,
  });
  // Changes the two objects passed in, whose `state` is "unmatched" after `joinProject` unless its
  // `details` say otherwise.
  for (const member of [mentee, mentor]) {
    joinChannel(records, channel, member);
    member.state = "matched";
  }
  return channel;
}

/** A member's channels with their mentor or mentees. */
export const mentoringChannels = (records: Records, member: ProjectUser): Channel[] =>
  records.channelUsers
    .where({ project_user_id: member.id })
    .map(({ channel_id }) => records.channels.get(channel_id))
    .filter(({ channel_type }) => channel_type === "mentoring");

/** A mentor's mentees, as members of their channels. */
export const menteesOf = (records: Records, mentor: ProjectUser): ChannelUser[] =>
  mentoringChannels(records, mentor).flatMap(({ id }) =>
    records.channelUsers.where({ channel_id: id, role: "mentee" }),
  );

/** The messages that a member has written in the project, without the service's notices in their name. */
export const writtenBy = (records: Records, { user_id, project_id }: ProjectUser): Message[] =>
  records.messages
    .where({ user_id, automated: false })
    .filter(({ channel_id }) => records.channels.get(channel_id).project_id === project_id);

export const fullName = ({ first_name, last_name }: User) => `${first_name} ${last_name}`;
