import type { IncomingMessage } from "node:http";
import type { Duplex } from "node:stream";
import { WebSocketServer } from "ws";
import { readToken } from "./callTokens.ts";

/** A participant: a browser, or a fake one in a test. */
type Person = { hear: (text: string) => void; cut: () => void };

/**
 * Signalling server for WebRTC: passes messages between the browsers in a call. Video and audio go directly from
 * browser to browser.
 */
export class Rooms {
  #server = new WebSocketServer({ noServer: true });
  #rooms = new Map<string, Map<number, Person>>();
  #whenEmpty: (room: string) => void;

  constructor(whenEmpty: (room: string) => void) {
    this.#whenEmpty = whenEmpty;
  }

  /** Returns true if the URL is a room's. */
  upgrade(request: IncomingMessage, stream: Duplex, head: Buffer): boolean {
    const address = new URL(request.url ?? "/", "http://service");
    if (address.pathname !== "/rooms") return false;
    const admission = readToken(address.searchParams.get("token"));
    if (!admission) {
      stream.end("HTTP/1.1 403 Forbidden\r\nConnection: close\r\n\r\n");
      return true;
    }
    this.#server.handleUpgrade(request, stream, head, (socket) => {
      const { room, user } = admission;
      const person = { hear: (text: string) => socket.send(text), cut: () => socket.terminate() };
      socket.on("error", () => socket.terminate());
      socket.on("message", (text) => this.tell(room, user, String(text)));
      socket.on("close", () => this.leave(room, user, person));
      this.enter(room, user, person);
    });
    return true;
  }

  /** If the same user joins from another browser, the first one is replaced. */
  enter(room: string, user: number, person: Person): void {
    const people = this.#rooms.get(room) ?? new Map<number, Person>();
    this.#rooms.set(room, people);
    people.get(user)?.cut();
    people.set(user, person);
    person.hear(JSON.stringify({ is: "entered", others: people.size > 1 }));
    this.tell(room, user, JSON.stringify({ is: "arrived" }));
  }

  /** Without `person`, removes the user from whichever browser they use. */
  leave(room: string, user: number, person?: Person): void {
    const people = this.#rooms.get(room);
    if (!people?.has(user) || (person && people.get(user) !== person)) return;
    people.delete(user);
    this.tell(room, user, JSON.stringify({ is: "gone" }));
    if (people.size > 0) return;
    this.#rooms.delete(room);
    this.#whenEmpty(room);
  }

  tell(room: string, from: number, text: string): void {
    for (const [user, { hear }] of this.#rooms.get(room) ?? []) if (user !== from) hear(text);
  }

  /** Disconnects one user, or everybody. */
  drop(userId?: number): void {
    for (const people of [...this.#rooms.values()])
      for (const [user, { cut }] of [...people]) if (userId === undefined || user === userId) cut();
  }
}
