import { inChunks, type SavedForm, sameEntries } from "../core/persistence";

interface Channel {
  channelId?: number;
  messages?: { id: number }[];
}
interface ChannelMessages {
  channels: Record<string, Channel> | null;
  currentChannelData: Channel | null;
  channelNotice: unknown;
}
interface Heading {
  channels: { channel: Channel; chunks: string[] }[] | null;
  current: number | null;
  channelNotice: unknown;
}

/**
 * The message cache with each channel's list in chunks of their own: a live message writes one small chunk,
 * however long the history is.
 */
export function savedMessages(): SavedForm<ChannelMessages> {
  let known: Record<string, unknown> = {};
  let heading: Heading | undefined;
  const lists = new WeakMap<object, Record<string, unknown>>();

  /** The chunks by name; an unchanged one stays the same object. */
  function chunksOf({ channelId, messages = [] }: Channel) {
    const held = lists.get(messages);
    if (held) return held;
    const chunks: Record<string, unknown> = {};
    for (const chunk of inChunks(messages)) {
      // The oldest message names its chunk, so that new ones on top don't.
      const name = `${channelId}/${chunk.at(-1)?.id}`;
      const before = known[name] as unknown[] | undefined;
      chunks[name] = sameEntries(before, chunk) ? before : chunk;
    }
    lists.set(messages, chunks);
    return chunks;
  }

  return {
    toParts({ channels, currentChannelData, channelNotice }) {
      const parts: Record<string, unknown> = {};
      const listed = channels
        ? Object.values(channels).map(({ messages, ...channel }) => {
            const chunks = chunksOf({ channelId: channel.channelId, messages });
            Object.assign(parts, chunks);
            return { channel, chunks: Object.keys(chunks) };
          })
        : null;
      const next: Heading = {
        channels: listed,
        current: currentChannelData?.channelId ?? null,
        channelNotice,
      };
      if (JSON.stringify(next) !== JSON.stringify(heading)) heading = next;
      known = { ...parts, heading };
      return known;
    },
    fromParts(parts) {
      heading = parts.heading as Heading;
      known = parts;
      const channels = heading.channels?.map(({ channel, chunks }) => ({
        ...channel,
        messages: chunks.flatMap((name) => (parts[name] as { id: number }[] | undefined) ?? []),
      }));
      return {
        channels: channels
          ? Object.fromEntries(channels.map((channel) => [channel.channelId, channel]))
          : null,
        currentChannelData: channels?.find(({ channelId }) => channelId === heading?.current) ?? null,
        channelNotice: heading.channelNotice,
      };
    },
  };
}
