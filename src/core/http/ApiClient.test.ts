import { afterEach, expect, test, vi } from "vitest";
import { startApp } from "../../testing";
import { Config } from "../Config";
import { checkNetwork } from "../connectivity";
import { deviceStorage } from "../storage";
import { Strings } from "../texts";
import { ApiClient, firstDetail, firstTitle, isNoReply, secondOrFirstTitle, withPatience } from ".";

afterEach(() => {
  vi.useRealTimers();
  Strings.setLanguage("en");
});

test("a request says who asks, in which project and language, as the device knows it at that moment", async () => {
  const { service } = await startApp({ signedInAs: "mia" });
  const headers = async (path = "/ethnicities") => {
    await ApiClient.httpGet(path);
    return service.requests.at(-1)?.headers ?? {};
  };
  const token = service.records.sessions.all.at(-1)?.token;

  const signedIn = { authorization: `Token token="${token}"`, "cache-control": "no-cache" };
  expect(await headers()).toMatchObject(signedIn);
  expect(await headers()).not.toHaveProperty("project-id");

  await deviceStorage.write("PROJECT_ID", "12");
  await deviceStorage.write("ENGLISH", "cy");
  const full = `${Config.BASE_URL}ethnicities`;
  expect(await headers(full)).toMatchObject({ "project-id": "12", "accept-language": "cy" });
  const elsewhere = await headers(`${service.url}/site/terms`).catch(() => service.requests.at(-1)?.headers);
  expect(elsewhere).not.toHaveProperty("authorization");

  // An unreadable project id is left out instead of failing every request.
  localStorage.setItem("PROJECT_ID", "{}\n");
  localStorage.setItem("ENGLISH", "fr");
  const unreadable = await headers();
  expect(unreadable).toMatchObject(signedIn);
  expect(unreadable).not.toHaveProperty("project-id");
  expect(unreadable["accept-language"]).not.toBe("fr");

  await deviceStorage.clear();
  expect(await headers()).not.toHaveProperty("authorization");
});

test("every failure carries what its reader looks for", async () => {
  const { service } = await startApp();
  const said = (...titles: string[]) => ({ errors: titles.map((title) => ({ title, detail: `${title}!` })) });
  const offline = [Strings.NETWORK_ERROR, Strings.NETWORK_ERROR, Strings.NETWORK_ERROR, true];
  const trouble = Strings.APP_NOTICES.SOMETHING_WENT_WRONG;
  const wordless = [trouble, trouble, trouble, false];
  const cases = [
    [{ status: 422, body: said("Taken") }, ["Taken", "Taken!", "Taken", false]],
    [{ status: 401, body: said("Failed", "Wrong password") }, ["Failed", "Failed!", "Wrong password", false]],
    [{ cut: true }, offline],
    // Captive portal: a Wi-Fi hotspot answers with its sign-in page in place of JSON.
    [{ malformed: true }, offline],
    [{ status: 502, malformed: true }, wordless],
    [{ status: 500, body: { errors: "many" } }, wordless],
    [{ status: 500, body: { errors: [null, { title: { en: "No" }, detail: 5 }] } }, wordless],
    [{ status: 404 }, wordless],
  ] as const;
  for (const [reply, expected] of cases) {
    service.next("GET", "ethnicities", reply);
    const reason = await ApiClient.httpGet("ethnicities").catch((failure) => failure);
    const heard = [firstTitle, firstDetail, secondOrFirstTitle, isNoReply].map((read) => read(reason));
    expect(heard, JSON.stringify(reply)).toEqual(expected);
  }

  service.next("GET", "ethnicities", { status: 204 });
  expect(await ApiClient.httpGet("ethnicities")).toMatchObject({ status: 204, data: undefined });

  Strings.setLanguage("cy");
  service.next("GET", "ethnicities", { cut: true });
  const reason = await ApiClient.httpGet("ethnicities").catch((failure) => failure);
  expect(firstTitle(reason)).toMatch(/^Sori/);
});

test("work ends after a time without a sign of life, not because it is slow", async () => {
  vi.useFakeTimers();
  let alive = () => {};
  const work = withPatience(
    60,
    (signal, signOfLife) =>
      new Promise((_, reject) => {
        alive = signOfLife;
        signal.onabort = () => reject(new Error("given up"));
      }),
  );
  const end = vi.fn();
  work.catch(end);
  for (let minute = 0; minute < 5; minute++) {
    await vi.advanceTimersByTimeAsync(59_000);
    alive();
  }
  expect(end).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(end).toHaveBeenCalledOnce();
});

test("a read that the line has cut off is repeated as soon as the phone is online again, and nothing else", async () => {
  const { service, dispatch } = await startApp();
  const sent = () => service.requests.map(({ method, path }) => `${method} ${path}`);
  const change = async (...records: Parameters<typeof checkNetwork>[0][]) => {
    for (const record of records) await dispatch(checkNetwork(record));
  };
  const [read, write] = ["GET ethnicities", "POST reports"];
  await change({ isConnected: true, type: "wifi" });
  service.next("GET", "ethnicities", { noReply: true });
  service.next("GET", "ethnicities", { noReply: true });
  service.next("POST", "reports", { delay: 300, status: 422 });
  const [reading, writing] = [
    ApiClient.httpGet("ethnicities"),
    ApiClient.httpPost("reports").catch(() => ""),
  ];
  await expect.poll(() => sent().sort()).toEqual([read, write]);

  await change(
    { isConnected: true, type: "wifi" },
    { isConnected: false },
    { isConnected: true, type: "wifi" },
  );
  await expect.poll(() => sent().sort()).toEqual([read, read, write]);
  await change({ isConnected: true, type: "cellular" });
  expect(await reading).toMatchObject({ status: 200 });
  await writing;
  expect(sent().sort()).toEqual([read, read, read, write]);
});
