import type { Rooms } from "./calls/rooms.ts";
import type { StoredFile } from "./pictures/routes.ts";
import type { Chat } from "./realtime/chat.ts";
import type { Records } from "./records.ts";

/** A link or code that the real service would mail or text. */
export type Sent = {
  to: string;
  kind: "sign-in link" | "reset link" | "reset code" | "confirmation link";
  value: string;
};

/** What all parts of one running service share. */
export type Stage = {
  records: Records;
  sent: Sent[];
  chat: Chat;
  rooms: Rooms;
  /** Uploaded and drawn files by their ids. */
  files: Map<string, StoredFile>;
  /** Off, an outbox that comes twice is stored twice. */
  filterRepeatedOutboxes: boolean;
};
