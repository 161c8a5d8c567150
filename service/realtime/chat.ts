/*
 * Connects stored messages with live subscriptions. The hub calls back to find sessions, check
 * topics and report joins and events, and `Chat` answers by changing records and pushing to
 * subscribers. There are two kinds of topic: one per channel for its messages, and one per session
 * for unread counts and notifications. A member's unread count grows while they are not subscribed
 * to the channel and returns to 0 when they join it.
 */
import type { Channel, File, Message, Records } from "../records.ts";
import { Hub, type Subscription } from "./hub.ts";

type Written = {
  channel: Channel;
  user_id: number;
  body: string | null;
  files?: File[];
  automated?: boolean;
};

/** Stores messages and sends them to all members of the channel. */
export class Chat {
  readonly hub: Hub;
  /**
   * A function instead of the records themselves: it is called anew for each operation, so no set
   * of records is held on to here.
   */
  #records: () => Records;
  #onWritten: (message: Message) => void;

  constructor(records: () => Records, onWritten: (message: Message) => void) {
    this.#records = records;
    this.#onWritten = onWritten;
    this.hub = new Hub({
      session: (token) => records().sessions.find(token),
      admits: (topic, session) => {
        // Topics look like "channels:12" or "notification:" and a session's id. A session may join
        // its own notification topic and the channels its user is a member of; anything else is
        // refused.
        const [kind, id] = topic.split(":");
        if (kind === "notification") return id === session.id;
        return (
          kind === "channels" && !!records().channelUsers.first({ channel_id: id, user_id: session.user_id })
        );
      },
      joined: (subscription) => this.#joined(subscription),
      received: (subscription, event, payload) => this.#received(subscription, event, payload),
    });
  }

  /**
   * Stores the message first, so that what is pushed has its id and time. Channel subscribers get
   * it next, the sender's own connections included, then unread counts change, and the callback
   * runs last, when records are up to date.
   */
  write({ channel, user_id, body, files = [], automated = false }: Written): Message {
    const message = addMessage(this.#records(), {
      channel_id: channel.id,
      user_id,
      body,
      files,
      automated,
    });
    for (const { push } of this.hub.subscriptions(topicOf(channel.id))) push("shout", live(message));
    for (const member of this.#records().channelUsers.where({ channel_id: channel.id })) {
      if (member.user_id === user_id) continue;
      // A member counts as reading if one of their sessions is subscribed to the channel at this
      // moment.
      const reads = this.hub
        .subscriptions(topicOf(channel.id))
        .some(({ session }) => session.user_id === member.user_id);
      if (reads) member.last_read_at = message.inserted_at;
      else this.#tellUnread(member.user_id, { [channel.id]: ++member.unread });
    }
    this.#onWritten(message);
    return message;
  }

  /** Changes an existing message, as moderation does. */
  change(id: number, attributes: Partial<Message>): Message {
    const message = this.#records().messages.change(id, attributes);
    for (const { push } of this.hub.subscriptions(topicOf(message.channel_id))) push("update", live(message));
    return message;
  }

  /** Sends a person their number of unread in-app notifications. */
  tellNotifications(user_id: number, record_count: number): void {
    for (const subscription of this.#notificationsOf(user_id))
      subscription.push("user_notification", { record_count });
  }

  #joined({ topic, session, push }: Subscription): void {
    const [kind, channel_id] = topic.split(":");
    const own = this.#records().channelUsers.where({ user_id: session.user_id });
    if (kind === "notification") {
      // A new notification subscription starts with the counts of all the user's channels; later
      // pushes carry just the one that changed.
      push("update", Object.fromEntries(own.map(({ channel_id, unread }) => [channel_id, unread])));
      return;
    }
    // The topic's id is text, hence the conversion before comparing.
    for (const member of own.filter((each) => String(each.channel_id) === channel_id)) {
      Object.assign(member, { unread: 0, last_read_at: this.#records().clock.now });
      // Goes to all sessions of the user, so that other devices clear their count too.
      this.#tellUnread(session.user_id, { [member.channel_id]: 0 });
    }
  }

  #received(subscription: Subscription, event: string, payload: Record<string, unknown>): void {
    const records = this.#records();
    const channel = records.channels.get(subscription.topic.split(":")[1]);
    const { user_id } = subscription.session;
    if (event === "get_messages") {
      const page = historyPage(records, channel, Number(payload.page_number), Number(payload.page_size));
      // History goes to the asking subscription alone, one message per push and under the same
      // event as live messages. The flags in the message tell them apart.
      for (const message of page) subscription.push("shout", message);
    } else if (event === "shout") {
      // The author is taken from the session, not from the payload.
      this.write({ channel, user_id, body: String(payload.body ?? ""), files: filesOf(payload.attachment) });
    } else if (event === "add_to_moderation") {
      // Searching by channel as well keeps a subscriber from flagging a message of another
      // channel. Without a match, nothing happens.
      const { id } = records.messages.first({ id: payload.message_id, channel_id: channel.id }) ?? {};
      if (id) this.change(id, { state: "flagged", reported_user_id: user_id });
    }
  }

  #tellUnread(user_id: number, counts: Record<number, number>): void {
    for (const subscription of this.#notificationsOf(user_id)) subscription.push("update", counts);
  }

  /**
   * Each session has its own topic, so a person signed in on two devices yields the subscriptions
   * of both.
   */
  #notificationsOf(user_id: number): Subscription[] {
    const sessions = this.#records().sessions.where({ user_id });
    return sessions.flatMap(({ id }) => this.hub.subscriptions(`notification:${id}`));
  }
}

/**
 * Must keep the form that the constructor's `admits` and the handlers split at the colon.
 */
const topicOf = (channelId: number) => `channels:${channelId}`;
/**
 * Marks a message as new and not part of a history page, with the same fields that `historyPage`
 * sets.
 */
const live = (message: Message) => ({ ...message, new_message: true, last_message: false, last_page: false });

/**
 * Stores without pushing or counting, which is left to `write`. Given attributes override the
 * defaults, as they are spread after them. The time is set last, so that an undefined one still
 * falls back to the clock.
 */
export function addMessage(
  records: Records,
  written: Partial<Message> & Pick<Message, "channel_id" | "user_id" | "body">,
): Message {
  return records.messages.add({
    state: "pending",
    reported_user_id: null,
    declined_reason: null,
    automated: false,
    files: [],
    ...written,
    inserted_at: written.inserted_at ?? records.clock.now,
  });
}

/** Newest first. The app shows a page once its last message has arrived, and requests pages until the last one. */
function historyPage(records: Records, channel: Channel, number: number, size: number) {
  // Relies on the records being kept from oldest to newest.
  const newestFirst = records.messages.where({ channel_id: channel.id }).reverse();
  const page = newestFirst.slice(number * size, (number + 1) * size);
  // Pages count from 0. With 20 messages and a size of 10, page 1 is already the last, which
  // spares a request for an empty page. An empty channel has no message to carry the flag, so
  // nothing is sent.
  const last_page = (number + 1) * size >= newestFirst.length;
  return page.map((message, index) => ({
    ...message,
    new_message: false,
    last_message: index === page.length - 1,
    last_page,
  }));
}

/** The app sends the response of the upload back as a JSON string. */
function filesOf(attachment: unknown): File[] {
  // Anything but a non-empty string means no attachment. Text that is not JSON makes the next step
  // throw.
  if (typeof attachment !== "string" || !attachment) return [];
  // The names are those of the upload's response, where the type is called `format`; a
  // `content_type` takes precedence if present.
  const { id, filename, format, size, content_type } = JSON.parse(attachment);
  return [
    {
      attachment_id: id,
      attachment_filename: filename,
      attachment_content_type: content_type ?? format,
      attachment_size: Number(size),
    },
  ];
}
