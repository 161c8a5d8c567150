/*
 * Shows users the conversations they belong to, with the members and names that the app needs for
 * its lists. Every handler starts from ownMemberships, so channels are reached only through the
 * user's own rows in channelUsers. From there the channel, its members and their user records are
 * looked up and joined into resources.
 */
import { pick, type Resource, resource } from "../../api/documents.ts";
import type { ApiRequest } from "../../api/request.ts";
import { paged, type Routes } from "../../api/routes.ts";
import { fullName } from "../../membership.ts";
import type { Channel, ChannelUser, Records } from "../../records.ts";

export const channels: Routes = {
  "GET channels": (request) => {
    const { records } = request;
    const rows = ownMemberships(request)
      .filter(({ project_user_id }) => String(project_user_id) === request.filter("project_user"))
      .map(({ channel_id }) => records.channels.get(channel_id));
    // The callback adds the members of each channel on this page, followed by the project of the
    // page's first channel. One project is enough because the rows belong to a single
    // project_user_id.
    return paged(request, rows, channelResource, (page) => [
      ...page.flatMap(({ id }) =>
        records.channelUsers.where({ channel_id: id }).map((row) => member(records, row)),
      ),
      ...records.projects
        .where({ id: page[0]?.project_id })
        .map((project) => resource("projects", pick(project, "moderation_type"))),
    ]);
  },

  "GET channels/:id": (request) => {
    // Searches the user's own memberships rather than all channels, so the id of somebody else's
    // channel is not taken over from the path.
    const own = ownMemberships(request).find(({ channel_id }) => String(channel_id) === request.param());
    return { data: channelResource(request.records.channels.get(own?.channel_id)) };
  },

  "GET v3/channel_users": (request) => {
    const { records } = request;
    const own = ownMemberships(request).filter(
      ({ channel_id }) =>
        String(records.channels.get(channel_id).project_id) === request.filter("project_id"),
    );
    // Covers all of the user's channels in the project, not just those on the current page.
    const included = () => own.map(({ channel_id }) => channelResource(records.channels.get(channel_id)));
    return paged(request, own, (row) => resource("channel_users", entry(records, row)), included);
  },
};

/**
 * Lower numbers come first in the list. A new channel type needs a place here, or the comparison
 * in ownMemberships has no number to work with.
 */
const ORDER = { mentoring: 0, group: 1, support: 2 };

/** The signed-in user's channels, those with their mentor or mentees first. */
function ownMemberships({ records, user }: ApiRequest): ChannelUser[] {
  const place = ({ channel_id }: ChannelUser) => ORDER[records.channels.get(channel_id).channel_type];
  return records.channelUsers.where({ user_id: user.id }).sort((one, other) => place(one) - place(other));
}

const channelResource = (channel: Channel): Resource =>
  resource("channels", pick(channel, "channel_type", "project_id"));

/**
 * Joins three records: the membership itself, the user for name and avatar, and the project user
 * for is_archived.
 */
function member(records: Records, row: ChannelUser): Resource {
  const user = records.users.get(row.user_id);
  return resource("channel_users", {
    ...pick(row, "channel_id", "role", "user_id", "project_user_id"),
    display_name: fullName(user),
    avatar_id: user.avatar_id,
    communication_preference: user.communication_preference,
    is_archived: records.projectUsers.get(row.project_user_id).is_archived,
  });
}

/** The channel as shown in this member's list. A mentoring channel has the name of the other person. */
function entry(records: Records, own: ChannelUser) {
  const channel = records.channels.get(own.channel_id);
  // Only mentoring channels have a partner, the first member who is not the user. If there is none
  // yet, the user's own row is shown instead.
  const partner =
    channel.channel_type === "mentoring"
      ? records.channelUsers.where({ channel_id: channel.id }).find(({ user_id }) => user_id !== own.user_id)
      : undefined;
  const shown = partner ?? own;
  const user = records.users.get(shown.user_id);
  // Mixes two rows. If the user's membership is 11 and the mentor's is 12, the entry has id 11 but
  // the role, name, avatar and last_read_at of 12. In group and support channels everything comes
  // from the user's own row.
  return {
    id: own.id,
    channel_id: channel.id,
    role: shown.role,
    display_name: fullName(user),
    avatar_id: user.avatar_id,
    group_name: channel.channel_type === "group" ? channel.name : null,
    last_read_at: shown.last_read_at,
  };
}
