import { createSelector } from "@reduxjs/toolkit";
import { capitalizeFirstLetter } from "../../core/formatting";
import { included, type Resource } from "../../core/http";
import { list, orNull, record } from "../../core/incoming";
import { declaredSlice } from "../../core/persistence";
import { type Slice, sliceReducer } from "../../core/remote";
import type { RootState, Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import type { Channel, ChannelItem, ChannelType, ChannelUser, ChannelUsersDocument } from "../records";
import { conversation } from "../records";
import { channelUsers } from "./channelDocuments";

interface ChannelItemsState {
  /** The conversations as every view shows them; null until they are loaded. */
  channelItems: ChannelItem[] | null;
  /** Unread messages by channel id, as counted by the server. May name channels that aren't in the list yet. */
  counts: Counts;
}
type Counts = Record<string, number>;

export const channelItemsReducer: Slice<ChannelItemsState> = sliceReducer(
  { channelItems: null, counts: {} },
  {
    DISPLAY_CHANNEL_ITEMS: ({ channelItems }: ChannelItemsState) => ({ channelItems }),
    UNREAD_COUNTED: (news: { counts: Counts }, { counts }) => ({ counts: { ...counts, ...news.counts } }),
  },
);

/** `counts` isn't saved: the server sends new ones with each connection. */
export const savedChannelItems = {
  ...declaredSlice(record("conversations", { channelItems: orNull(list(conversation)) })),
  toParts: ({ channelItems }: ChannelItemsState) => ({ whole: { channelItems } }),
};

/** Publishes the list. `null` means that the conversations aren't known. */
export const displayChannelItems =
  (channelItems?: ChannelItem[] | null): Thunk<Promise<ChannelItem[] | null>> =>
  async (dispatch) => {
    dispatch({ type: "DISPLAY_CHANNEL_ITEMS", channelItems: channelItems ?? null });
    return channelItems ?? null;
  };

export const channelItems = (state: RootState) => state.displayChannelItemsReducer.channelItems;

const order: (ChannelType | undefined)[] = ["mentoring", "group", "support"];

/** Mentoring first, then groups, then support. Unknown types come before all of them. */
const sortByOrder = (items: readonly ChannelItem[]) =>
  [...items].sort((one, other) => order.indexOf(one.channelType) - order.indexOf(other.channelType));

function nameOf(type: ChannelType | undefined, { display_name, group_name }: Partial<ChannelUser>) {
  if (type === "mentoring") return capitalizeFirstLetter(display_name);
  if (type === "group") return capitalizeFirstLetter(group_name);
  return type === "support" ? Strings.APP_NOTICES.SUPPORT_TEAM : "Unknown channel";
}

function itemOf(
  { attributes = {} }: Resource<ChannelUser>,
  channels: readonly Resource<Channel>[],
): ChannelItem[] {
  const { channel_id: channelId, role: userRole, last_read_at } = attributes;
  const channelType = channels.find(({ id }) => Number(id) === channelId)?.attributes?.channel_type;
  const channelName = nameOf(channelType, attributes);
  if (channelId === undefined || !channelName) return [];
  const lastReadAt = channelType === "mentoring" ? { lastReadAt: last_read_at ?? null } : {};
  return [{ channelId, channelType, userRole, channelName, ...lastReadAt }];
}

const sameItem = (one: ChannelItem, other: ChannelItem) =>
  Object.entries(one).every(([member, value]) => other[member as keyof ChannelItem] === value);

/** Builds the list from the server's rows and keeps the unread counts that are shown now. */
export function buildChannelItems(
  document: ChannelUsersDocument | null,
  published: ChannelItem[] | null,
  counts: Counts = {},
): ChannelItem[] | null {
  if (!Array.isArray(document?.data)) return null;
  const channels = included(document, "channels");
  const items = sortByOrder(document.data.flatMap((row) => itemOf(row, channels)));
  if (!published) return items.map((item) => ({ ...item, notificationCount: counts[item.channelId] ?? 0 }));

  const built = items.map((item) => {
    const shown = published.find(({ channelId }) => channelId === item.channelId);
    if (!shown) return { ...item, notificationCount: counts[item.channelId] };
    return sameItem(item, shown) ? shown : { ...item, notificationCount: shown.notificationCount };
  });
  const unchanged =
    built.length === published.length && built.every((item, index) => item === published[index]);
  return unchanged ? published : built;
}

/** Memoised: the same rows give the same array. Null until the rows are loaded. */
export const getChannelsName: (state: RootState) => ChannelItem[] | null = createSelector(
  [
    channelUsers,
    channelItems,
    (state: RootState) => state.displayChannelItemsReducer.counts,
    // Recompute when the language changes: the support team's name is translated.
    () => Strings.getLanguage(),
  ],
  (document, published, counts) => buildChannelItems(document, published, counts),
);

/** Merges new unread counts by channel id. Channels that aren't named keep theirs. */
export const showUnreadCounts =
  (counts: Counts): Thunk =>
  (dispatch, getState) => {
    dispatch({ type: "UNREAD_COUNTED", counts });
    const items = channelItems(getState());
    if (!items?.some(({ channelId, notificationCount }) => differs(counts[channelId], notificationCount)))
      return;
    const counted = items.map((item) =>
      differs(counts[item.channelId], item.notificationCount)
        ? { ...item, notificationCount: counts[item.channelId] }
        : item,
    );
    dispatch(displayChannelItems(counted));
  };
const differs = (count: number | undefined, shown: number | undefined) =>
  count !== undefined && count !== shown;
