import { parseTime } from "../../core/formatting";
import type { ListDocument, Resource } from "../../core/http";
import { knownProjectId } from "../../core/project";
import type { RootState, Thunk } from "../../core/state";
import { channelItems, currentChannel } from "../../messaging/data";
import type { Appointment } from "../records";
import { getScheduleCall } from "./requests";

/** The open mentoring conversation, otherwise the user's first one. Only these have appointments. */
export function appointmentChannel(state: RootState) {
  const open = currentChannel(state);
  return open?.channelType === "mentoring"
    ? open
    : channelItems(state)?.find(({ channelType }) => channelType === "mentoring");
}

/** All appointments of a conversation. Only the first one is current. */
export const loadAppointments =
  (channelId: number): Thunk<Promise<Resource<Appointment>[]>> =>
  async (dispatch, getState) => {
    const projectId = await knownProjectId({ getState });
    return (await dispatch(getScheduleCall({ channelId, projectId }))).data ?? [];
  };

/** The channel's current appointment. Undefined if it was cancelled or declined, or is over. */
export function standingAppointment(
  list: ListDocument<Appointment> | null,
  channelId: number | undefined,
  now = Date.now(),
): Resource<Appointment> | undefined {
  const [first] = list?.data ?? [];
  const { channel_id, state, scheduled_at } = first?.attributes ?? {};
  const end = parseTime(scheduled_at?.started_at ?? "").valueOf() + (scheduled_at?.duration ?? 0) * 1000;
  const stands = (state === "pending" || state === "accepted") && end > now;
  return stands && Number(channel_id) === channelId ? first : undefined;
}
