import { Endpoints } from "../../core/Endpoints";
import { ApiClient, firstRecord, type ListDocument, type RecordDocument, requestBody } from "../../core/http";
import { listOf, newIn, remoteList } from "../../core/lists";
import { projectUserId } from "../../core/project";
import { madeOnce, remoteAction } from "../../core/remote";
import type { Thunk } from "../../core/state";
import { channelItems } from "../../messaging/data";
import type { MentorChangeRequest } from "../records";

const type = "mentor_change_requests";
const path = Endpoints.MENTOR_CHANGE_REQUEST;

/** To leave the programme early, or to get another mentor. Staff decide. */
export type Wish = "early_release" | "mentor_change";

/** Requests of one kind, the newest first. */
const getRequests = remoteList("GET_CHANGE_MENTOR_EARLY_RELEASE", {
  call: (wish: Wish, { getState }) =>
    ApiClient.httpGet<ListDocument<MentorChangeRequest>>(
      `${path}?filter[moderation_type]=${wish}` +
        `&filter[project_user_id]=${encodeURIComponent(projectUserId(getState()) ?? "")}`,
    ),
});

interface Request extends MentorChangeRequest {
  moderation_type: Wish;
  reason: string;
}
// No message: the caller shows the result.
const sendNew = remoteAction("CHANGE_MENTOR", {
  call: (request: Request) =>
    ApiClient.httpPost<RecordDocument<MentorChangeRequest>>(path, requestBody(type, request)),
});
const sendOnce = madeOnce(sendNew, ({ moderation_type, reason }) =>
  newIn(type, listOf(getRequests, moderation_type), { reason }),
);
/** Updates the existing request, so a retry is idempotent. */
const sendAgain = remoteAction("CHANGE_MENTOR", {
  call: ({ id, request }: { id: string; request: Request }) =>
    ApiClient.httpPatch<RecordDocument<MentorChangeRequest>>(
      `${path}/${encodeURIComponent(id)}`,
      requestBody(type, request, id),
    ),
});

/** The user's latest request to leave, if there is one. */
export const earlyRelease =
  (): Thunk<Promise<{ id?: string; status?: MentorChangeRequest["status"] } | undefined>> =>
  async (dispatch) => {
    const request = firstRecord(await dispatch(getRequests("early_release")));
    return request && { id: request.id, status: request.attributes?.status };
  };

/**
 * Sends a request to staff. Pass the id of an earlier request to leave to resend it instead of creating a second one.
 */
export const askStaff =
  (wish: Wish, reason: string, earlier?: string): Thunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const mentoring = channelItems(getState())?.find(({ channelType }) => channelType === "mentoring");
    const request: Request = {
      project_user_id: projectUserId(getState()) ?? "",
      channel_id: mentoring?.channelId.toString(),
      status: "pending",
      reason,
      moderation_type: wish,
    };
    return dispatch(earlier ? sendAgain({ id: earlier, request }) : sendOnce(request));
  };
