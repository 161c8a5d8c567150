import { deviceStorage } from "../../core/storage";
import type { ChatMessage } from "../records";
import { ChatTopic, type Joinable } from "./ChatTopic";
import { createSocket } from "./createSocket";

const visited = new Set<string>();

/** True while the app itself has joined the channel. The server then counts its messages as read. */
export const isVisited = (channelId: string) => visited.has(channelId);

/** The user is not a member of the channel, or no longer. */
export class NotAdmitted extends Error {}

/**
 * Joins a channel of any project for a short time over a separate connection. The open conversation isn't affected.
 * When the promise resolves, the server has processed everything that was pushed.
 */
export async function visitChannel<Result>(
  channel: Joinable & { projectId: number },
  visit: (topic: ChatTopic) => Promise<Result>,
): Promise<Result> {
  const sessionId = (await deviceStorage.read("USER_DATA"))?.data?.id;
  if (!sessionId) throw new Error("Signed out");
  const socket = createSocket(sessionId, String(channel.projectId));
  const id = String(channel.channelId);
  visited.add(id);
  socket.connect();
  try {
    const topic = await join(socket, channel);
    const result = await visit(topic);
    await topic.leave();
    return result;
  } finally {
    socket.disconnect();
    visited.delete(id);
  }
}

function join(socket: ReturnType<typeof createSocket>, channel: Joinable) {
  return new Promise<ChatTopic>((resolve, reject) => {
    const topic: ChatTopic = new ChatTopic(socket, channel, {
      joined: () => resolve(topic),
      lost: () => reject(new Error("Out of reach")),
      refused: () => reject(new NotAdmitted()),
    });
  });
}

/** Loads pages until this id is reached, newest first. Rejects rather than return an incomplete history. */
export const messagesBackTo = (oldestId: number) => async (topic: ChatTopic) => {
  const messages: ChatMessage[] = [];
  for (let page = 0; ; page++) {
    const receive = (entries: ChatMessage[]) => messages.push(...entries);
    const outcome = await topic.askPage({ number: page, mayBeEmpty: page === 0, receive });
    const oldest = messages.at(-1);
    // The server doesn't answer for an empty channel, but its answer to `leave` comes after any messages.
    if (outcome !== "loaded" && !oldest && (await topic.leave()) && messages.length === 0) return [];
    if (outcome !== "loaded") throw new Error("The history could not be read");
    if (oldest?.last_page || (oldest && oldest.id <= oldestId)) return messages;
  }
};
