import { deviceStorage } from "../../core/storage";
import type { ChatMessage } from "../records";
import { ChatTopic, type Joinable } from "./ChatTopic";
import { createSocket } from "./createSocket";

const visited = new Set<string>();

/** Whether the app itself looks into the channel, which the server takes for its user reading it. */
export const isVisited = (channelId: string) => visited.has(channelId);

/** The server doesn't count the user among the channel's members, or not any more. */
export class NotAdmitted extends Error {}

/**
 * Joins a channel of any project for a moment, over a connection of its own, while the user has another one open
 * or none. Whatever the visit has pushed has been dealt with when its promise ends.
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

/** The messages back to the one with this id or further, newest first; rejects unless that is certain. */
export const messagesBackTo = (oldestId: number) => async (topic: ChatTopic) => {
  const messages: ChatMessage[] = [];
  for (let page = 0; ; page++) {
    const receive = (entries: ChatMessage[]) => messages.push(...entries);
    const outcome = await topic.askPage({ number: page, mayBeEmpty: page === 0, receive });
    const oldest = messages.at(-1);
    // An empty channel answers nothing; but its goodbye comes after everything that it had to say.
    if (outcome !== "loaded" && !oldest && (await topic.leave()) && messages.length === 0) return [];
    if (outcome !== "loaded") throw new Error("The history could not be read");
    if (oldest?.last_page || (oldest && oldest.id <= oldestId)) return messages;
  }
};
