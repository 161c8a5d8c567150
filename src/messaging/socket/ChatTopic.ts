import type { Channel, Socket } from "phoenix";
import { type ChannelItem, type ChatMessage, messageFrom } from "../records";
import { isHeard, silentSince } from "./signsOfLife";

export const pageSize = 15;
// The server doesn't answer for an empty page. It counts as empty if nothing follows the confirmation within this time.
// Some servers don't confirm either: then the longer time after a ping counts.
const millisecondsAfterConfirmation = 500;
const millisecondsAfterHearing = 3000;
// Timeout for a page that must exist. Doubled after each failure.
const millisecondsForPage = 8000;
const mostMillisecondsForPage = 60_000;

interface ChatEvents {
  /** After the first join and after each reconnect. */
  joined?(): void;
  /** The socket keeps trying to reconnect. */
  lost?(): void;
  /** The server doesn't admit the user. */
  refused?(): void;
  message?(message: ChatMessage): void;
  moderated?(message: ChatMessage): void;
}

/** "empty": there is no such page. "unanswered": timeout or lost connection. */
export type PageOutcome = "loaded" | "empty" | "unanswered";

interface Page {
  /** 0 is the newest page. */
  number: number;
  /** No message of the page is cached, so it may not exist. */
  mayBeEmpty: boolean;
  /** Also called when the page arrives after the timeout. */
  receive(messages: ChatMessage[]): void;
}
interface PageRequest extends Page {
  end(outcome: PageOutcome): void;
  isOver?: boolean;
}

export type Joinable = Pick<ChannelItem, "channelId" | "channelType" | "userRole">;

/** The live connection of one channel. */
export class ChatTopic {
  readonly channelId: number;
  readonly #socket: Socket;
  readonly #events: ChatEvents;
  readonly #join: () => Channel;
  #channel: Channel;
  /** The server answers requests in order. */
  #requests: PageRequest[] = [];
  /** Messages received so far of the page that is loading. */
  #page: ChatMessage[] = [];
  #pageTimer?: ReturnType<typeof setTimeout>;
  #patience = millisecondsForPage;
  #hasNewest = false;
  #isLeft = false;

  constructor(socket: Socket, { channelId, channelType, userRole }: Joinable, events: ChatEvents) {
    this.channelId = channelId;
    this.#socket = socket;
    this.#events = events;
    this.#join = () => {
      const channel = socket.channel(`channels:${channelId}`, { type: channelType, user_role: userRole });
      this.#listen(channel);
      return channel;
    };
    this.#channel = this.#join();
  }

  #listen(channel: Channel) {
    const { channelId } = this;
    channel.on("shout", (payload: Partial<ChatMessage>) => {
      const message = messageFrom(payload, channelId);
      if (payload.new_message !== true) this.#collect(message, payload.last_message === true);
      else if (message) this.#events.message?.(message);
    });
    channel.on("update", (payload: Partial<ChatMessage>) => {
      const message = messageFrom(payload, channelId);
      if (message) this.#events.moderated?.(message);
    });
    const lost = () => this.#lost();
    channel.onError(lost);
    channel
      .join()
      .receive("ok", () => this.#events.joined?.())
      .receive("error", () => {
        this.#events.refused?.();
        lost();
      })
      .receive("timeout", lost);
    void isHeard(this.#socket);
  }

  get isJoined() {
    return this.#socket.isConnected() && this.#channel.state === "joined";
  }

  /** Joined, and the newest page was loaded since then: no messages are missing. */
  get isUpToDate() {
    return this.isJoined && this.#hasNewest;
  }

  get silentSince() {
    return silentSince(this.#socket);
  }

  async askPage(page: Page): Promise<PageOutcome> {
    // Phoenix would queue the request and send it after the next join, too late for its caller.
    if (!this.isJoined) return "unanswered";
    return new Promise((resolve) => {
      const request: PageRequest = {
        ...page,
        end: (outcome) => {
          if (request.isOver) return;
          request.isOver = true;
          if (page.number === 0 && outcome !== "unanswered") this.#hasNewest = true;
          resolve(outcome);
        },
      };
      this.#requests = this.#requests.filter(({ isOver }) => !isOver);
      if (this.#requests.length === 0) this.#page = [];
      this.#requests.push(request);
      const endIfEmpty = () => {
        if (request.mayBeEmpty && this.#page.length === 0) request.end("empty");
      };
      this.#channel
        .push("get_messages", { page_number: page.number, page_size: pageSize })
        .receive("ok", () => setTimeout(endIfEmpty, millisecondsAfterConfirmation))
        .receive("error", () => {
          request.mayBeEmpty = false;
        });
      isHeard(this.#socket).then((isHeard) => {
        if (!isHeard) return request.end("unanswered");
        setTimeout(endIfEmpty, millisecondsAfterHearing);
        this.#awaitPage();
      });
    });
  }

  /** Restarts with each received message, so a slow connection isn't taken for a dead one. */
  #awaitPage() {
    clearTimeout(this.#pageTimer);
    this.#pageTimer = setTimeout(() => {
      if (this.#isLeft || this.#requests.every(({ isOver }) => isOver)) return;
      this.#patience = Math.min(2 * this.#patience, mostMillisecondsForPage);
      // Rejoin: on the same subscription, a late page would be taken for the answer to the next request.
      this.#lost();
      this.#channel.leave();
      this.#channel = this.#join();
    }, this.#patience);
  }

  /** Resolves to whether the server has received the event. */
  async push(event: "shout" | "add_to_moderation", payload: object): Promise<boolean> {
    // Phoenix would queue the event and send it later, when the caller has already given up.
    if (!this.isJoined) return false;
    this.#channel.push(event, payload);
    return isHeard(this.#socket);
  }

  /** Resolves to true if the server has answered. Then everything it sent before has also arrived. */
  leave(): Promise<boolean> {
    const channel = this.#channel;
    this.#isLeft = true;
    return new Promise((resolve) => {
      const end = (isAnswered: boolean) => () => {
        resolve(isAnswered);
        // If the same channel was opened again, a second `phx_leave` would close its new subscription.
        if (channel.state !== "closed") channel.leave();
        this.#endRequests();
      };
      if (!this.isJoined) return end(false)();
      channel.onError(end(false));
      channel.onClose(end(false));
      // Not `channel.leave()`: Phoenix treats it as answered at once.
      channel.push("phx_leave", {}).receive("ok", end(true)).receive("timeout", end(false));
      void isHeard(this.#socket);
    });
  }

  #lost() {
    this.#hasNewest = false;
    this.#endRequests();
    this.#events.lost?.();
  }

  #endRequests() {
    clearTimeout(this.#pageTimer);
    this.#page = [];
    for (const { end } of this.#requests.splice(0)) end("unanswered");
  }

  #collect(entry: ChatMessage | undefined, isLast: boolean) {
    if (entry) this.#page.push(entry);
    if (isLast) {
      const page = this.#page;
      this.#page = [];
      this.#patience = millisecondsForPage;
      const request = this.#requests.shift();
      request?.receive(page);
      request?.end("loaded");
    }
    this.#awaitPage();
  }
}
