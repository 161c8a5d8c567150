// The local service: stands in for the real one while developing and testing. Never part of a deployment.
import type { AddressInfo } from "node:net";
import { Actor } from "./actor.ts";
import { Rooms } from "./calls/rooms.ts";
import { configFor } from "./config.ts";
import { decide, type Matter } from "./decisions.ts";
import { demonstrationRecords } from "./demonstration/index.ts";
import { personNamed, projectNamed } from "./demonstration/people.ts";
import { type Disturbance, Gate, type Interception } from "./interception.ts";
import { Chat } from "./realtime/chat.ts";
import { createRecords, type Message } from "./records.ts";
import { signInLink, startSession } from "./resources/accounts/sessions.ts";
import { endRoom } from "./resources/conversations/calls.ts";
import { notify } from "./resources/conversations/notifications.ts";
import { awardBadge, awardForWriting } from "./resources/programme/badges.ts";
import { createServer } from "./server.ts";
import type { Stage } from "./stage.ts";

export { chapters, DEMONSTRATION_PASSWORD, people } from "./demonstration/index.ts";
export type { Interception, LoggedRequest } from "./interception.ts";

export type Service = Awaited<ReturnType<typeof startService>>;

type Options = {
  port?: number;
  host?: string;
  /** A folder with the app's web build, to be served from the same address. */
  webBuild?: string;
};

/** Starts a service with records and a port of its own. What it returns is the only way to steer it. */
export async function startService({ port = 0, host = "127.0.0.1", webBuild }: Options = {}) {
  const gate = new Gate();
  const stage: Stage = {
    records: createRecords(),
    sent: [],
    files: new Map(),
    filterRepeatedOutboxes: true,
    chat: new Chat(
      () => stage.records,
      (message) => awardForWriting(stage, message),
    ),
    rooms: new Rooms((room_name) => {
      const room = stage.records.rooms.first({ room_name, status: "open" });
      if (room) endRoom(stage, room);
    }),
  };
  const { chat, rooms } = stage;
  const server = createServer(stage, gate, webBuild);
  await new Promise<void>((resolve, reject) => {
    server.once("error", reject);
    server.listen(port, host, resolve);
  });
  const url = `http://${host}:${(server.address() as AddressInfo).port}`;
  stage.records = demonstrationRecords(url);

  return {
    url,
    config: configFor(url),

    /** Everything the service knows, to look at and to change. */
    get records() {
      return stage.records;
    },
    /** Off, an outbox that comes twice is stored twice, so that only the app itself prevents doubles. */
    get filterRepeatedOutboxes() {
      return stage.filterRepeatedOutboxes;
    },
    set filterRepeatedOutboxes(filter: boolean) {
      stage.filterRepeatedOutboxes = filter;
    },
    /** Links and codes that would have been mailed or texted, newest last. */
    sent: stage.sent,
    /** All requests so far, oldest first. */
    requests: gate.requests,

    /** The person with this first name, to write, report or call in the chat. */
    as: (firstName: string) => new Actor(stage, firstName),

    /** A link that signs this person in, to follow the address of the app. */
    signInLink: (firstName: string) =>
      signInLink(startSession(stage.records, personNamed(stage.records, firstName))),

    approve: (messageId: number): Message => chat.change(messageId, { state: "approved" }),
    decline: (messageId: number, declined_reason: string): Message =>
      chat.change(messageId, { state: "declined", declined_reason }),
    /** The service's own check holds a message back; what is to be hidden comes as "¶" in the body. */
    flag: (messageId: number, body?: string): Message =>
      chat.change(messageId, {
        state: "flagged",
        reported_user_id: null,
        ...(body !== undefined && { body }),
      }),

    /** Staff decide about what this person has handed in last, a picture or a post; they read the reason. */
    decide: (
      matter: Matter,
      firstName: string,
      decision: "approved" | "declined",
      reason = "Please try once more",
    ) => decide(stage, matter, personNamed(stage.records, firstName), decision === "approved", reason),

    awardBadge: (firstName: string, project: string, badge: number) =>
      awardBadge(
        stage,
        personNamed(stage.records, firstName).id,
        projectNamed(stage.records, project).id,
        badge,
      ),
    /** An in-app notification; `type` is one of the app's own words, "approved_message". */
    notify: (firstName: string, project: string, notification_type: string, message: string) => {
      const [user, { id: project_id }] = [
        personNamed(stage.records, firstName),
        projectNamed(stage.records, project),
      ];
      notify(stage, { user_id: user.id, project_id, notification_type, message });
    },

    /** So much later nothing has happened but that time has passed. A phone needs its own clock moved, too. */
    letPass: (days: number) => stage.records.clock.pass(days),

    /** Decides what the next request of this kind gets. "users" also stands for "users/12". */
    next: (method: string, path: string, interception: Interception) =>
      gate.expect(method, path, interception),
    /** A bad line: decides what all other requests get. Without anything the line is good again. */
    disturb: (disturbance?: Disturbance) => {
      gate.disturbance = disturbance;
    },

    /** Cuts the live connections of one person, or of everybody. */
    dropConnections: (firstName?: string) => {
      const userId = firstName ? personNamed(stage.records, firstName).id : undefined;
      chat.hub.drop(userId);
      rooms.drop(userId);
    },
    refuseConnections: (refuse = true) => {
      chat.hub.refusesConnections = refuse;
    },
    refuseJoins: (refuse = true) => {
      chat.hub.refusesJoins = refuse;
    },
    /** From now on these live events get lost on their way: "shout", "get_messages". Without any, none do. */
    loseEvents: (...events: string[]) => {
      chat.hub.lostEvents = events;
    },

    /** Back to the demonstration data. Everybody is signed out. */
    reset: () => {
      chat.hub.drop();
      rooms.drop();
      chat.hub.refusesConnections = false;
      chat.hub.refusesJoins = false;
      chat.hub.lostEvents = [];
      gate.clear();
      stage.sent.length = 0;
      stage.filterRepeatedOutboxes = true;
      stage.records = demonstrationRecords(url);
    },

    close: async () => {
      chat.hub.drop();
      rooms.drop();
      const closed = new Promise((resolve) => server.close(resolve));
      server.closeAllConnections();
      await closed;
    },
  };
}
