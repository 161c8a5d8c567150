import { expect, test } from "vitest";
import { startApp } from "../../testing";
import type { Failure, ListDocument, RecordDocument, Reply } from "../http";
import { flag, type Of, record, text } from "../incoming";
import { remoteAction } from "../remote";
import { heldList, mayHaveMore, rowsAt } from "./heldList";
import { recordAt, sharedRecords } from "./records";
import { remoteList } from "./remoteList";

const boats = record("boats", { sunk: flag, crew: text });
interface Boat extends Of<typeof boats> {}
const boat = (id: string, attributes: Partial<Boat> = {}) => ({ type: "boats", id, attributes });
const reply = <Body>(data: Body): Reply<Body> => ({ status: 200, headers: {}, data });

/** A list with two records per page. */
async function atHarbour(...ids: string[]) {
  const { dispatch, store } = await startApp();
  const harbour = {
    boats: ids.map((id) => boat(id)),
    asked: [] as number[],
    /** Delays each reply. */
    weather: () => Promise.resolve(),
  };
  const getBoats = remoteList("GET_BOATS", {
    async call(_: string | undefined, { page }): Promise<Reply<ListDocument<Boat>>> {
      const number = Number(/\d+/.exec(page)?.[0]);
      harbour.asked.push(number);
      const data = harbour.boats.slice((number - 1) * 2, number * 2);
      await harbour.weather();
      return reply({ data, meta: { record_count: harbour.boats.length } });
    },
    pageSize: 2,
    belongs: ({ sunk }) => !sunk,
  });
  const held = (name?: string) => heldList(store.getState(), getBoats.nameFor(name));
  const shown = (name?: string) =>
    rowsAt(held(name).keys, store.getState().records, getBoats.belongs)
      .map(({ id }) => id)
      .join("");
  return { harbour, getBoats, held, shown, dispatch, store };
}

test("pages follow one another to the end; what has moved meanwhile shows once, what has left is made up for", async () => {
  const { harbour, getBoats, held, shown, dispatch } = await atHarbour(..."abcdefg");
  await dispatch(getBoats());
  expect(shown()).toBe("ab");
  harbour.boats.unshift(boat("new"));
  await dispatch(getBoats.next());
  expect(shown()).toBe("abc");
  await dispatch(getBoats.next());
  expect(shown()).toBe("abcde");

  harbour.boats = harbour.boats.filter(({ id }) => id !== "b");
  dispatch({ type: "SINK", records: [boat("b", { sunk: true })] });
  expect(shown()).toBe("acde");
  while (mayHaveMore(held())) await dispatch(getBoats.next());
  expect(shown()).toBe("acdefg");
  await dispatch(getBoats.next());
  expect(harbour.asked).toEqual([1, 2, 3, 3, 4, 5]);

  await dispatch(getBoats());
  expect(shown()).toBe("newa");
});

test("only the latest request counts, and another argument is another list", async () => {
  const { harbour, getBoats, held, shown, dispatch } = await atHarbour(..."abcd");
  await dispatch(getBoats());
  const fog = Promise.withResolvers<void>();
  harbour.weather = () => fog.promise;
  const late = dispatch(getBoats.next());
  await dispatch(getBoats.next());
  expect(harbour.asked).toEqual([1, 2]);

  harbour.weather = () => Promise.resolve();
  await dispatch(getBoats("west"));
  await dispatch(getBoats());
  fog.resolve();
  await late;
  expect([shown(), shown("west"), held().load]).toEqual(["ab", "ab", null]);
});

test("a failure keeps what is held, with the server's words, and ends the busy state", async () => {
  const { harbour, getBoats, held, shown, dispatch } = await atHarbour(..."abcd");
  const fog: Failure = { status: 403, data: { errors: [{ title: "Fog" }] } };
  harbour.weather = () => Promise.reject(fog);
  await expect(dispatch(getBoats())).rejects.toBe(fog);
  expect(held()).toMatchObject({ load: null, failure: { isFirstPage: true, words: "Fog" }, pages: 0 });
  harbour.weather = () => Promise.resolve();
  await dispatch(getBoats());
  harbour.weather = () => Promise.reject(fog);
  await expect(dispatch(getBoats.next())).rejects.toBe(fog);
  expect(held()).toMatchObject({ load: null, failure: { isFirstPage: false, words: "Fog" } });
  expect(shown()).toBe("ab");

  const getNothing = remoteList("GET_NOTHING", { call: async () => reply<ListDocument<Boat>>({}) });
  await expect(dispatch(getNothing()), "no list at all").rejects.toMatchObject({ status: 200 });
});

test("whoever opens a list waits for the load under way, and takes what has come ahead, once", async () => {
  const { harbour, getBoats, shown, dispatch } = await atHarbour("a");
  dispatch(getBoats());
  await dispatch(getBoats.open());
  expect(shown()).toBe("a");
  expect(harbour.asked).toEqual([1]);

  await dispatch(getBoats.ahead());
  await Promise.all([dispatch(getBoats.open()), dispatch(getBoats.open())]);
  expect(harbour.asked).toEqual([1, 1]);
  await new Promise((resolve) => setTimeout(resolve));
  await dispatch(getBoats.open());
  expect(harbour.asked).toEqual([1, 1, 1]);
});

test("whoever reads on in a held list while the line is broken keeps their place when it is back", async () => {
  const { harbour, getBoats, held, shown, dispatch } = await atHarbour(..."abcdefg");
  const afterTunnel = async (boats: string) => {
    await dispatch(getBoats());
    while (shown().length < 6) await dispatch(getBoats.next());
    harbour.weather = () => Promise.reject({ data: {} });
    await dispatch(getBoats.open()).catch(() => undefined);
    harbour.weather = () => Promise.resolve();
    harbour.boats = Array.from(boats, (id) => boat(id));
    await dispatch(getBoats.open());
    const atOnce = shown();
    while (mayHaveMore(held())) await dispatch(getBoats.next());
    expect(shown()).toBe(boats);
    return atOnce;
  };
  expect(await afterTunnel("abcdefg"), "nothing new").toBe("abcdef");
  expect(await afterTunnel("nabcdefg"), "a new one").toBe("nabcdef");
  expect(await afterTunnel("nbcdefg"), "one gone from the first page").toBe("nbcde");
  expect(await afterTunnel("nbcefg"), "one gone further down").toBe("nb");
  expect(await afterTunnel("xyz"), "all others").toBe("xy");
});

test("a list without pages is asked for once, whatever the server counts", async () => {
  const { dispatch, store } = await startApp();
  const getFleet = remoteList("GET_FLEET", {
    call: async (_: undefined) =>
      reply<ListDocument<Boat>>({ data: [boat("a"), boat("b", { sunk: true })], meta: { record_count: 9 } }),
    belongs: ({ sunk }) => !sunk,
  });
  await dispatch(getFleet());
  expect(mayHaveMore(heldList(store.getState(), getFleet.nameFor()))).toBe(false);
});

test("a record is the same everywhere, and a list takes nothing from what its own document has told", async () => {
  const { getBoats, dispatch, store } = await atHarbour("a");
  const getBoat = remoteAction("GET_BOAT", {
    call: async (id: string) => reply<RecordDocument<Boat>>({ data: boat(id, { crew: "Mia" }) }),
    members: sharedRecords,
  });
  await dispatch(getBoat("a"));
  await dispatch(getBoats());
  dispatch({ type: "SINK", records: [boat("a", { sunk: true })] });
  expect(recordAt(store.getState().records, "boats/a")?.attributes).toEqual({ crew: "Mia", sunk: true });
});

test("of lists without number the last ones are held, and the rows that one of them still names", async () => {
  const { dispatch, store } = await startApp();
  const ports: Record<string, string> = { west: "ab", east: "bc", north: "d" };
  const getPort = remoteList("GET_PORT", {
    call: async (name: string) =>
      reply<ListDocument<Boat>>({ data: Array.from(ports[name] ?? "", (id) => boat(id)) }),
    mostLeft: 1,
  });
  const known = () => [..."abcd"].filter((id) => recordAt(store.getState().records, `boats/${id}`)).join("");
  const visit = async (name: string) => {
    await dispatch(getPort(name));
    return dispatch(getPort.show(name));
  };
  const [leaveWest, leaveWestAgain] = [await visit("west"), dispatch(getPort.show("west"))];
  for (const name of ["east", "north"]) (await visit(name))();
  expect(known()).toBe("abd");
  leaveWest();
  expect(known()).toBe("abd");
  leaveWestAgain();
  expect(known()).toBe("ab");
  expect(heldList(store.getState(), getPort.nameFor("north")).pages).toBe(0);
});
