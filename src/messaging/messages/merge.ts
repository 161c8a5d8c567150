import type { ChatMessage } from "../records";

/**
 * Which page it is: the newest at the opening of a channel, the newest after a lost connection, or one further
 * back in the history.
 */
export type PageKind = "newest" | "missed" | "older";

/**
 * A page is the server's whole word on its stretch of the history. The newest one also ends what was cached
 * before it: there may be a gap, and moderation may have changed what lies behind. Only what came live since
 * then stays on top. After a lost connection the history that the user is reading stays where it joins on.
 */
export function mergedPage(
  cached: readonly ChatMessage[],
  page: readonly ChatMessage[],
  kind: PageKind,
): ChatMessage[] {
  const [first, last] = [page[0], page.at(-1)];
  if (!first || !last) return [...cached];
  const newer = cached.slice(0, firstAtMost(cached, first.id));
  // What came live since doesn't count: there may be a gap below it.
  const joinsOn = cached[firstAtMost(cached, last.id)]?.id === last.id;
  const older =
    kind === "older" || (kind === "missed" && joinsOn) ? cached.slice(firstAtMost(cached, last.id - 1)) : [];
  const known = new Map(
    cached.slice(newer.length, cached.length - older.length).map((each) => [each.id, each]),
  );
  return [...newer, ...page.map((message) => unchanged(known.get(message.id), message)), ...older];
}

/** What is the same stays the same object, so that its row isn't drawn anew. */
const unchanged = (known: ChatMessage | undefined, message: ChatMessage) =>
  known && JSON.stringify(known) === JSON.stringify(message) ? known : message;

/** Where a message with this id stands, or would stand. Lists are newest first. */
function firstAtMost(list: readonly ChatMessage[], id: number): number {
  let [from, to] = [0, list.length];
  while (from < to) {
    const middle = (from + to) >> 1;
    if ((list[middle] as ChatMessage).id <= id) to = middle;
    else from = middle + 1;
  }
  return from;
}

/** A message that has just been written. Delivered again, it takes its own place. */
export function withLiveMessage(cached: readonly ChatMessage[], message: ChatMessage): ChatMessage[] {
  const index = firstAtMost(cached, message.id);
  const rest = cached.slice(cached[index]?.id === message.id ? index + 1 : index);
  return [...cached.slice(0, index), message, ...rest];
}

/**
 * A message after a decision about it. One that isn't listed appears when it is somebody else's and wasn't
 * declined, unless it belongs to history that isn't loaded yet.
 */
export function withModeration(
  cached: readonly ChatMessage[],
  update: ChatMessage,
  userId: string | undefined,
): readonly ChatMessage[] {
  const index = firstAtMost(cached, update.id);
  const listed = cached[index];
  if (listed?.id === update.id) {
    // Its author can go on reading what was declined.
    const body = update.state === "declined" ? listed.body : update.body;
    const { last_page, new_message } = listed;
    return withLiveMessage(cached, { ...update, body, last_page, new_message });
  }
  const isLoaded = cached.length === 0 || index < cached.length;
  const concernsUser = userId !== undefined && String(update.user_id) !== userId;
  return isLoaded && concernsUser && update.state !== "declined" ? withLiveMessage(cached, update) : cached;
}
