import { newText } from "../messaging/outbox/outboxMessage";

/** A text waiting in the outbox, for the fourth channel of project 12. */
export const unsentText = (body = "Ydy hi'n bwrw glaw?") =>
  newText({ channel: { channelId: 4, channelName: "Max" }, body, userId: 3, projectId: 12, sequence: 1 });
