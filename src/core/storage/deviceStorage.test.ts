/*
 * Runs deviceStorage and its neighbours against localStorage holding damaged values or made to
 * throw, and checks what the app then believes. Reads go first to the in-memory record of refused
 * writes and deletions, then to the storage, so the tests alternate between breaking and restoring
 * localStorage to tell the two apart. The later tests cover what survives a sign-out or a
 * reinstallation, and where secrets may appear.
 */
import { afterEach, expect, test, vi } from "vitest";
import { secureStorage } from "../../platform/storage/secureStorage";
import { startApp } from "../../testing";
import { Config } from "../Config";
import { initBugsnag, setBugsnagMetaData } from "../crashReports";
import { ApiClient, isNoReply } from "../http";
import { getProfileDetail, getProjects, getSelectedProject, getUserDetails } from "../project";
import { isSignedIn } from "../session/authorization";
import { userSignInInfo } from "../session/rememberedSignIn";
import { type DeviceKey, deviceStorage, forgetEarlierInstallation, rememberedCredentials } from ".";

// Also runs after a failed test, so that a throwing localStorage doesn't spoil the tests that
// follow.
afterEach(() => vi.restoreAllMocks());

test("unreadable values count as none, and the app goes on", async () => {
  const { dispatch } = await startApp({ signedInAs: "mia" });
  const plain: DeviceKey[] = [
    "PROJECT_ID",
    "PROJECT_SWITCHER_DATA",
    "LAST_ACCESSED_PROJECT_ID",
    "USER_DETAILS",
    "DataLoaded",
    "ASYNC_PRESERVED_MESSAGE_TEXT",
  ];
  for (const junk of ["", "null", "{", "\u0000", '"twelve"']) {
    for (const key of plain) localStorage.setItem(key, junk);
    // Damage shows at different steps: "{" makes JSON.parse throw, which readOrFail turns into
    // null, while "twelve" in quotes parses as JSON but fails the digits-only pattern of an id.
    for (const key of plain) expect(await deviceStorage.read(key), `${key} ${junk}`).toBeFalsy();
    await dispatch(getProjects());
    await dispatch(getSelectedProject());
    await dispatch(getUserDetails());
  }
  // Ids may be stored as JSON strings; the pattern captures only the digits, so the quotes are
  // dropped.
  localStorage.setItem("LAST_ACCESSED_PROJECT_ID", '"12"');
  expect(await deviceStorage.read("LAST_ACCESSED_PROJECT_ID")).toBe("12");
});

test("a session that proves nothing goes with its marker, one that can't be read at the moment stays", async () => {
  const { service } = await startApp({ signedInAs: "mia" });
  const fails = () => {
    throw new Error("locked");
  };
  const write = vi.spyOn(localStorage, "setItem").mockImplementation(fails);
  // A failed write clears the cache, so the next read goes to the storage.
  await expect(secureStorage.set("USER_DATA", "{}")).rejects.toThrow("locked");
  write.mockRestore();
  const read = vi.spyOn(localStorage, "getItem").mockImplementation(fails);
  // The read rejects before sessionToken gets to its clean-up. isSignedIn reports that as false,
  // but nothing is deleted, which is why the same session counts again once reading works.
  expect(await isSignedIn()).toBe(false);
  expect(isNoReply(await ApiClient.httpGet("ethnicities").catch((reason) => reason))).toBe(true);
  read.mockRestore();
  expect(await isSignedIn()).toBe(true);

  // The first can't be parsed and the others carry no token. Each leads to a null token, and then
  // both the session and its marker are removed.
  for (const junk of ["{", "[]", '{"data":{"attributes":{}}}']) {
    await secureStorage.set("USER_DATA", junk);
    await deviceStorage.write("LOGGED_IN", "true");
    // After a corrupt sign-in, requests work without a token, so the user can sign in again.
    await ApiClient.httpGet("ethnicities");
    expect(service.requests.at(-1)?.headers).not.toHaveProperty("authorization");
    expect(await deviceStorage.has("USER_DATA")).toBe(false);
    expect(await deviceStorage.has("LOGGED_IN")).toBe(false);
  }
  // A marker without a session is enough to trigger the clean-up.
  await deviceStorage.write("LOGGED_IN", "true");
  expect(await isSignedIn()).toBe(false);
  expect(await deviceStorage.has("LOGGED_IN")).toBe(false);
});

test("what a full storage refuses holds until the app ends", async () => {
  await startApp();
  await deviceStorage.write("PROJECT_ID", "1");
  const write = vi.spyOn(localStorage, "setItem").mockImplementation(() => {
    throw new Error("QuotaExceededError");
  });
  // Both the first attempt and the retry through withRoom fail, so "2" is held in memory and hides
  // the "1" that is still stored.
  expect(await deviceStorage.write("PROJECT_ID", "2")).toBe(false);
  expect(await deviceStorage.read("PROJECT_ID")).toBe("2");
  write.mockRestore();
  // A successful write drops the value held in memory; otherwise the next read would still give
  // "2".
  expect(await deviceStorage.write("PROJECT_ID", "3")).toBe(true);
  expect(await deviceStorage.read("PROJECT_ID")).toBe("3");
  await deviceStorage.remove("PROJECT_ID");
  expect(await deviceStorage.read("PROJECT_ID")).toBeNull();
});

test("whoever signs out is signed out, also on a storage that gives nothing up", async () => {
  await startApp({ signedInAs: "mia" });
  await deviceStorage.write("PROJECT_ID", "1");
  vi.spyOn(localStorage, "removeItem").mockImplementation(() => {
    throw new Error("disk is full");
  });
  // Doesn't reject although the deletions fail: each key is remembered as null in memory, which
  // hides the value left in the storage.
  await deviceStorage.clear();
  expect(await isSignedIn()).toBe(false);
  expect(await deviceStorage.read("PROJECT_ID")).toBeNull();
  // Only removeItem is broken, so this write succeeds and lifts the remembered deletion.
  await deviceStorage.write("PROJECT_ID", "2");
  expect(await deviceStorage.read("PROJECT_ID")).toBe("2");
});

test("a new installation inherits no secrets, a sign-out leaves the remembered credentials and the place in a farewell", async () => {
  await startApp({ signedInAs: "mia" });
  await rememberedCredentials.write({ username: "mia@example.org", password: "lighthouse" });
  // Finds the INSTALLED marker and returns before it deletes anything.
  await forgetEarlierInstallation();
  expect(await isSignedIn()).toBe(true);

  await deviceStorage.write("PROJECT_ID", "1");
  await deviceStorage.write("FAREWELLS", { 7: "GoodByeMentee" });
  await deviceStorage.clear();
  expect(await deviceStorage.has("PROJECT_ID")).toBe(false);
  expect(await deviceStorage.read("FAREWELLS")).toEqual({ 7: "GoodByeMentee" });
  // Shows that clear() kept the INSTALLED marker too: without it, this call would delete the
  // remembered credentials.
  await forgetEarlierInstallation();
  expect(await rememberedCredentials.read()).toMatchObject({ password: "lighthouse" });

  // Reinstalled app: plain storage is empty, but the keychain of an iPhone keeps its values.
  localStorage.removeItem("INSTALLED");
  // LOGGED_IN is a secret key, so it stands for a value left in the keychain by the removed app.
  await deviceStorage.write("LOGGED_IN", "true");
  await forgetEarlierInstallation();
  expect(await deviceStorage.has("LOGGED_IN")).toBe(false);
  expect(await rememberedCredentials.read()).toEqual({});
});

test("no secret reaches the plain storage, the saved store, a log or a crash report", async () => {
  // Silences the console but records its calls, which are searched for secrets below.
  const logs = (["log", "warn", "error", "info"] as const).map((level) =>
    vi.spyOn(console, level).mockImplementation(() => {}),
  );
  const { service, dispatch, persistor } = await startApp({ signedInAs: "mia" });
  // Sends crash reports to the test service, where their bodies can be read.
  Object.assign(Config, { BUG_SNAG_API_KEY: "0".repeat(32), CRASH_REPORTS_URL: `${service.url}/crashes` });
  dispatch(userSignInInfo({ username: "mia@example.org", password: "lighthouse", rememberMe: true }));
  await dispatch(getProjects());
  await dispatch(getUserDetails());
  await setBugsnagMetaData();
  initBugsnag();
  service.next("GET", "users", { status: 401, body: { errors: [{ title: "Unauthorized" }] } });
  await dispatch(getProfileDetail()).catch(() => undefined);
  // Stands for an uncaught error, the one crash report awaited below.
  globalThis.dispatchEvent(Object.assign(new Event("error"), { error: new TypeError("Not a function") }));
  // The store has to be written out before localStorage is searched.
  await persistor.save();
  const crashes = () => service.requests.filter(({ path }) => path === "crashes").map(({ body }) => body);
  await vi.waitFor(() => expect(crashes()).toHaveLength(1));

  // Protected values share localStorage here under the prefix "secret:", so they are left out of
  // the search.
  const plain = Array.from({ length: localStorage.length }, (_, index) => localStorage.key(index) ?? "")
    .filter((key) => !key.startsWith("secret:"))
    .map((key) => localStorage.getItem(key));
  const token = service.records.sessions.all.at(-1)?.token ?? "";
  const seen = JSON.stringify([plain, crashes(), logs.map(({ mock }) => mock.calls.map(String))]);
  // Proves that the collected text holds real app data; the checks for absent secrets would pass
  // on an empty collection.
  expect(seen).toContain("Museum");
  expect(seen).not.toContain("lighthouse");
  expect(seen).not.toContain(token);
  // Makes sure that a real token was looked for, not the fallback for a missing one.
  expect(token).toHaveLength(32);
});
