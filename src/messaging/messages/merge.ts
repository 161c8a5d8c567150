import type { ChatMessage } from "../records";

/** "newest": first page after opening a channel. "missed": first page after a reconnect. "older": further back. */
export type PageKind = "newest" | "missed" | "older";

/**
 * A page replaces the cached messages in its range. The first page also drops older cached messages: there may be a
 * gap, and moderation may have changed them. After a reconnect they stay if they join on to the page. Newer live
 * messages always stay.
 */
export function mergedPage(
  cached: readonly ChatMessage[],
  page: readonly ChatMessage[],
  kind: PageKind,
): ChatMessage[] {
  const [first, last] = [page[0], page.at(-1)];
  if (!first || !last) return [...cached];
  const newer = cached.slice(0, firstAtMost(cached, first.id));
  // Live messages alone don't prove it: there may be a gap below them.
  const joinsOn = cached[firstAtMost(cached, last.id)]?.id === last.id;
  const older =
    kind === "older" || (kind === "missed" && joinsOn) ? cached.slice(firstAtMost(cached, last.id - 1)) : [];
  const known = new Map(
    cached.slice(newer.length, cached.length - older.length).map((each) => [each.id, each]),
  );
  return [...newer, ...page.map((message) => renewed(known.get(message.id), message)), ...older];
}

function renewed(known: ChatMessage | undefined, message: ChatMessage): ChatMessage {
  // Pages call no message new. A live one stays new until it has been noticed: it may announce a badge.
  const update = known?.new_message ? { ...message, new_message: true } : message;
  // Reuse the old object if nothing changed, so that the memoised row doesn't re-render.
  return known && JSON.stringify(known) === JSON.stringify(update) ? known : update;
}

/** Binary search for the index of an id, or where it would be inserted. Lists are newest first. */
function firstAtMost(list: readonly ChatMessage[], id: number): number {
  let [from, to] = [0, list.length];
  while (from < to) {
    const middle = (from + to) >> 1;
    if ((list[middle] as ChatMessage).id <= id) to = middle;
    else from = middle + 1;
  }
  return from;
}

/** Inserts a live message by its id. Idempotent: delivered twice, it replaces itself. */
export function withLiveMessage(cached: readonly ChatMessage[], message: ChatMessage): ChatMessage[] {
  const index = firstAtMost(cached, message.id);
  const rest = cached.slice(cached[index]?.id === message.id ? index + 1 : index);
  return [...cached.slice(0, index), message, ...rest];
}

/**
 * Applies a moderation decision. An unknown message is added if it is somebody else's and not declined, unless it is
 * older than the loaded history.
 */
export function withModeration(
  cached: readonly ChatMessage[],
  update: ChatMessage,
  userId: string | undefined,
): readonly ChatMessage[] {
  const index = firstAtMost(cached, update.id);
  const listed = cached[index];
  if (listed?.id === update.id) {
    // Authors can still read their declined messages.
    const body = update.state === "declined" ? listed.body : update.body;
    const { last_page, new_message } = listed;
    return withLiveMessage(cached, { ...update, body, last_page, new_message });
  }
  const isLoaded = cached.length === 0 || index < cached.length;
  const concernsUser = userId !== undefined && String(update.user_id) !== userId;
  return isLoaded && concernsUser && update.state !== "declined" ? withLiveMessage(cached, update) : cached;
}
