import { deviceStorage } from "../../core/storage";
import type { ChatMessage } from "../records";
import { ChatTopic, type Joinable } from "./ChatTopic";
import { createSocket } from "./createSocket";

const mostPages = 20;
const visited = new Set<string>();

/** Whether the app itself looks into the channel, which the server takes for its user reading it. */
export const isVisited = (channelId: string) => visited.has(channelId);

/**
 * The messages of a channel back to the one with this id or further, newest first; rejects unless that is
 * certain. Uses a connection of its own, so that channels of any project can be asked.
 */
export async function newestMessages(
  channel: Joinable & { projectId: number },
  backTo: number,
): Promise<ChatMessage[]> {
  const sessionId = (await deviceStorage.read("USER_DATA"))?.data?.id;
  if (!sessionId) throw new Error("Signed out");
  const socket = createSocket(sessionId, String(channel.projectId));
  visited.add(String(channel.channelId));
  socket.connect();
  try {
    return await readBack(socket, channel, backTo);
  } finally {
    socket.disconnect();
    visited.delete(String(channel.channelId));
  }
}

async function readBack(socket: ReturnType<typeof createSocket>, channel: Joinable, backTo: number) {
  const messages: ChatMessage[] = [];
  const topic = await new Promise<ChatTopic>((resolve, reject) => {
    const joining: ChatTopic = new ChatTopic(socket, channel, {
      joined: () => resolve(joining),
      lost: () => reject(new Error("Out of reach")),
    });
  });
  for (let page = 0; page < mostPages; page++) {
    const outcome = await topic.askPage(page, (entries) => messages.push(...entries));
    const oldest = messages.at(-1);
    if (outcome !== "loaded") {
      // An empty channel answers nothing; but its goodbye comes after everything that it had to say.
      if (!oldest && (await topic.leave()) && messages.length === 0) return [];
      break;
    }
    if (oldest?.last_page || (oldest && oldest.id <= backTo)) return messages;
  }
  throw new Error("The history could not be read");
}
