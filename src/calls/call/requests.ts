/*
 * Makes the requests of a call, one for the token that opens the room and one that reports a
 * missed call, and works out the name shown to the other person and the end of a token. The bodies
 * and the name are built from the store's state, which the caller passes in.
 */
import { Endpoints } from "../../core/Endpoints";
import { ApiClient, type Failure, type RecordDocument, type RequestBody, requestBody } from "../../core/http";
import { membership, person } from "../../core/project";
import { remoteAction } from "../../core/remote";
import { tokenPayload } from "../../core/session/tokenPayload";
import type { RootState } from "../../core/state";
import type { CallToken } from "../records";

/** Requests the token for the channel's room. Both members join the same room. */
export const tokenCheck = remoteAction("TOKENS", {
  call: async (body: RequestBody) => {
    const reply = await ApiClient.httpPost<RecordDocument<CallToken>>(Endpoints.TOKENS, body);
    // A reply can succeed and still lack the room or the token. It is thrown as a failure with the
    // reply's own status, so callers never get a token they can't join with.
    const attributes: CallToken | undefined = reply.data?.data?.attributes;
    if (!attributes?.room_name || !attributes.access_token)
      throw { status: reply.status, data: {} } satisfies Failure;
    return { ...reply, data: attributes };
  },
  payload: "tokenPayload",
});

export function tokenRequest(state: RootState, channelId: number): RequestBody {
  // Keeps two cases apart: `identity` is undefined while the user's details aren't loaded, and
  // false when they are loaded but hold no first name.
  const isKnown = state.getUserDetail.userDetailPayload !== null;
  return requestBody(Endpoints.TOKENS, {
    channel_id: channelId,
    identity: isKnown ? (person(state)?.attributes?.first_name ?? false) : undefined,
    project_user_id: membership(state)?.id ?? null,
    call_type: "on_demand_video_call",
  });
}

/** Reports a missed call. */
export const updateRoomStatus = remoteAction("UPDATE_ROOM_STATUS", {
  call: (roomId: string | number) =>
    ApiClient.httpPatch<RecordDocument>(
      `${Endpoints.VIDEO_ROOMS}/${encodeURIComponent(roomId)}`,
      requestBody(Endpoints.VIDEO_ROOMS, { status: "missed-call" }, roomId),
    ),
  types: { request: "UPDATE_ROOM_STATUS", success: "UPDATE_ROOM_STATUS", fail: "UPDATE_ROOM_STATUS" },
});

/** The user's name as the other person sees it: "Mia F." */
export function callName(state: RootState): string {
  const { first_name = "", last_name = "" } = person(state)?.attributes ?? {};
  return last_name ? `${first_name} ${last_name.charAt(0).toUpperCase()}.` : first_name;
}

/** When a token expires, as a Unix time in seconds. 0 if unknown. */
export function tokenExpiry(token: string): number {
  try {
    // A missing `exp` becomes NaN and then 0. A token that can't be read throws and ends in the
    // catch with the same 0.
    return Number((tokenPayload(token) as { exp?: unknown }).exp) || 0;
  } catch {
    return 0;
  }
}
