import type { Rooms } from "./calls/rooms.ts";
import type { StoredFile } from "./pictures/routes.ts";
import type { Chat } from "./realtime/chat.ts";
import type { Records } from "./records.ts";

/** A link or code that the real service would send by e-mail or text message. */
export type Sent = {
  to: string;
  kind: "sign-in link" | "reset link" | "reset code" | "confirmation link";
  value: string;
};

/** Shared state of a running service. */
export type Stage = {
  records: Records;
  sent: Sent[];
  chat: Chat;
  rooms: Rooms;
  /** Uploaded and generated files by id. */
  files: Map<string, StoredFile>;
  /** If false, an outbox that is sent twice is stored twice. */
  filterRepeatedOutboxes: boolean;
};
