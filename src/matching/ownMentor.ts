import { Endpoints } from "../core/Endpoints";
import { Abandoned, ApiClient, included, type RecordDocument } from "../core/http";
import { remoteAction } from "../core/remote";
import type { RootState } from "../core/state";
import { currentChannel, mentorIn, mentoringChannelId } from "../messaging/data";

/** The path of the mentor's membership, found through their conversation. */
function memberPath(state: RootState, channelId: string | number | undefined) {
  const id = mentorIn(state, channelId)?.project_user_id;
  if (!id) throw new Abandoned("There is no mentor here");
  return `${Endpoints.PROJECT_USERS}/${encodeURIComponent(id)}`;
}

/** Loads the mentee's own mentor, with user and profile. */
export const mentorProfile = remoteAction("MY_MENTOR", {
  call: async (_: undefined, { getState }) =>
    ApiClient.httpGet<RecordDocument>(
      `${memberPath(getState(), mentoringChannelId(getState()))}?include=mentor_profiles,mentor_profiles.project_user.user`,
    ),
  payload: "myMentorPayload",
});

/** Loads the mentor of the open conversation. */
export const chatBot = remoteAction("MENTOR_DATA", {
  call: async (_: undefined, { getState }) =>
    ApiClient.httpGet<RecordDocument>(
      `${memberPath(getState(), currentChannel(getState())?.channelId)}?include=mentor_profiles`,
    ),
  payload: "mentorPayload",
});

export const isMentorKnown = (state: RootState) =>
  state.typeformMenteeDataReducer.mentorPayload?.included !== undefined;

/** The mentor's biography, once staff have approved it. */
export const mentorBiography = (state: RootState) =>
  included(state.typeformMenteeDataReducer.myMentorPayload, "users")[0]?.attributes?.approved_bio;
