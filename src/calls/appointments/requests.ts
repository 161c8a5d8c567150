/*
 * Lists, proposes, moves, cancels, declines and accepts appointments on the server, each request
 * wrapped as a store action by remoteAction. A proposal holds its start as a Date until asSent
 * turns it into the record that the server takes. Later changes share one PUT helper and differ
 * only in the attributes and in the suffix of the address.
 */
import { Endpoints } from "../../core/Endpoints";
import {
  ApiClient,
  type ListDocument,
  type RecordDocument,
  type Resource,
  requestBody,
} from "../../core/http";
import { listOf, newIn, remoteList } from "../../core/lists";
import { userId } from "../../core/project";
import { madeOnce, remoteAction } from "../../core/remote";
import type { Appointment } from "../records";
import { sentTime, storedTime } from "./times";

const path = Endpoints.SCHEDULE_CALL;

interface Place {
  channelId: number;
  projectId: string | number;
}
const askFor = ({ channelId, projectId }: Place) =>
  ApiClient.httpGet<ListDocument<Appointment>>(
    `${path}?filter[channel_id]=${channelId}&filter[project_id]=${encodeURIComponent(projectId)}`,
  );
/** A conversation's appointments. Only the first one is current. */
export const getScheduleCall = remoteAction("GET_SCHEDULE_CALL", {
  call: askFor,
  payload: "getScheduleCallPayload",
});
/**
 * The same request as getScheduleCall, but as a remoteList, the form that proposeOnce passes to
 * listOf.
 */
const getProposals = remoteList("GET_PROPOSALS", { call: askFor });

export interface Proposal extends Pick<Appointment, "title" | "description"> {
  channel_id: number;
  project_id: number | string;
  start: Date;
  /** In seconds. */
  duration: number;
}
/**
 * Moves start and duration into scheduled_at and passes the other fields on. 16:30 in London in
 * winter is sent as a started_at that ends in "16:30 GMT".
 */
const asSent = ({ start, duration, ...proposal }: Proposal) => ({
  ...proposal,
  scheduled_at: { started_at: sentTime(start), duration },
});

export const scheduleCall = remoteAction("POST_SCHEDULE_CALL", {
  call: (proposal: Proposal) =>
    ApiClient.httpPost<RecordDocument<Appointment>>(path, requestBody(path, asSent(proposal))),
  payload: "scheduleCallPayload",
});
/**
 * Looks for the proposal by its start as the server returns it, not as it was sent: 16:30 BST is
 * sought as 15:30:00 UTC. The creator's id is part of the search too.
 */
export const proposeOnce = madeOnce(
  scheduleCall,
  ({ channel_id: channelId, project_id: projectId, title, description, start, duration }, state) =>
    newIn(
      "schedule_calls",
      listOf(getProposals, { channelId, projectId }),
      { title, description, scheduled_at: { started_at: storedTime(start), duration } },
      { created_by_id: Number(userId(state)) },
    ),
);

/**
 * `answer` is a suffix after the id: "/accept" for id 12 gives "/12/accept", and the default
 * addresses the record itself.
 */
const change = (id: string | undefined, attributes: object, answer = "") =>
  ApiClient.httpPut<RecordDocument<Appointment>>(
    `${path}/${encodeURIComponent(id ?? "")}${answer}`,
    requestBody(path, attributes, id),
  );

export const updateScheduleCall = remoteAction("UPDATE_SCHEDULE_CALL", {
  call: ({ id, proposal }: { id: string; proposal: Proposal }) => change(id, asSent(proposal)),
  payload: "updateScheduleCallPayload",
});

/** The server expects the complete record in an update. */
function unchanged({ attributes = {} }: Resource<Appointment>) {
  // The state is left out on purpose: callers add the new one after spreading this.
  const { channel_id, project_id, title, description, created_by_id, scheduled_at } = attributes;
  return { channel_id, project_id, title, description, created_by_id, scheduled_at };
}

export const cancelScheduleCall = remoteAction("CANCEL_SCHEDULE_CALL", {
  call: (appointment: Resource<Appointment>) =>
    change(appointment.id, { ...unchanged(appointment), state: "canceled" }),
});

export const declineScheduleCall = remoteAction("DECLINE_SCHEDULE_CALL", {
  call: ({ appointment, reason }: { appointment: Resource<Appointment>; reason: string }) =>
    change(
      appointment.id,
      { ...unchanged(appointment), decline_reason: reason, state: "declined" },
      "/decline_reason",
    ),
});

/**
 * Needs no more than the id, which is all that acceptAppointment gets from a deep link.
 */
export const acceptScheduleCall = remoteAction("ACCEPT_SCHEDULE_CALL", {
  call: (id: string) => change(id, { state: "accepted" }, "/accept"),
});
