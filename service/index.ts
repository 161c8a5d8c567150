// The local service: stands in for the real one in development and tests. Never deploy it.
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
  /** A folder with the app's web build, to be served at the same URL. */
  webBuild?: string;
};

/** Starts a service with its own records and port. Tests control it through the returned object. */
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

    /** All records, which tests can read and change. */
    get records() {
      return stage.records;
    },
    /**
     * If false, duplicate outboxes are stored twice, so that a test can check that the app itself prevents duplicates.
     */
    get filterRepeatedOutboxes() {
      return stage.filterRepeatedOutboxes;
    },
    set filterRepeatedOutboxes(filter: boolean) {
      stage.filterRepeatedOutboxes = filter;
    },
    /** Links and codes that would have been sent by e-mail or text message, newest last. */
    sent: stage.sent,
    /** All requests so far, oldest first. */
    requests: gate.requests,

    /** Acts as the person with this first name: writes, reports or calls. */
    as: (firstName: string) => new Actor(stage, firstName),

    /** The path of a link that signs this person in, to be appended to the app's URL. */
    signInLink: (firstName: string) =>
      signInLink(startSession(stage.records, personNamed(stage.records, firstName))),

    approve: (messageId: number): Message => chat.change(messageId, { state: "approved" }),
    decline: (messageId: number, declined_reason: string): Message =>
      chat.change(messageId, { state: "declined", declined_reason }),
    /** Simulates automatic moderation, which holds a message back. "¶" in the body marks what is hidden. */
    flag: (messageId: number, body?: string): Message =>
      chat.change(messageId, {
        state: "flagged",
        reported_user_id: null,
        ...(body !== undefined && { body }),
      }),

    /**
     * Simulates staff, who approve or decline the person's latest pending item, such as a picture or a post. The reason
     * is sent to the person.
     */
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
    /** Sends an in-app notification. `notification_type` is a value that the app knows, such as "approved_message". */
    notify: (firstName: string, project: string, notification_type: string, message: string) => {
      const [user, { id: project_id }] = [
        personNamed(stage.records, firstName),
        projectNamed(stage.records, project),
      ];
      notify(stage, { user_id: user.id, project_id, notification_type, message });
    },

    /** Advances the service's clock. A phone's clock must be advanced separately. */
    letPass: (days: number) => stage.records.clock.pass(days),

    /** Overrides the response to the next matching request. "users" also matches "users/12". */
    next: (method: string, path: string, interception: Interception) =>
      gate.expect(method, path, interception),
    /**
     * Simulates a bad connection: decides about all requests without an override. Call it without an argument to reset.
     */
    disturb: (disturbance?: Disturbance) => {
      gate.disturbance = disturbance;
    },

    /** Closes the live connections of one person, or of everybody. */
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
    /** Drops these live events from now on: "shout", "get_messages". Without arguments, none. */
    loseEvents: (...events: string[]) => {
      chat.hub.lostEvents = events;
    },

    /** Restores the demonstration data. Everybody is signed out. */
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
