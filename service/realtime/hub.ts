/*
 * Accepts WebSocket upgrades, tracks which topics each connection has joined, and hands client
 * events to the callbacks in `Topics`. A request passes `upgrade`, which checks session and path;
 * `#serve` then fixes the frame format for the socket, and each message ends in `#receive`. Events
 * for clients go the other way: `subscriptions` finds the subscribers of a topic, and their `push`
 * sends to them.
 */
import type { IncomingMessage } from "node:http";
import type { Duplex } from "node:stream";
import { type WebSocket, WebSocketServer } from "ws";
import type { Session } from "../records.ts";
import { type Frame, formatFor } from "./frames.ts";

type Payload = Frame["payload"];

/** A topic that a connection has joined. */
export type Subscription = {
  topic: string;
  session: Session;
  /**
   * Sends under the `join_ref` of the join that created the subscription, and with a null `ref`,
   * since it answers no request.
   */
  push: (event: string, payload: Payload) => void;
};

export type Topics = {
  session: (token: string | null) => Session | undefined;
  /** Returns whether the session may join the topic. */
  admits: (topic: string, session: Session) => boolean;
  /**
   * Runs after the "ok" reply to the join, so events pushed from here reach the client after that
   * reply.
   */
  joined: (subscription: Subscription) => void;
  received: (subscription: Subscription, event: string, payload: Payload) => void;
};

type Connection = {
  socket: WebSocket;
  session: Session;
  /**
   * Keyed by topic, so a second join of the same topic replaces the first subscription.
   */
  subscriptions: Map<string, Subscription & { joinRef: string | null }>;
};

/** A server for Phoenix Channels over WebSocket: connections, topics and their subscribers. */
export class Hub {
  refusesConnections = false;
  refusesJoins = false;
  /** Events to drop, which simulates lost messages. */
  lostEvents: string[] = [];
  #topics: Topics;
  #connections = new Set<Connection>();
  #server = new WebSocketServer({ noServer: true });

  constructor(topics: Topics) {
    this.#topics = topics;
  }

  upgrade(request: IncomingMessage, stream: Duplex, head: Buffer): void {
    // `request.url` holds just path and query, so a base is needed to parse it; its host plays no
    // part.
    const address = new URL(request.url ?? "/", "http://service");
    const session = this.#topics.session(address.searchParams.get("session_token"));
    // Repeated slashes within the path and trailing ones are accepted: "/socket//websocket/"
    // matches too.
    if (!session || this.refusesConnections || !/^\/+socket\/+websocket\/*$/.test(address.pathname)) {
      // The client may have disconnected already.
      stream.on("error", () => stream.destroy());
      stream.end("HTTP/1.1 403 Forbidden\r\nConnection: close\r\n\r\n");
      return;
    }
    this.#server.handleUpgrade(request, stream, head, (socket) => {
      this.#serve(socket, session, address.searchParams.get("vsn"));
    });
  }

  subscriptions(topic: string): Subscription[] {
    return [...this.#connections].flatMap(({ subscriptions }) => subscriptions.get(topic) ?? []);
  }

  /** Closes connections without a close frame, like a lost network. */
  drop(userId?: number): void {
    for (const { socket, session } of this.#connections) {
      if (userId === undefined || session.user_id === userId) socket.terminate();
    }
  }

  #serve(socket: WebSocket, session: Session, version: string | null): void {
    const format = formatFor(version);
    const connection: Connection = { socket, session, subscriptions: new Map() };
    const send = (frame: Frame) => socket.send(format.encode(frame));
    this.#connections.add(connection);
    // `terminate` also leads to "close", so this one handler removes connections however they end.
    socket.on("close", () => this.#connections.delete(connection));
    socket.on("error", () => socket.terminate());
    socket.on("message", (data) => {
      try {
        this.#receive(connection, format.decode(String(data)), send);
      } catch (error) {
        console.error(error);
        // 1011 is the WebSocket code for an internal error. A frame that can't be parsed and a
        // callback that throws both end the connection.
        socket.close(1011);
      }
    });
  }

  #receive({ session, subscriptions }: Connection, frame: Frame, send: (frame: Frame) => void): void {
    const { topic, event, payload } = frame;
    if (this.lostEvents.includes(event)) return;
    const current = subscriptions.get(topic);
    // Copies the request's frame, because the client matches a reply by its `ref` and `join_ref`.
    const reply = (status: "ok" | "error", response = {}) =>
      send({ ...frame, event: "phx_reply", payload: { status, response } });

    if (event === "phx_join") {
      if (this.refusesJoins || !this.#topics.admits(topic, session)) {
        reply("error", { reason: "unauthorized" });
        return;
      }
      // A version 1 object may lack the field; null here keeps the comparison on "phx_leave"
      // working.
      const joinRef = frame.join_ref ?? null;
      const push = (event: string, payload: Payload) =>
        send({ join_ref: joinRef, ref: null, topic, event, payload });
      const subscription = { topic, session, joinRef, push };
      // Must precede `joined`, so that `subscriptions` already finds the newcomer there.
      subscriptions.set(topic, subscription);
      reply("ok");
      this.#topics.joined(subscription);
    } else if (event === "phx_leave") {
      // Stale: a late "leave" for a replaced subscription must not end the newer one.
      if (current && (frame.join_ref ?? null) === current.joinRef) subscriptions.delete(topic);
      reply("ok");
    } else if (event === "heartbeat") {
      reply("ok");
    } else if (current) {
      reply("ok");
      this.#topics.received(current, event, payload);
    } else {
      reply("error", { reason: "unmatched topic" });
    }
  }
}
