import { list, needed, number, orNull, record, text } from "../core/incoming";
import type { SavedForm } from "../core/persistence";
import { inChunks, sameEntries } from "../core/persistence/inChunks";
import { chatMessage, conversation } from "./records";

interface Message {
  id: number;
}
interface Channel {
  channelId: number;
  messages: Message[];
}
interface ChannelMessages {
  channels: Record<string, Channel> | null;
  currentChannelData: Channel | null;
}
const savedConversations = record("saved conversations", {
  channels: orNull(
    list(record("saved conversation", { channel: needed(conversation), chunks: needed(list(text)) })),
  ),
  current: number,
});

/** Stops at the first missing or damaged message: a gap would go unnoticed. Older messages are loaded again. */
function joined(chunks: string[], parts: Record<string, unknown>): Message[] {
  const messages: Message[] = [];
  for (const name of chunks) {
    const chunk = parts[name];
    if (!Array.isArray(chunk)) break;
    const broken = chunk.findIndex((message) => !chatMessage(message));
    messages.push(...(broken < 0 ? chunk : chunk.slice(0, broken)));
    if (broken >= 0) break;
  }
  return messages;
}

/** Saves each channel's messages in chunks, so that a new message writes only one small chunk. */
export function savedMessages(): SavedForm<ChannelMessages> {
  let known: Record<string, unknown> = {};
  const lists = new WeakMap<object, Record<string, unknown>>();

  /** Chunks by name. Unchanged chunks keep their identity and aren't written again. */
  function chunksOf({ channelId, messages }: Channel) {
    const held = lists.get(messages);
    if (held) return held;
    const chunks: Record<string, unknown> = {};
    for (const chunk of inChunks(messages)) {
      // Named after the oldest message, so that new messages don't change the name.
      let name = `${channelId}/${chunk.at(-1)?.id}`;
      while (name in chunks) name += "+";
      const before = known[name] as unknown[] | undefined;
      chunks[name] = sameEntries(before, chunk) ? before : chunk;
    }
    lists.set(messages, chunks);
    return chunks;
  }

  return {
    toParts({ channels, currentChannelData }) {
      const parts: Record<string, unknown> = {};
      const listed = Object.values(channels ?? {}).map(({ messages, ...channel }) => {
        const chunks = chunksOf({ ...channel, messages });
        Object.assign(parts, chunks);
        return { channel, chunks: Object.keys(chunks) };
      });
      const heading = { channels: channels && listed, current: currentChannelData?.channelId };
      const isKnown = JSON.stringify(heading) === JSON.stringify(known.heading);
      known = { ...parts, heading: isKnown ? known.heading : heading };
      return known;
    },
    fromParts(parts) {
      known = parts;
      const { channels: listed, current } = savedConversations(parts.heading) ?? {};
      const channels = listed?.map(({ channel, chunks }) => ({
        ...channel,
        messages: joined(chunks, parts),
      }));
      return {
        channels: channels
          ? Object.fromEntries(channels.map((channel) => [channel.channelId, channel]))
          : null,
        currentChannelData: channels?.find(({ channelId }) => channelId === current) ?? null,
      };
    },
  };
}
