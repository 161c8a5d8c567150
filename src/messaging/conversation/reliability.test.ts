import { rm } from "node:fs/promises";
import { dirname } from "node:path";
import { beforeAll, expect, test } from "vitest";
import { DEMONSTRATION_PASSWORD, type Service, startService } from "../../../service/index.ts";
import { type Dice, dice } from "../../testing/chance";
import { buildPhone, Network, Phone } from "../../testing/phones";

let code: string;
beforeAll(async () => {
  code = await buildPhone();
  return () => rm(dirname(code), { recursive: true });
});

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

interface Text {
  channel_id: number;
  body: string | null;
}

async function startPerson(service: Service, name: string, atEnd: (step: () => Promise<void>) => void) {
  const network = new Network(Number(new URL(service.url).port));
  const port = await network.start();
  const config = JSON.stringify(service.config).replaceAll(new URL(service.url).port, String(port));
  const phone = new Phone(code, JSON.parse(config));
  atEnd(async () => {
    await phone.throwAway();
    network.close();
  });
  phone.switchOn();
  const signIn = () => phone.do("signIn", `${name}@example.org`, DEMONSTRATION_PASSWORD);
  await signIn();
  return { name, phone, network, signIn, userId: service.as(name).user.id, written: [] as Text[] };
}
type Person = Awaited<ReturnType<typeof startPerson>>;

interface Project {
  id: number;
  /** Channels that both people are members of. */
  channelIds: number[];
}

/** Random writing, switching and lost connections. Ends with a good connection. */
async function haveABadDay(
  service: Service,
  { name, phone, network, signIn, written, userId }: Person,
  projects: Project[],
  roll: Dice,
) {
  const pick = <Entry>(list: Entry[]) => list[roll(list.length)] as Entry;
  let project = pick(projects);

  async function write(text = roll(4) === 0 ? "ok" : `${name} ${written.length}`) {
    const file = roll(6) === 0 ? { id: "tavora-assets/1.png", filename: text } : undefined;
    const channelId = await phone.do("write", text, file);
    if (channelId) written.push({ channel_id: channelId, body: text });
  }
  const open = () => phone.do("open", pick(project.channelIds));
  async function goToProject() {
    if (!network.isUp) return;
    project = pick(projects);
    await phone.do("goTo", String(project.id));
  }
  async function loseOrFindNetwork() {
    network.isUp = !network.isUp;
    await phone.do("notice", network.isUp);
  }
  async function restart() {
    await phone.do("sleep");
    await phone.switchOff();
    phone.switchOn();
    await phone.do("notice", network.isUp);
    await open();
  }
  /** The phone's storage is full and the app ends before the texts are sent. */
  async function runOutOfSpace() {
    // Saves the cached data: without any to remove, the app can only tell the user that a text may be lost.
    await phone.do("sleep");
    await phone.do("fill", roll(500));
    if (network.isUp) await loseOrFindNetwork();
    for (let count = 0; count < 3; count++) await write();
    await restart();
  }
  /** Back online, signed in, and all texts sent. */
  async function settle() {
    if (!network.isUp) await loseOrFindNetwork();
    await signIn();
    while ((await phone.do("unsent")) > 0) {
      await pause(20);
      // Retry: a sign-out whose answer was lost may have succeeded.
      await signIn();
    }
  }
  /** A sign-out clears the cache. The next texts equal many old messages, which must not be taken for their copies. */
  async function leaveAndReturn() {
    await settle();
    const leaving = phone.do("signOut");
    if (roll(2) === 0) network.cut();
    await leaving;
    await signIn();
    await goToProject();
    await open();
    for (let count = 0; count < 3; count++) {
      await write("ok");
      await pause(roll(5));
      network.cut();
    }
  }
  /** The connection dies without a close event. */
  async function loseTouch() {
    await settle();
    await open();
    await pause(50);
    const gap = 150 + roll(600);
    network.fallSilent(gap, {
      open: pick(["late", "late", "dead", "deaf"]),
      begun: pick(["late", "late", "dead", "deaf"]),
    });
    for (const part of [0, 0.5, 0.5, 1]) {
      await pause(part * gap);
      await write();
    }
  }
  /** The server accepts events without answering, then drops its connections and recovers. */
  async function findServerDeaf() {
    service.loseEvents("phx_join", "phx_leave", "get_messages", "shout");
    await open();
    for (let count = 0; count < 3; count++) {
      await write();
      await pause(roll(400));
    }
    service.dropConnections();
    service.loseEvents();
  }
  /** The session expires on the server. */
  async function loseSession() {
    if (roll(2) === 0) service.next("POST", "offline_messages", { status: 401 });
    else
      for (const { id } of service.records.sessions.where({ user_id: userId }))
        service.records.sessions.remove(id);
    if (roll(2) === 0) network.cut();
    for (let count = 0; count < 3; count++) {
      await write();
      await pause(roll(100));
    }
    await signIn();
    await goToProject();
    await open();
  }
  const steps = [
    loseTouch,
    loseTouch,
    loseTouch,
    findServerDeaf,
    findServerDeaf,
    loseSession,
    runOutOfSpace,
    runOutOfSpace,
    ...Array(16).fill(() => write()),
    ...Array(6).fill(open),
    ...Array(6).fill(() => network.cut()),
    ...Array(4).fill(loseOrFindNetwork),
    ...Array(2).fill(goToProject),
    restart,
    leaveAndReturn,
  ];

  await goToProject();
  await open();
  for (let count = 0; count < 45; count++) {
    await pick(steps)();
    await pause(roll(30));
  }
  await settle();
}

const seeds = Array.from(
  { length: Number(process.env.SEEDS ?? 3) },
  (_, place) => Number(process.env.FIRST ?? 1) + place,
);

test.concurrent.for(seeds)(
  "whatever happens to two phones, each message arrives once, in its channel (%i)",
  { timeout: 60_000 },
  async (seed, { expect, onTestFinished }) => {
    const service = await startService();
    onTestFinished(() => service.close());
    service.filterRepeatedOutboxes = false;
    const { messages, channels, channelUsers, projects } = service.records;
    const before = Math.max(...messages.all.map(({ id }) => id));

    const people = await Promise.all(
      ["mia", "max"].map((name) => startPerson(service, name, onTestFinished)),
    );
    const isShared = (channel_id: number) =>
      people.every(({ userId }) => channelUsers.first({ channel_id, user_id: userId }));
    const places = ["Lighthouse", "Crossroads"].map((name): Project => {
      const id = Number(projects.first({ name })?.id);
      const channelIds = channels.where({ project_id: id }).map((channel) => channel.id);
      return { id, channelIds: channelIds.filter(isShared) };
    });
    await Promise.all(
      people.map((person, index) => haveABadDay(service, person, places, dice(seed * 10 + index))),
    );

    const arrived = messages.all.filter(({ id }) => id > before);
    for (const { userId, written } of people) {
      // Exactly once, and in order within each channel.
      const own = arrived.filter(({ user_id }) => user_id === userId);
      for (const id of new Set([...written, ...own].map(({ channel_id }) => channel_id))) {
        const textsIn = (texts: Text[]) =>
          texts.filter(({ channel_id }) => channel_id === id).map(({ body }) => body);
        expect(textsIn(own)).toEqual(textsIn(written));
      }
    }

    const storedIn = (channel_id?: number) =>
      messages
        .where({ channel_id })
        .map(({ id, body }) => ({ id, body }))
        .toReversed();
    for (const { phone } of people) {
      // The messages on the screen have no gaps.
      const missing = async () => {
        const { channelId, messages: shown } = await phone.do("read");
        const ids = new Set(shown.map(({ id }) => id));
        return storedIn(channelId)
          .slice(0, shown.length)
          .filter(({ id }) => !ids.has(id));
      };
      await expect.poll(missing, { timeout: 5000 }).toEqual([]);
    }

    for (const { id, channelIds } of places) {
      for (const channelId of channelIds) {
        const shown = people.map(async ({ phone, signIn }) => {
          for (;;) {
            const history = await phone.do("readAll", channelId);
            if (history) return history;
            await signIn();
            await phone.do("goTo", String(id));
          }
        });
        const stored = storedIn(channelId);
        expect(await Promise.all(shown)).toEqual([stored, stored]);
      }
    }
  },
);

async function startMia(atEnd: (step: () => Promise<void>) => void) {
  const service = await startService();
  atEnd(() => service.close());
  const mia = await startPerson(service, "mia", atEnd);
  const goToLighthouse = () =>
    mia.phone.do("goTo", String(service.records.projects.first({ name: "Lighthouse" })?.id));
  await goToLighthouse();
  return { service, ...mia, goToLighthouse };
}

test.concurrent.for([
  // In milliseconds. Phone time runs faster: this is 58 seconds there, and the client's own heartbeat detects a dead
  // connection after 60.
  ["the connection has died in silence", { gap: 0, timeout: 2900 }],
  // The client itself has no timeout for this.
  ["nobody answers the next one either", { gap: 600, timeout: 10_000 }],
] as const)("a conversation opens though %s", async ([, { gap, timeout }], { expect, onTestFinished }) => {
  const { service, phone, network } = await startMia(onTestFinished);
  const open = async (name: string) => {
    await phone.do("open", service.as("mia").channel(name).id);
    await expect.poll(() => phone.do("read"), { timeout }).toMatchObject({ messages: { length: 15 } });
  };
  await open("Everybody");
  network.fallSilent(gap, { open: "dead", begun: "dead" });
  await open("Mia and Max");
});

test("after a new sign-in no old message of the same words passes for a text that waits", async ({
  onTestFinished,
}) => {
  const { service, phone, signIn, goToLighthouse } = await startMia(onTestFinished);
  const { id: channel_id } = service.as("mia").channel("Everybody");
  const stored = () => service.records.messages.where({ channel_id, body: "ok" }).length;
  service.as("mia").write(channel_id, "ok");
  await phone.do("signOut");
  await signIn();
  await goToLighthouse();
  service.loseEvents("phx_leave", "get_messages", "shout");
  service.next("POST", "offline_messages", { status: 502 });
  await phone.do("open", channel_id);
  await phone.do("write", "ok");
  const isPosted = () => service.requests.some(({ path }) => path === "offline_messages");
  for (let count = 0; count < 75 && !isPosted(); count++) await pause(20);
  service.dropConnections();
  service.loseEvents();
  await expect.poll(() => phone.do("unsent"), { timeout: 5000 }).toBe(0);
  expect(stored()).toBe(2);
});

test("a text in doubt goes out after the next sign-in, also when the phone didn't hear at first that the old session has ended", async ({
  onTestFinished,
}) => {
  const { service, phone, signIn, userId } = await startMia(onTestFinished);
  const { id: channel_id } = service.as("mia").channel("Everybody");
  await phone.do("open", channel_id);
  await expect.poll(() => phone.do("read")).toMatchObject({ messages: { length: 15 } });
  service.loseEvents("shout");
  await phone.do("write", "Hello?");
  await pause(50);
  service.next("GET", "users", { cut: true });
  for (const { id } of service.records.sessions.where({ user_id: userId }))
    service.records.sessions.remove(id);
  service.dropConnections();
  service.loseEvents();
  const unsent = async () => {
    await signIn();
    return phone.do("unsent");
  };
  await expect.poll(unsent, { timeout: 10_000 }).toBe(0);
  expect(service.records.messages.where({ channel_id, body: "Hello?" })).toHaveLength(1);
});
