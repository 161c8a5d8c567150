/*
 * Runs the real Phoenix client against a freshly started service in each test. `connect` obtains a
 * session for a person and opens a socket, and `join` records what arrives on a topic in an array.
 * Because events arrive asynchronously, the tests poll these arrays with `vi.waitFor` instead of
 * reading them at once. The shared `service` and `sockets` are renewed or emptied around each
 * test.
 */
import { type Channel, Socket } from "phoenix";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { WebSocket } from "ws";
import { type Service, startService } from "../index.ts";
import { visitor } from "../visitor.ts";

type Event = Record<string, unknown>;

let service: Service;
const sockets: Socket[] = [];

beforeEach(async () => {
  service = await startService();
});

afterEach(async () => {
  // `splice(0)` empties the shared list while handing over its sockets, so the next test starts
  // with none. Clients disconnect before the service closes, or they would try to connect again.
  for (const socket of sockets.splice(0)) socket.disconnect();
  await service.close();
});

async function connect(person: string, vsn = "2.0.0") {
  const { sessionId } = await visitor(service, person);
  const socket = openSocket(sessionId, vsn);
  return { socket, notifications: join(socket, `notification:${sessionId}`) };
}

function openSocket(session_token: string, vsn = "2.0.0") {
  // The class from `ws` and the browser's `WebSocket` have different types, hence the detour over
  // `unknown`.
  const transport = WebSocket as unknown as typeof globalThis.WebSocket;
  const socket = new Socket(service.config.SOCKET_BASE_URL, {
    transport,
    vsn,
    params: { session_token },
    ...(vsn === "1.0.0" && objectFrames),
  });
  sockets.push(socket);
  socket.connect();
  return socket;
}

// The Phoenix client only supports version 2, so version 1 is written here.
const objectFrames = {
  // The client expects encoders and decoders that pass on their result through a callback, not by
  // returning it.
  encode: (frame: object, done: (text: string) => void) => done(JSON.stringify(frame)),
  decode: (text: string, done: (frame: object) => void) => done(JSON.parse(text)),
};

function join(socket: Socket, topic: string) {
  const events: [string, Event][] = [];
  const channel: Channel = socket.channel(topic, {});
  // Just these three events are recorded; a test that needs another one must add its name here.
  for (const name of ["shout", "update", "user_notification"]) {
    channel.on(name, (payload) => {
      events.push([name, payload as Event]);
    });
  }
  // A refusal resolves to "error" instead of rejecting, so a test can compare it like any value.
  const reply = new Promise<string>((resolve) => {
    channel
      .join()
      .receive("ok", () => resolve("ok"))
      .receive("error", () => resolve("error"));
  });
  return { channel, events, reply };
}

test.each(["2.0.0", "1.0.0"])("two people talk over protocol version %s", async (vsn) => {
  const chat = service.as("mia").channel("Mia and Max");
  const mia = join((await connect("mia", vsn)).socket, `channels:${chat.id}`);
  const max = join((await connect("max", vsn)).socket, `channels:${chat.id}`);
  // Both must have joined before the first message, or one of them could miss it.
  await Promise.all([mia.reply, max.reply]);

  mia.channel.push("shout", { body: "Hello", project_id: chat.project_id, attachment: "" });
  // The sender receives their own message as well, so both lists grow to one.
  await vi.waitFor(() => expect([mia.events.length, max.events.length]).toEqual([1, 1]));
  expect(max.events[0]).toEqual(["shout", expect.objectContaining({ body: "Hello", new_message: true })]);

  const [, message = {}] = max.events[0] ?? [];
  max.channel.push("add_to_moderation", { message_id: message.id, reason: "Rude" });
  await vi.waitFor(() => expect(mia.events).toHaveLength(2));
  service.decline(Number(message.id), "Be kind");
  await vi.waitFor(() => expect(mia.events).toHaveLength(3));
  const reported_user_id = service.as("max").user.id;
  // Skips the "shout" at index 0; the two updates are the report and then the decision on it.
  expect(mia.events.slice(1)).toEqual([
    ["update", expect.objectContaining({ state: "flagged", reported_user_id })],
    ["update", expect.objectContaining({ state: "declined", reported_user_id, declined_reason: "Be kind" })],
  ]);
});

test("history comes newest first, page by page, and says where it ends", async () => {
  const mia = service.as("mia");
  const channel = mia.channel("Quiet Corner");
  // With 15 messages to a page, page 0 holds "17" down to "3" and page 1 holds "2" and "1".
  for (let number = 1; number <= 17; number++) mia.write(channel.id, `${number}`);
  const { socket } = await connect("mia");

  const pages = [];
  for (const page_number of [0, 1]) {
    // A new join for each page gives it an `events` array of its own, so pages don't mix.
    const { channel: joined, events } = join(socket, `channels:${channel.id}`);
    joined.push("get_messages", { page_number, page_size: 15 });
    // `last_message` marks the end of a page, not of the history, so it works as the stop signal
    // for both pages. `last_page` tells whether older pages follow.
    await vi.waitFor(() => expect(events.at(-1)?.[1].last_message).toBe(true));
    pages.push(events.map(([, { body, last_message, last_page }]) => ({ body, last_message, last_page })));
  }
  expect(pages[0]).toHaveLength(15);
  expect(pages[0]?.[0]).toEqual({ body: "17", last_message: false, last_page: false });
  expect(pages[1]).toEqual([
    { body: "2", last_message: false, last_page: true },
    { body: "1", last_message: true, last_page: true },
  ]);
});

test("unread messages are counted until their channel is joined", async () => {
  const { socket, notifications } = await connect("sam");
  // The topic must be joined before the message is written, or its update could be missed.
  await notifications.reply;
  const { id } = service.as("max").write("Sam and Max", "Are you there?");
  const channel = service.as("sam").channel("Sam and Max");
  await vi.waitFor(() => expect(notifications.events.at(-1)).toEqual(["update", { [channel.id]: 1 }]));

  join(socket, `channels:${channel.id}`);
  await vi.waitFor(() => expect(notifications.events.at(-1)).toEqual(["update", { [channel.id]: 0 }]));
  expect(service.records.messages.get(id).body).toBe("Are you there?");
});

test("strangers get neither a connection nor another's channel", async () => {
  const failed = vi.fn();
  openSocket("unknown").onError(failed);
  await vi.waitFor(() => expect(failed).toHaveBeenCalled());

  const { socket } = await connect("zoe");
  const foreign = service.as("mia").channel("Mia and Max");
  expect(await join(socket, `channels:${foreign.id}`).reply).toBe("error");
});

test("a dropped client connects again by itself", async () => {
  const { socket } = await connect("mia");
  const opened = vi.fn();
  socket.onOpen(opened);
  // Waits for the first opening, so that there is a connection to drop.
  await vi.waitFor(() => expect(opened).toHaveBeenCalledTimes(1));
  service.dropConnections("mia");
  // The client pauses before it reconnects, so this allows three seconds instead of the default of
  // one.
  await vi.waitFor(() => expect(opened).toHaveBeenCalledTimes(2), 3000);
});

test("a test can lose events on their way", async () => {
  const channel = service.as("mia").channel("Mia and Max");
  const mia = join((await connect("mia")).socket, `channels:${channel.id}`);
  service.loseEvents("get_messages");
  mia.channel.push("get_messages", { page_number: 0, page_size: 15 });
  mia.channel.push("shout", { body: "Anybody?", project_id: channel.project_id, attachment: "" });
  // The "shout" was sent second on the same channel. Once it has arrived alone, the request before
  // it must have been lost, which a plain wait for nothing could not show.
  await vi.waitFor(() => expect(mia.events.map(([, { body }]) => body)).toEqual(["Anybody?"]));
});
