import { afterEach, expect, test } from "vitest";
import type { Resource } from "../../core/http";
import { Strings } from "../../core/texts";
import type { Channel, ChannelType, ChannelUser } from "../records";
import { buildChannelItems } from "./channelItems";

afterEach(() => Strings.setLanguage("en"));

const row = (channel_id: number, attributes: Partial<ChannelUser> = {}) => ({
  attributes: { channel_id, role: "mentor", ...attributes },
});
const channel = (id: number, channel_type?: ChannelType): Resource<Channel> => ({
  id: String(id),
  type: "channels",
  attributes: { channel_type },
});
const document = {
  data: [
    row(1),
    row(2, { group_name: "everybody" }),
    row(3, { display_name: "max Moor", last_read_at: "2025-05-14T15:30:00Z" }),
    row(4, { display_name: "" }),
    row(5),
    row(6),
  ],
  included: [
    channel(1, "support"),
    channel(2, "group"),
    channel(3, "mentoring"),
    channel(4, "mentoring"),
    channel(5, "group"),
  ],
};

test("conversations are named and ordered by their kind; nameless ones are left out", () => {
  const items = buildChannelItems(document, null);
  expect(items?.map(({ channelId, channelName }) => [channelId, channelName])).toEqual([
    [6, "Unknown channel"],
    [3, "Max Moor"],
    [2, "Everybody"],
    [1, "Support Team"],
  ]);
  expect(items?.every(({ notificationCount }) => notificationCount === 0)).toBe(true);
  Strings.setLanguage("cy");
  expect(buildChannelItems(document, items)?.at(-1)?.channelName).toBe("Tîm Cymorth");
  expect(buildChannelItems(null, null)).toBeNull();
});

test("a rebuilt list keeps the unread counts, and is the same list while nothing changes", () => {
  const shown = (buildChannelItems(document, null) ?? []).map((item) => ({ ...item, notificationCount: 3 }));
  expect(buildChannelItems(document, shown)).toBe(shown);
  const [, ...others] = shown;
  const rebuilt = buildChannelItems(document, others);
  expect(rebuilt?.[0]?.notificationCount).toBeUndefined();
  expect(rebuilt?.[1]).toBe(others[0]);
});
