import type { Channel, Socket } from "phoenix";
import { type ChannelItem, type ChatMessage, messageFrom } from "../records";
import { isHeard, silentSince } from "./signsOfLife";

export const pageSize = 15;
// An empty page is no answer at all: nothing comes after the server has confirmed the request. Not every server
// does; then it has at least heard it.
const millisecondsAfterConfirmation = 500;
const millisecondsAfterHearing = 3000;
// A page that is known to be there.
const millisecondsForPage = 8000;
const mostMillisecondsForPage = 60_000;

interface ChatEvents {
  /** At the first join and after each lost connection. */
  joined?(): void;
  /** The topic is out of reach; the socket goes on trying. */
  lost?(): void;
  /** The server doesn't let the user in. */
  refused?(): void;
  message?(message: ChatMessage): void;
  moderated?(message: ChatMessage): void;
}

/** What became of a request for a page: it came, there is none, or the server took too long. */
export type PageOutcome = "loaded" | "empty" | "unanswered";

interface Page {
  /** 0 is the newest. */
  number: number;
  /** Nobody knows of a message in it. */
  mayBeEmpty: boolean;
  /** Gets the page even when it comes after the request has ended. */
  receive(messages: ChatMessage[]): void;
}
interface PageRequest extends Page {
  end(outcome: PageOutcome): void;
  isOver?: boolean;
}

export type Joinable = Pick<ChannelItem, "channelId" | "channelType" | "userRole">;

/** One conversation on the wire. */
export class ChatTopic {
  readonly channelId: number;
  readonly #socket: Socket;
  readonly #events: ChatEvents;
  readonly #join: () => Channel;
  #channel: Channel;
  /** The server answers them in their order. */
  #requests: PageRequest[] = [];
  /** The page that is coming in. */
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

  /** Whether the newest messages have come since the topic was last joined: from now on nothing is missed. */
  get isUpToDate() {
    return this.isJoined && this.#hasNewest;
  }

  get silentSince() {
    return silentSince(this.#socket);
  }

  async askPage(page: Page): Promise<PageOutcome> {
    // The client would keep the request and send it after the next join, when its turn is over.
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

  /** On a slow line a page can be long in coming; each of its messages is a sign of life. */
  #awaitPage() {
    clearTimeout(this.#pageTimer);
    this.#pageTimer = setTimeout(() => {
      if (this.#isLeft || this.#requests.every(({ isOver }) => isOver)) return;
      this.#patience = Math.min(2 * this.#patience, mostMillisecondsForPage);
      // Over the same subscription a late page would pass for the next one.
      this.#lost();
      this.#channel.leave();
      this.#channel = this.#join();
    }, this.#patience);
  }

  /** Tells whether the server has got it. */
  async push(event: "shout" | "add_to_moderation", payload: object): Promise<boolean> {
    // The client would keep it and send it later, when nobody expects that any more.
    if (!this.isJoined) return false;
    this.#channel.push(event, payload);
    return isHeard(this.#socket);
  }

  /** Tells whether the server has answered: then it has also said everything that came before. */
  leave(): Promise<boolean> {
    const channel = this.#channel;
    this.#isLeft = true;
    return new Promise((resolve) => {
      const end = (isAnswered: boolean) => () => {
        resolve(isAnswered);
        // The same chat may be open again, and a second farewell would reach its new subscription.
        if (channel.state !== "closed") channel.leave();
        this.#endRequests();
      };
      if (!this.isJoined) return end(false)();
      channel.onError(end(false));
      channel.onClose(end(false));
      // The client's own farewell counts as answered at once.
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
