import { Endpoints } from "../../core/Endpoints";
import { ApiClient, firstRecord, type ListDocument, type RecordDocument, requestBody } from "../../core/http";
import { projectUserId } from "../../core/project";
import { madeOnce, remoteAction } from "../../core/remote";
import type { Thunk } from "../../core/state";
import { mentoringChannelId } from "../../messaging/data";
import type { MentorChangeRequest } from "../records";

/** To leave the programme before its end, or to go on with somebody else. Staff decide. */
export type Wish = "early_release" | "mentor_change";

// Whoever sends a request says himself what came of it.
const getRequests = remoteAction("GET_CHANGE_MENTOR_EARLY_RELEASE", {
  call: (wish: Wish, { getState }) =>
    ApiClient.httpGet<ListDocument<MentorChangeRequest>>(
      `${Endpoints.MENTOR_CHANGE_REQUEST}?filter[moderation_type]=${wish}` +
        `&filter[project_user_id]=${encodeURIComponent(projectUserId(getState()) ?? "")}`,
    ),
});
interface Request extends MentorChangeRequest {
  /** Of the one that is sent again. */
  id?: string;
  moderation_type: Wish;
}
const send = remoteAction("CHANGE_MENTOR", {
  call: ({ id, ...attributes }: Request) => {
    const body = requestBody("mentor_change_requests", attributes, id);
    return id
      ? ApiClient.httpPatch<RecordDocument<MentorChangeRequest>>(
          `${Endpoints.MENTOR_CHANGE_REQUEST}/${encodeURIComponent(id)}`,
          body,
        )
      : ApiClient.httpPost<RecordDocument<MentorChangeRequest>>(Endpoints.MENTOR_CHANGE_REQUEST, body);
  },
});
const sendOnce = madeOnce(send, ({ moderation_type, reason }) => async (dispatch) => {
  const newest = firstRecord(await dispatch(getRequests(moderation_type)));
  const { status, ...sent } = newest?.attributes ?? {};
  return newest && status !== "declined" && sent.reason === reason ? { data: newest } : undefined;
});

/** The user's newest request to leave, if there is one. */
export const earlyRelease =
  (): Thunk<Promise<{ id?: string; status?: MentorChangeRequest["status"] } | undefined>> =>
  async (dispatch) => {
    const request = firstRecord(await dispatch(getRequests("early_release")));
    return request && { id: request.id, status: request.attributes?.status };
  };

/** Asks staff. An earlier request to leave is sent again in place of a second one: give its id. */
export const askStaff =
  (wish: Wish, reason: string, earlier?: string): Thunk<Promise<unknown>> =>
  (dispatch, getState) =>
    dispatch(
      sendOnce({
        id: earlier,
        project_user_id: projectUserId(getState()) ?? "",
        channel_id: mentoringChannelId(getState()),
        status: "pending",
        reason,
        moderation_type: wish,
      }),
    );
