import type { Channel, Socket } from "phoenix";
import { type ChannelItem, type ChatMessage, messageFrom } from "../records";
import { silentSince } from "./createSocket";

export const pageSize = 15;
// An empty page is no answer at all: nothing comes after the server has confirmed the request. Not every server
// does; then it has at least heard it.
const millisecondsAfterConfirmation = 500;
const millisecondsAfterHearing = 3000;
const millisecondsForAnswer = 8000;

interface ChatEvents {
  /** At the first join and after each lost connection. */
  joined?(): void;
  /** The topic is out of reach; the socket goes on trying. */
  lost?(): void;
  /** The server doesn't let the user in. */
  refused?(): void;
  /** Nothing is heard any more over a connection that claims to stand. */
  silent?(): void;
  message?(message: ChatMessage): void;
  moderated?(message: ChatMessage): void;
}

/** What became of a request for a page: it came, there is none, or the server took too long. */
export type PageOutcome = "loaded" | "empty" | "unanswered";

interface PageRequest {
  receive(page: ChatMessage[]): void;
  end(outcome: PageOutcome): void;
  isOver?: boolean;
}

export type Joinable = Pick<ChannelItem, "channelId" | "channelType" | "userRole">;

/** One conversation on the wire. */
export class ChatTopic {
  readonly channelId: number;
  readonly #socket: Socket;
  readonly #channel: Channel;
  /** The server answers them in their order. */
  #requests: PageRequest[] = [];
  /** The page that is coming in. */
  #page: ChatMessage[] = [];
  readonly #unheard = new Set<(isHeard: boolean) => void>();
  readonly #events: ChatEvents;
  #hasNewest = false;

  constructor(socket: Socket, { channelId, channelType, userRole }: Joinable, events: ChatEvents) {
    this.channelId = channelId;
    this.#socket = socket;
    this.#events = events;
    this.#channel = socket.channel(`channels:${channelId}`, { type: channelType, user_role: userRole });
    this.#channel.on("shout", (payload: Partial<ChatMessage>) => {
      const message = messageFrom(payload, channelId);
      if (payload.new_message !== true) this.#collect(message, payload.last_message === true);
      else if (message) events.message?.(message);
    });
    this.#channel.on("update", (payload: Partial<ChatMessage>) => {
      const message = messageFrom(payload, channelId);
      if (message) events.moderated?.(message);
    });
    const lost = () => this.#lost();
    this.#channel.onError(lost);
    this.#channel
      .join()
      .receive("ok", () => events.joined?.())
      .receive("error", () => {
        events.refused?.();
        lost();
      })
      .receive("timeout", lost);
    this.#isHeard();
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

  /** Asks for a page, 0 being the newest. `receive` gets it even when it comes after the promise has ended. */
  askPage(page_number: number, receive: PageRequest["receive"]): Promise<PageOutcome> {
    return new Promise((resolve) => {
      const request: PageRequest = {
        receive,
        end: (outcome) => {
          request.isOver = true;
          if (page_number === 0 && outcome !== "unanswered") this.#hasNewest = true;
          resolve(outcome);
        },
      };
      this.#requests = this.#requests.filter(({ isOver }) => !isOver);
      if (this.#requests.length === 0) this.#page = [];
      this.#requests.push(request);
      const endIfEmpty = () => {
        if (this.#page.length === 0) request.end("empty");
      };
      this.#channel
        .push("get_messages", { page_number, page_size: pageSize })
        .receive("ok", () => setTimeout(endIfEmpty, millisecondsAfterConfirmation))
        .receive("error", () => request.end("unanswered"))
        .receive("timeout", () => request.end("unanswered"));
      this.#isHeard().then((isHeard) => isHeard && setTimeout(endIfEmpty, millisecondsAfterHearing));
    });
  }

  /** Tells whether the server has got it. */
  async push(event: "shout" | "add_to_moderation", payload: object): Promise<boolean> {
    // The client would keep it and send it later, when nobody expects that any more.
    if (!this.isJoined) return false;
    this.#channel.push(event, payload);
    return this.#isHeard();
  }

  /** Whether the server has got everything up to now: it answers in the order in which it hears. */
  #isHeard(): Promise<boolean> {
    return new Promise((resolve) => {
      let timer: ReturnType<typeof setTimeout>;
      const wait = () => {
        clearTimeout(timer);
        timer = setTimeout(() => {
          this.#lost();
          this.#events.silent?.();
        }, millisecondsForAnswer);
      };
      // On a slow line a page can be long in coming; each of its messages is a sign of life.
      const listener = this.#socket.onMessage(wait);
      const end = (isHeard: boolean) => {
        clearTimeout(timer);
        this.#socket.off([listener]);
        this.#unheard.delete(end);
        resolve(isHeard);
      };
      wait();
      this.#unheard.add(end);
      if (!this.#socket.ping(() => end(true))) end(false);
    });
  }

  /** Tells whether the server has answered: then it has also sent everything that came before. */
  leave(): Promise<boolean> {
    const canAnswer = this.isJoined;
    return new Promise((resolve) => {
      const end = (isAnswered: boolean) => () => {
        this.#endRequests();
        resolve(isAnswered);
      };
      this.#channel.leave().receive("ok", end(canAnswer)).receive("timeout", end(false));
    });
  }

  #lost() {
    this.#hasNewest = false;
    this.#endRequests();
    this.#events.lost?.();
  }

  #endRequests() {
    this.#page = [];
    for (const { end } of this.#requests.splice(0)) end("unanswered");
    for (const end of this.#unheard) end(false);
  }

  #collect(entry: ChatMessage | undefined, isLast: boolean) {
    if (entry) this.#page.push(entry);
    if (!isLast) return;
    const page = this.#page;
    this.#page = [];
    const request = this.#requests.shift();
    request?.receive(page);
    request?.end("loaded");
  }
}
