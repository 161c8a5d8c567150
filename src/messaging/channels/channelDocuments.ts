import { Endpoints } from "../../core/Endpoints";
import {
  Abandoned,
  ApiClient,
  firstRecord,
  firstTitle,
  included,
  includedRecord,
  type RecordDocument,
} from "../../core/http";
import { knownProjectId } from "../../core/project";
import { type RemoteState, remoteAction, remoteReducer, type Slice } from "../../core/remote";
import type { RootState } from "../../core/state";
import { deviceStorage } from "../../core/storage";
import type { ChannelsDocument, ChannelUsersDocument } from "../records";

/** The user's channels with all their members. */
export const getChannels = remoteAction("CHANNELS", {
  async call(_: undefined) {
    const membership = firstRecord((await deviceStorage.read("USER_DETAILS"))?.data);
    if (!membership?.id) throw new Abandoned("The membership is not loaded");
    const filter = `filter[project_user]=${encodeURIComponent(membership.id)}`;
    return ApiClient.httpGet<ChannelsDocument>(`${Endpoints.CHANNELS}?${filter}`);
  },
  payload: "channelsPayload",
  held: (state) => state.getchannels.channelsPayload,
  message: firstTitle,
});
export const getchannelsReducer: Slice<RemoteState<"channelsPayload", ChannelsDocument>> =
  remoteReducer(getChannels);

/**
 * The user's own `channel_users` row in each channel of the project. The conversation list is built from these rows.
 */
export const channelsUser = remoteAction("CHANNELS_USER", {
  async call(_: undefined, tools) {
    const projectId = await knownProjectId(tools);
    const filter = `filter[project_id]=${encodeURIComponent(projectId)}`;
    return ApiClient.httpGet<ChannelUsersDocument>(`${Endpoints.CHANNELS_USER}?${filter}`);
  },
  payload: "channelsUserPayload",
  held: (state) => state.channelsUser.channelsUserPayload,
  message: firstTitle,
});
export const channelsUserReducer: Slice<RemoteState<"channelsUserPayload", ChannelUsersDocument>> =
  remoteReducer(channelsUser);

/** One channel of any project. The answer isn't cached in the store. */
export const fetchChannel = remoteAction("FETCH_CHANNEL", {
  call: (id: string | number) =>
    ApiClient.httpGet<RecordDocument>(`${Endpoints.CHANNELS}/${encodeURIComponent(id)}`),
  payload: "fetchChannelsPayload",
  message: firstTitle,
});

export const channelUsers = (state: RootState) => state.channelsUser.channelsUserPayload;

/**
 * The signed-in mentee's present mentor, from the row of their conversation. Groups have mentors too, and a mentor's own
 * conversations are with mentees.
 */
export function ownMentor(state: RootState) {
  const document = channelUsers(state);
  const isOfTwo = (id: number | undefined) =>
    includedRecord(document, "channels", id)?.attributes?.channel_type === "mentoring";
  return document?.data?.find(
    ({ attributes }) => attributes?.role === "mentor" && isOfTwo(attributes.channel_id),
  )?.attributes;
}

export const areConversationsLoading = (state: RootState) => state.channelsUser.fetching;

export const mentoringChannelId = (state: RootState) =>
  state.getchannels.channelsPayload?.data?.find(({ attributes }) => attributes?.channel_type === "mentoring")
    ?.id;

export const channelMembers = (state: RootState) =>
  included(state.getchannels.channelsPayload, "channel_users");

export const mentorIn = (state: RootState, channelId: string | number | undefined) =>
  channelMembers(state).find(
    ({ attributes }) => attributes?.role === "mentor" && String(attributes.channel_id) === String(channelId),
  )?.attributes;

/** The other member of the open mentoring channel. Undefined in groups, which have several. */
export function getArchiveChannelData(state: RootState) {
  const open = state.channelMessage.currentChannelData;
  if (open?.channelType !== "mentoring") return undefined;
  return channelMembers(state).find(
    ({ attributes }) => attributes?.channel_id === open.channelId && attributes.role === open.userRole,
  );
}
