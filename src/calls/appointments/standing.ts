import { parseTime } from "../../core/formatting";
import type { ListDocument, Resource } from "../../core/http";
import { membership } from "../../core/project";
import type { RootState, Thunk } from "../../core/state";
import { channelItems, currentChannel } from "../../messaging/data";
import type { Appointment } from "../records";
import { getScheduleCall } from "./requests";

/** Appointments belong to a mentee and a mentor: their open conversation, or the first that the user has. */
export function appointmentChannel(state: RootState) {
  const open = currentChannel(state);
  return open?.channelType === "mentoring"
    ? open
    : channelItems(state)?.find(({ channelType }) => channelType === "mentoring");
}

/** All of a conversation's appointments, the one that counts first. */
export const loadAppointments =
  (channelId: number): Thunk<Promise<Resource<Appointment>[]>> =>
  async (dispatch, getState) => {
    const projectId = membership(getState())?.attributes?.project_id ?? "";
    return (await dispatch(getScheduleCall({ channelId, projectId }))).data ?? [];
  };

/** The appointment of this channel that can still be kept. One that is off or over counts as none. */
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
