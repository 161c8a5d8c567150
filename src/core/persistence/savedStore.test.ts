import { afterEach, expect, test, vi } from "vitest";
import { storage } from "../../platform/storage/storage";
import { startApp, unsentText } from "../../testing";
import { checkNetwork } from "../connectivity";
import { getProjects, getUserDetails, projectSwitcher } from "../project";
import { pause } from "../running";
import { userSignInInfo } from "../session/rememberedSignIn";
import { deviceStorage } from "../storage";

afterEach(() => vi.restoreAllMocks());

const lighthouse = { data: [{ id: "12", attributes: { display_name: "Lighthouse" } }] };
const projects = { projectSessionPayload: lighthouse, isConnectionProject: true };
const text = unsentText();
const when = { inserted_at: "2026-12-25T10:00:00Z", date: "2026-12-25" };
const history = Array.from({ length: 300 }, (_, index) => ({
  ...when,
  id: 300 - index,
  user_id: 7,
  channel_id: 4,
  body: `Message ${300 - index}`,
}));

const message = (id: number) => ({
  type: "LIVE_MESSAGE",
  channelId: 4,
  message: { ...when, id, user_id: 7, channel_id: 4, body: "" },
});
const open = { type: "OPEN_CHANNEL", channel: { channelId: 4, channelName: "Max" } };
const page = { type: "MESSAGES_PAGE", channelId: 4, messages: history, kind: "newest" };

test("the app comes back as it was, without what ended with it", async () => {
  const { store, dispatch, restart } = await startApp();
  dispatch({ type: "GET_PROJECTS_SUCCESS", ...projects });
  dispatch({ type: "GET_PROJECTS_FAIL", error: "Offline" });
  dispatch({ type: "GET_PROJECTS_REQUEST" });
  dispatch({ type: "ADD_ERROR_MESSAGE", error: "Not saved" });
  dispatch({ type: "TEXT_WRITTEN", text });
  dispatch(open);
  dispatch(page);
  await dispatch(checkNetwork({ isConnected: false }));
  dispatch(message(301));
  const before = store.getState();

  const again = (await restart()).store.getState();
  expect(again.getProjects).toEqual({ ...before.getProjects, fetching: false, error: undefined });
  for (const slice of ["offlineMessageToSend", "channelMessage", "checkNetwork"] as const) {
    expect(again[slice]).toEqual(before[slice]);
  }
  const { channels, currentChannelData } = again.channelMessage;
  expect(currentChannelData).toBe(channels?.[4]);
  expect(currentChannelData?.messages).toHaveLength(301);
  expect(again.errorHandler.error).toBeNull();
});

test("a live message writes little, however long the history is", async () => {
  const { dispatch, persistor } = await startApp();
  dispatch(open);
  dispatch(page);
  await persistor.save();
  const write = vi.spyOn(localStorage, "setItem");
  dispatch(message(301));
  await persistor.save();
  const written = write.mock.calls.map(([, value]) => value).join("");
  expect(written).toContain('"id":301');
  expect(written.length).toBeLessThan(JSON.stringify(history).length / 2);
});

test("each saved slice fails alone, and nothing unreadable is overwritten for that", async () => {
  const { dispatch, restart } = await startApp();
  dispatch({ type: "GET_PROJECTS_SUCCESS", ...projects });
  dispatch({ type: "TEXT_WRITTEN", text });
  dispatch(open);
  dispatch(page);
  await dispatch(checkNetwork({ isConnected: false }));
  const healthy = await restart();

  // Damaged JSON, a value of the wrong type, a slice that no longer exists, and a history with a missing part.
  localStorage.setItem("persist:root/getProjects/whole", '{"projectSess');
  localStorage.setItem("persist:root/checkNetwork/whole", "[1]");
  localStorage.setItem("persist:root/signIn/whole", '{"signInPayload":{}}');
  const keys = await storage.keys();
  await storage.removeMany(
    keys.filter((key) => key.startsWith("persist:root/channelMessage/4/")).slice(1, 2),
  );
  const damaged = (await healthy.restart()).store.getState();
  expect(damaged.getProjects.projectSessionPayload).toBeNull();
  expect(damaged.checkNetwork.isConnected).toEqual({ isConnected: true });
  expect(damaged.signIn.signInPayload).toBeNull();
  expect(damaged.offlineMessageToSend.offlineStoredMessages).toEqual([text]);
  const left = damaged.channelMessage.currentChannelData?.messages ?? [];
  expect(left.length).toBeLessThan(history.length);
  expect(left).toEqual(history.slice(0, left.length));

  // The storage fails during one start and works again during the next.
  const read = vi.spyOn(localStorage, "getItem").mockImplementation(() => {
    throw new Error("busy");
  });
  const busy = await healthy.restart();
  expect(busy.store.getState().offlineMessageToSend.offlineStoredMessages).toEqual([]);
  busy.dispatch({ type: "GET_PROJECTS_SUCCESS", ...projects });
  await busy.persistor.save();
  read.mockRestore();
  const after = (await busy.restart()).store.getState();
  expect(after.offlineMessageToSend.offlineStoredMessages).toEqual([text]);
  expect(after.getProjects.projectSessionPayload).toEqual(lighthouse);
});

test("a request that comes and goes writes nothing", async () => {
  const { dispatch, persistor } = await startApp();
  dispatch({ type: "GET_PROJECTS_SUCCESS", ...projects });
  await persistor.save();
  const write = vi.spyOn(localStorage, "setItem");
  dispatch({ type: "GET_PROJECTS_REQUEST" });
  await persistor.save();
  dispatch({ type: "GET_PROJECTS_FAIL", error: "Out of order" });
  await persistor.save();
  expect(write).not.toHaveBeenCalled();
});

/** Limits the storage to this many characters. */
function fillStorage(room: number) {
  const { setItem } = localStorage;
  const sizeOf = (key: string) => key.length + (localStorage.getItem(key)?.length ?? -key.length);
  const taken = () =>
    Array.from({ length: localStorage.length }, (_, place) => sizeOf(localStorage.key(place) ?? ""));
  const sum = () => taken().reduce((one, other) => one + other, 0);
  const limit = sum() + room;
  return vi.spyOn(localStorage, "setItem").mockImplementation((key, value) => {
    if (sum() - sizeOf(key) + key.length + value.length > limit) throw new Error("QuotaExceededError");
    setItem(key, value);
  });
}

test("on a full phone old messages make room for unsent texts, and for what comes after them", async () => {
  const told = vi.fn();
  const { dispatch, persistor, restart, store } = await startApp({ onSaveFailure: told });
  for (const channelId of [5, 4]) {
    dispatch({ type: "OPEN_CHANNEL", channel: { channelId, channelName: "Max" } });
    dispatch({ ...page, channelId });
  }
  await persistor.save();
  fillStorage(10);
  dispatch({ type: "TEXT_WRITTEN", text });
  await persistor.save();
  dispatch(message(301));
  dispatch({ type: "GET_PROJECTS_SUCCESS", ...projects });
  const before = (await restart()).store.getState();
  expect(before.offlineMessageToSend.offlineStoredMessages).toEqual([text]);
  expect(before.getProjects.projectSessionPayload).toEqual(lighthouse);
  const { channels } = before.channelMessage;
  expect(channels?.[4]?.messages).toEqual([expect.objectContaining({ id: 301 }), ...history]);
  expect(channels?.[5]?.messages).toEqual(history.slice(0, 15));
  expect(store.getState().channelMessage).toEqual(before.channelMessage);
  expect(told).not.toHaveBeenCalled();
});

test("there is room for a text as long as the phone holds anything that the server has as well", async () => {
  const { dispatch, persistor, restart } = await startApp();
  const long = { data: [{ id: "12", attributes: { display_name: "Lighthouse".repeat(100) } }] };
  dispatch({ type: "GET_PROJECTS_SUCCESS", projectSessionPayload: long });
  await persistor.save();
  fillStorage(0);
  dispatch({ type: "TEXT_WRITTEN", text });
  expect((await restart()).store.getState().offlineMessageToSend.offlineStoredMessages).toEqual([text]);
});

test("whoever can't be helped is told once for each text, and all is saved when there is room again", async () => {
  const told = vi.fn();
  const { dispatch, persistor, restart } = await startApp({ onSaveFailure: told });
  const write = vi.spyOn(localStorage, "setItem").mockImplementation(() => {
    throw new Error("QuotaExceededError");
  });
  const texts = [text, { ...text, key: "2" }];
  for (const [place, each] of texts.entries()) {
    dispatch({ type: "TEXT_WRITTEN", text: each });
    await persistor.save();
    dispatch(message(301 + place));
    dispatch({ type: "GET_PROJECTS_SUCCESS", ...projects });
    await persistor.save();
    expect(told).toHaveBeenCalledTimes(place + 1);
  }

  write.mockRestore();
  const state = (await restart()).store.getState();
  expect(state.offlineMessageToSend.offlineStoredMessages).toEqual(texts);
  expect(state.getProjects.projectSessionPayload).toEqual(lighthouse);
});

test("what is cleared from the device doesn't come back with a save under way, and is saved when put back", async () => {
  const { dispatch, persistor, restart } = await startApp();
  const userData = { username: "mia@example.org", fullName: "Mia" };
  dispatch(userSignInInfo(userData));
  await persistor.save();

  dispatch({ type: "GET_PROJECTS_SUCCESS", ...projects });
  const { setMany } = storage;
  const write = vi.spyOn(storage, "setMany").mockImplementation(async (entries) => {
    await pause(0.05);
    await setMany(entries);
  });
  await Promise.all([persistor.save(), deviceStorage.clear()]);
  expect((await storage.keys()).filter((key) => key.startsWith("persist:"))).toEqual([]);
  write.mockRestore();

  dispatch(userSignInInfo(userData));
  expect((await restart()).store.getState().userSignInInfoReducer.userData.fullName).toBe("Mia");
});

test("a reset empties everything but what still has to be sent, also after a restart", async () => {
  const { store, dispatch, restart } = await startApp({ signedInAs: "mia" });
  const initial = store.getState();
  await dispatch(getProjects());
  await dispatch(getUserDetails());
  dispatch({ type: "TEXT_WRITTEN", text });
  dispatch({ type: "ADD_ERROR_MESSAGE", error: "Old" });
  dispatch(userSignInInfo({ username: "mia@example.org", password: "secret", rememberMe: true }));

  dispatch(projectSwitcher());
  // Twice in a row: after the first switch no project is loaded that could supply the user's name.
  dispatch(projectSwitcher());
  const switched = store.getState();
  const unchanged = ["getProjects", "getUserDetail", "errorHandler", "channelMessage"] as const;
  for (const slice of unchanged) expect(switched[slice]).toEqual(initial[slice]);
  expect(switched.deepLinkHandler.disableDeepLink).toBe(true);
  expect(switched.offlineMessageToSend.offlineStoredMessages).toEqual([text]);
  const remembered = { username: "mia@example.org", password: "secret", rememberMe: true, fullName: "Mia" };
  expect(switched.userSignInInfoReducer.userData).toMatchObject({ ...remembered, type: "users" });

  const again = await restart();
  expect(again.store.getState().offlineMessageToSend.offlineStoredMessages).toEqual([text]);
  expect(again.store.getState().userSignInInfoReducer.userData).toMatchObject(remembered);

  const invitationData = { data: { id: "7" } };
  again.dispatch({ type: "LOGOUT_SUCCESS", logoutData: { invitationData } });
  const out = (await again.restart()).store.getState();
  for (const slice of [...unchanged, "offlineMessageToSend"] as const)
    expect(out[slice]).toEqual(initial[slice]);
  expect(again.store.getState().checkProjectToken.projectInvitationData).toBe(invitationData);
});
