import { Endpoints } from "../core/Endpoints";
import { Abandoned, ApiClient, type RecordDocument } from "../core/http";
import { remoteAction } from "../core/remote";
import type { RootState } from "../core/state";
import { channelMembers, currentChannel } from "../messaging/data";

/** The mentor in one of the user's conversations, as a member of the project. */
function mentorIn(state: RootState, channelId: string | number | undefined) {
  const mentor = channelMembers(state).find(
    ({ attributes }) => attributes?.role === "mentor" && String(attributes.channel_id) === String(channelId),
  );
  const id = mentor?.attributes?.project_user_id;
  if (!id) throw new Abandoned("There is no mentor here");
  return `${Endpoints.PROJECT_USERS}/${encodeURIComponent(id)}`;
}

const mentoringChannel = ({ getchannels }: RootState) =>
  getchannels.channelsPayload?.data?.find(({ attributes }) => attributes?.channel_type === "mentoring")?.id;

/** The mentee's own mentor, with the person and the profile. */
export const mentorProfile = remoteAction("MY_MENTOR", {
  call: async (_: undefined, { getState }) =>
    ApiClient.httpGet<RecordDocument>(
      `${mentorIn(getState(), mentoringChannel(getState()))}?include=mentor_profiles,mentor_profiles.project_user.user`,
    ),
  payload: "myMentorPayload",
});

/** The mentor of the open conversation. */
export const chatBot = remoteAction("MENTOR_DATA", {
  call: async (_: undefined, { getState }) =>
    ApiClient.httpGet<RecordDocument>(
      `${mentorIn(getState(), currentChannel(getState())?.channelId)}?include=mentor_profiles`,
    ),
  payload: "mentorPayload",
});
