import { ApiClient, included, type ListDocument, type Reply } from "../core/http";
import { remoteList } from "../core/lists";
import { remoteAction } from "../core/remote";
import type { Badge } from "./records";

const awardsIn = (badges: ListDocument<Badge>) => included(badges, "project_user_badges");

/** Adds the date of the award to each badge; the latest, if it was awarded twice. */
function dated(reply: Reply<ListDocument<Badge>>): Reply<ListDocument<Badge>> {
  const awards = awardsIn(reply.data);
  const data = reply.data.data?.map((badge) => {
    const award = awards.findLast(({ attributes }) => String(attributes?.badge_id) === badge.id);
    return { ...badge, attributes: { ...badge.attributes, date: award?.attributes?.created_at } };
  });
  return { ...reply, data: { ...reply.data, data } };
}

const withAwards = "&include=project_user_badges";
const ask = (which: string, projectUserId: string, more = "") =>
  ApiClient.httpGet<ListDocument<Badge>>(
    `badges?filter[${which}]=${encodeURIComponent(projectUserId)}${more}`,
  );

export const earnedBatch = remoteList("EARNED_BATCH", {
  async call(projectUserId: string) {
    const reply = await ask("earned_badges", projectUserId, withAwards);
    // Without any awards the server lists badges that aren't earned.
    return awardsIn(reply.data).length > 0 ? dated(reply) : { ...reply, data: { data: [] } };
  },
});

/** The badges that a mentee can still earn, the next one first. */
export const availableBatch = remoteList("AVAILABLE_BATCH", {
  call: (projectUserId: string) => ask("available_badges", projectUserId),
});

/** All badges, for the details of one that is announced in the chat. */
export const badgeData = remoteList("BADGE_DATA", {
  call: async (projectUserId: string) => dated(await ask("all_badges", projectUserId, withAwards)),
});

/** The badge for completing the programme, with its award. */
export const missionBatch = remoteAction("MISSION_DATA", {
  call: (projectUserId: string) =>
    ApiClient.httpGet<ListDocument<Badge>>(
      `badges?fields[badges]=title&filter[mission_accomplished]=${encodeURIComponent(projectUserId)}${withAwards}`,
      { once: true },
    ),
});
