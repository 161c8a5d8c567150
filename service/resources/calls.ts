/*
 * Runs the life of a video call in a conversation: asking for a token opens a room or joins the
 * open one, and the call ends with feedback or is marked as missed. Each room is tied to one chat
 * message, which is edited as the call moves on instead of being followed by new ones. The room's
 * status and participants decide which steps are possible.
 */
import { randomBytes } from "node:crypto";
import { resource } from "../api/documents.ts";
import { refuse } from "../api/refusal.ts";
import type { Routes } from "../api/routes.ts";
import { callRoom } from "../realtime/notices.ts";
import type { Stage } from "../stage.ts";

/** A video call as it happens. Its message in the conversation lets the other side join. */
export type Room = {
  id: number;
  channel_id: number;
  /**
   * The message to edit when the call ends or is missed, so it must be written before the room is
   * stored.
   */
  message_id: number;
  room_name: string;
  status: "open" | "ended" | "missed-call";
  started_at: string;
  /**
   * Ids of the users who asked for a token. More than one means the call was answered.
   */
  participants: number[];
};

export const calls: Routes = {
  "POST tokens": (request) => {
    const { records, stage, user } = request;
    const member = records.channelUsers.first({ channel_id: request.text("channel_id"), user_id: user.id });
    if (!member) return refuse(422, "Channel must exist");
    const { channel_id } = member;
    // The second person finds the room that the first one opened and joins it. Ended and missed
    // rooms are passed over, so the next call gets a new room.
    const room = records.rooms.first({ channel_id, status: "open" }) ?? openRoom(stage, channel_id, user.id);
    // Asking again must not add the same user twice, or a caller who is still alone would count as
    // two and the call could no longer be marked as missed.
    if (!room.participants.includes(user.id)) room.participants.push(user.id);
    return {
      data: resource("tokens", {
        id: room.id,
        access_token: accessToken(room.room_name),
        room_name: room.room_name,
        room_id: room.id,
      }),
    };
  },

  // The caller gives up after five minutes alone.
  "PATCH rooms/:id": (request) => {
    const { records, stage } = request;
    const room = records.rooms.get(request.param());
    // An answered or finished call can't become a missed one.
    if (room.status !== "open" || room.participants.length > 1) refuse(422, "Invalid request to update");
    room.status = "missed-call";
    stage.chat.change(room.message_id, { body: callRoom("missed-call", room.started_at) });
    return { data: resource("rooms", room) };
  },

  "POST video_call_feedbacks": (request) => {
    // Feedback closes the room. When the other side sends theirs afterwards and no new call is
    // open, no room is found and the reply simply has id 0.
    const room = request.records.rooms.first({ channel_id: request.text("channel_id"), status: "open" });
    if (room) endCall(request.stage, room);
    return { data: resource("video_call_feedbacks", { id: room?.id ?? 0 }) };
  },
};

/**
 * The list of participants starts empty because the token route adds the caller right after this.
 */
function openRoom({ records, chat }: Stage, channel_id: number, user_id: number): Room {
  const started_at = new Date().toISOString();
  const body = callRoom("open", started_at);
  const message = chat.write({ channel: records.channels.get(channel_id), user_id, body, automated: true });
  const room_name = `room-${randomBytes(6).toString("hex")}`;
  return records.rooms.add({
    channel_id,
    message_id: message.id,
    room_name,
    status: "open",
    started_at,
    participants: [],
  });
}

function endCall({ chat }: Stage, room: Room): void {
  const at = new Date().toISOString();
  // Milliseconds become whole seconds: 90,600 ms between start and end gives 91.
  const duration = Math.round((Date.parse(at) - Date.parse(room.started_at)) / 1000);
  room.status = "ended";
  // The message keeps the kind "open" and gains the end and duration, although the room's own
  // status is now "ended".
  chat.change(room.message_id, { body: callRoom("open", room.started_at, { at, duration }) });
}

/** Has the form of a real one, so that its end can be read, but opens nothing. */
function accessToken(room: string): string {
  const part = (content: object) => Buffer.from(JSON.stringify(content)).toString("base64url");
  // The expiry is in seconds since 1970, as JWTs have it, and lies one hour ahead.
  const exp = Math.floor(Date.now() / 1000) + 3600;
  return `${part({ alg: "none", typ: "JWT" })}.${part({ room, exp })}.unsigned`;
}
