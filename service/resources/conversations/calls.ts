import { randomBytes } from "node:crypto";
import { resource } from "../../api/documents.ts";
import { refuse } from "../../api/refusal.ts";
import type { Routes } from "../../api/routes.ts";
import { callToken } from "../../calls/callTokens.ts";
import { callRoom } from "../../realtime/notices.ts";
import type { Stage } from "../../stage.ts";

/** A running video call. Others join through its message in the conversation. */
export type Room = {
  id: number;
  channel_id: number;
  message_id: number;
  room_name: string;
  status: "open" | "ended" | "missed-call";
  started_at: string;
  /** Set once a call with two participants has ended. */
  ended_at: string | null;
  /** Everybody who has requested a token. */
  participants: number[];
};

export const calls: Routes = {
  "POST tokens": (request) => {
    const { records, stage, user } = request;
    const member = records.channelUsers.first({ channel_id: request.text("channel_id"), user_id: user.id });
    if (!member) return refuse(422, "Channel must exist");
    const { id, room_name } = admitToRoom(stage, member.channel_id, user.id);
    const access_token = callToken({ room: room_name, user: user.id });
    return { data: resource("tokens", { id, access_token, room_name, room_id: id }) };
  },

  // Sent when the caller gives up after five minutes alone, perhaps after they have left the room.
  "PATCH rooms/:id": (request) => {
    const { records, stage } = request;
    const room = records.rooms.get(request.param());
    if (room.status === "ended" || room.participants.length > 1) refuse(422, "Invalid request to update");
    if (room.status === "open") endRoom(stage, room);
    return { data: resource("rooms", room) };
  },

  "POST video_call_feedbacks": (request) => {
    const { attributes } = request;
    const feedback = request.records.callFeedbacks.add({ user_id: request.user.id, ...attributes });
    return { data: resource("video_call_feedbacks", feedback) };
  },
};

/** Returns the channel's open room, or creates one. */
export function admitToRoom(stage: Stage, channel_id: number, user_id: number): Room {
  const open = stage.records.rooms.first({ channel_id, status: "open" });
  const room = open ?? openRoom(stage, channel_id, user_id);
  if (!room.participants.includes(user_id)) room.participants.push(user_id);
  return room;
}

function openRoom({ records, chat }: Stage, channel_id: number, user_id: number): Room {
  const started_at = records.clock.now;
  const body = callRoom("open", started_at);
  const message = chat.write({ channel: records.channels.get(channel_id), user_id, body, automated: true });
  return addRoom(records, { channel_id, message_id: message.id, started_at });
}

export const addRoom = (
  { rooms }: Stage["records"],
  room: Pick<Room, "channel_id" | "message_id" | "started_at"> & Partial<Room>,
): Room =>
  rooms.add({
    room_name: `room-${randomBytes(6).toString("hex")}`,
    status: "open",
    ended_at: null,
    participants: [],
    ...room,
  });

/** Called when the last participant has left. A call with a single participant counts as missed. */
export function endRoom({ records, chat }: Stage, room: Room): void {
  const at = records.clock.now;
  const duration = Math.max(0, Math.round((Date.parse(at) - Date.parse(room.started_at)) / 1000));
  room.status = room.participants.length > 1 ? "ended" : "missed-call";
  if (room.status === "ended") room.ended_at = at;
  const body =
    room.status === "ended"
      ? callRoom("open", room.started_at, { at, duration })
      : callRoom("missed-call", room.started_at);
  chat.change(room.message_id, { body });
}
