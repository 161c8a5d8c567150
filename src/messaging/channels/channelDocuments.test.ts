import { expect, test } from "vitest";
import { stateWith } from "../../testing";
import { getArchiveChannelData, getChannels } from "./channelDocuments";

test("an archived member stands for a conversation of two, never for a group", () => {
  const member = { type: "channel_users", id: "5", attributes: { role: "mentee", is_archived: true } };
  const within = (channelType: "mentoring" | "group") => {
    const channel = { channelId: 1, channelName: "Mia", userRole: "mentee", channelType };
    const included = [{ ...member, attributes: { ...member.attributes, channel_id: 1 } }];
    const loaded = { type: getChannels.types.success, channelsPayload: { data: [], included } };
    return stateWith({ since: [loaded, { type: "OPEN_CHANNEL", channel }] });
  };
  expect(getArchiveChannelData(within("mentoring"))?.attributes?.is_archived).toBe(true);
  expect(getArchiveChannelData(within("group"))).toBeUndefined();
});
