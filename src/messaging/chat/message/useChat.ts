/*
 * Gathers what the rows of the open channel have in common into one Chat object. createSelector
 * rebuilds it when one of its seven inputs changes by reference, and messages are not among them.
 * Author lookup goes through a map that is memoised separately on the channel's members.
 */
import { createSelector } from "@reduxjs/toolkit";
import { included } from "../../../core/http";
import { projectFlag, projectRecord, role, userId } from "../../../core/project";
import { type RootState, useAppSelector } from "../../../core/state";
import { channelMembers } from "../../channels/channelDocuments";
import { currentChannel } from "../../messages/channelMessage";
import type { Viewpoint } from "./viewpoint";

export interface Author {
  name?: string;
  avatarId?: string;
}

/** Shared by all rows. Memoised: new messages don't change the object, or all rows would re-render. */
export interface Chat extends Viewpoint {
  channelName: string;
  authorOf(userId: number): Author;
}

/**
 * A moderation_type key on the user's own project wins even when its value is null; the project
 * included with the channels is consulted when that key is absent.
 */
function moderationMode(state: RootState): string {
  const own = projectRecord(state)?.attributes;
  if (own && "moderation_type" in own) return own.moderation_type ?? "";
  const [beside] = included(state.getchannels.channelsPayload, "projects");
  return beside?.attributes?.moderation_type ?? "";
}

const authors = createSelector([channelMembers], (members) => {
  const byId = new Map<string, Author>();
  for (const { attributes } of members) {
    const id = String(attributes?.user_id);
    // The first record of a user wins; later duplicates are ignored.
    if (!byId.has(id)) {
      byId.set(id, { name: attributes?.display_name?.trim(), avatarId: attributes?.avatar_id });
    }
  }
  return byId;
});

const nobody: Author = {};

/**
 * Channel type and name are picked out as plain values. Selecting the whole channel, which holds
 * the messages, would defeat the memoisation.
 */
export const openChat: (state: RootState) => Chat = createSelector(
  [
    userId,
    role,
    (state: RootState) => currentChannel(state)?.channelType,
    (state: RootState) => currentChannel(state)?.channelName ?? "",
    moderationMode,
    projectFlag("gamification_enabled"),
    authors,
  ],
  (viewerId, viewerRole, channelType, channelName, moderation, hasBadges, byId): Chat => ({
    viewerId,
    viewerRole,
    channelType,
    channelName,
    moderation,
    hasBadges,
    authorOf: (id) => byId.get(String(id)) ?? nobody,
  }),
);

export const useChat = () => useAppSelector(openChat);
