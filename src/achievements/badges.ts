import {
  ApiClient,
  included,
  type ListDocument,
  type RecordDocument,
  type RequestBody,
  requestBody,
} from "../core/http";
import { toastFailure } from "../core/messages";
import { membership } from "../core/project";
import { remoteAction } from "../core/remote";
import type { RootState, Thunk } from "../core/state";
import type { Badge, MessageStreak } from "./data";

const badges = (filter: string, projectUserId: string | number, more = "") =>
  ApiClient.httpGet<ListDocument<Badge>>(
    `badges?filter[${filter}]=${encodeURIComponent(projectUserId)}${more}`,
  );
const withAwards = "&include=project_user_badges";

/** The badges that a mentee has, with the records of their award. */
export const earnedBatch = remoteAction("EARNED_BATCH", {
  call: (projectUserId: string | number) => badges("earned_badges", projectUserId, withAwards),
  payload: "earnedBatchDataPayload",
});

/** The badges that a mentee can still earn. */
export const availableBatch = remoteAction("AVAILABLE_BATCH", {
  call: (projectUserId: string | number) => badges("available_badges", projectUserId),
  payload: "availableBatchDataPayload",
});

export const badgeData = remoteAction("BADGE_DATA", {
  call: (projectUserId: string | number) => badges("all_badges", projectUserId, withAwards),
  payload: "badgePayload",
});

/** How regularly a mentee writes. */
export const messageStreak = remoteAction("MESSAGE_STREAK", {
  call: (body: RequestBody) =>
    ApiClient.httpPost<RecordDocument<{ message_streak: MessageStreak }>>("message_streaks", body),
  payload: "messageStreakPayload",
});

export const loadMessageStreak = (): Thunk => (dispatch, getState) => {
  const { id, attributes } = membership(getState()) ?? {};
  if (!id) return;
  const mentee = { project_user_id: id, project_id: attributes?.project_id };
  dispatch(messageStreak(requestBody("message_streaks", mentee)));
};

/** The award of the last badge, as long as the mentee has it. */
export const missionBatch = remoteAction("MISSION_DATA", {
  call: (projectUserId: string | number) =>
    ApiClient.httpGet<ListDocument<Pick<Badge, "title">>>(
      `badges?fields[badges]=title&filter[mission_accomplished]=${encodeURIComponent(projectUserId)}${withAwards}`,
    ),
  payload: "missionPayload",
});

/** The certificate of participation; a failure is told as a toast. */
export const certficateDownload = remoteAction("CERTIFICATE_DATA", {
  call: (body: RequestBody) =>
    ApiClient.httpPost<RecordDocument<{ certificate_pdf: string | null }>>("gamification_certificates", body),
  payload: "certificatePayload",
  failMembers(reason) {
    toastFailure(reason, { long: true });
    return {};
  },
});

/** Everything about a mentee's badges anew; ends when the earned ones are there. */
export const loadBadges =
  (projectUserId: string): Thunk<Promise<unknown>> =>
  (dispatch) => {
    dispatch(availableBatch(projectUserId));
    dispatch(badgeData(projectUserId));
    return dispatch(earnedBatch(projectUserId));
  };

/** The badges that the mentee can still earn, the next one first. */
export const badgesLeft = (state: RootState) =>
  state.achievementReducer.availableBatchDataPayload?.data ?? [];

export const hasEarned = (badgeId: number) => (state: RootState) =>
  included<{ badge_id: number }>(state.achievementReducer.earnedBatchDataPayload, "project_user_badges").some(
    ({ attributes }) => Number(attributes?.badge_id) === badgeId,
  );
