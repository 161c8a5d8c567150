import { expect, test } from "vitest";
import { DEMONSTRATION_PASSWORD } from "../../../service/index.ts";
import { checkNetwork } from "../../core/connectivity";
import { onConfirm } from "../../core/messages";
import { getProjects, getUserDetails } from "../../core/project";
import { pause } from "../../core/running";
import { isSignedIn } from "../../core/session/authorization";
import { userSignInInfo } from "../../core/session/rememberedSignIn";
import type { AppDispatch, Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";
import { Strings } from "../../core/texts";
import { sendWritten, write } from "../../core/written";
import { socketConnect, unreadNotifications } from "../../messaging/data";
import { startApp, unsentText } from "../../testing";
import { enter } from "./completeSignIn";
import { logOut, signOut } from "./signOut";

const openProject = async (dispatch: AppDispatch) => {
  await dispatch(getProjects());
  await dispatch(getUserDetails());
};

const gone = { errors: [{ title: "Gone" }] };

test.each([
  { reply: { status: 204 }, ends: true },
  { reply: { status: 200, body: { data: null } }, ends: true },
  { reply: { status: 401, body: gone }, ends: true },
  { reply: { status: 404, body: gone }, ends: true },
  { reply: { status: 500, body: gone }, ends: false, message: "Gone" },
  { reply: { cut: true }, ends: false, message: Strings.NETWORK_ERROR },
])("after $reply the user is signed out: $ends", async ({ reply, ends, message = null }) => {
  const { service, store, dispatch } = await startApp({ signedInAs: "mia" });
  await openProject(dispatch);
  service.next("DELETE", "sessions", reply);
  const outcome = dispatch(logOut());
  expect(store.getState().logOut.fetching).toBe(true);
  await outcome.catch(() => undefined);

  const keys = ["USER_DATA", "LOGGED_IN", "PROJECT_ID", "USER_DETAILS"] as const;
  const kept = await Promise.all(keys.map((key) => deviceStorage.has(key)));
  expect(kept).toEqual(keys.map(() => !ends));
  const { logOut: slice, errorHandler, getUserDetail } = store.getState();
  expect(slice.fetching).toBe(false);
  expect(errorHandler.error).toBe(message);
  expect(getUserDetail.userDetailPayload === null).toBe(ends);
});

test("a device without a readable sign-in can always be signed out", async () => {
  const { store, dispatch } = await startApp({ signedInAs: "mia" });
  await deviceStorage.remove("USER_DATA");
  await dispatch(logOut());
  expect(await deviceStorage.has("LOGGED_IN")).toBe(false);
  expect(store.getState().errorHandler.error).toBeNull();
});

test("what outlives a sign-out: a remembered user whom the app knew, and the invitation of its own link", async () => {
  const remembered = { username: "mia@example.org", password: "secret-pass", rememberMe: true };
  const invitationData = { data: { id: "1", attributes: { email: "nell@example.org" } } };
  for (const isKnown of [true, false]) {
    const { store, dispatch } = await startApp({ signedInAs: "mia" });
    dispatch(userSignInInfo(remembered));
    if (isKnown) await openProject(dispatch);
    await dispatch(logOut(undefined, { screen: "LoginScreen", invitationData }));
    const { userSignInInfoReducer, checkProjectToken, logOut: slice } = store.getState();
    expect(userSignInInfoReducer.userData.rememberMe).toBe(isKnown);
    expect(userSignInInfoReducer.userData.fullName).toBe(isKnown ? "Mia" : "");
    expect(checkProjectToken.projectInvitationData).toEqual(invitationData);
    expect(slice.logoutData?.screen).toBe("LoginScreen");

    await dispatch(logOut());
    expect(store.getState().checkProjectToken.projectInvitationData).toBeNull();
  }
});

const writeText = () => ({ type: "TEXT_WRITTEN", text: unsentText() });

test("whoever has unsent texts is told how many, and leaves without them only when they want to", async () => {
  const { store, dispatch } = await startApp({ signedInAs: "mia" });
  await dispatch(checkNetwork({ isConnected: false }));
  for (let count = 0; count < 2; count++) dispatch(writeText());
  const asked: string[] = [];
  for (const wantsTo of [false, true]) {
    onConfirm(({ text, answer }) => {
      asked.push(text);
      answer(wantsTo);
    });
    await dispatch(signOut()).catch(() => undefined);
    expect(await isSignedIn()).toBe(!wantsTo);
    expect(store.getState().offlineMessageToSend.offlineStoredMessages).toHaveLength(wantsTo ? 0 : 2);
  }
  expect(asked).toEqual([expect.stringContaining("2"), expect.stringContaining("2")]);
});

test.each([
  write("note on 7", { text: "" }, { text: "Half a" }),
  write("profile of 7", { changes: {} }, { changes: { messageNotifications: false } }),
  { type: "PRESERVE_MESSAGE_TEXT", message: [{ channelId: 4, message: "Dear Max" }] },
])("whoever has only begun to write is asked, too", async (begin) => {
  const { dispatch } = await startApp({ signedInAs: "mia" });
  dispatch(begin as Thunk);
  onConfirm(({ text, answer }) => answer(!text.includes("begun to write")));
  await dispatch(signOut()).catch(() => undefined);
  expect(await isSignedIn()).toBe(true);
});

test("nobody is asked about a blank draft, or about one that arrives while they sign out", async () => {
  const { dispatch } = await startApp({ signedInAs: "mia" });
  const empty = { text: "", ticked: [] as string[] };
  for (const ticked of [["12"], []]) dispatch(write("answer to 7", empty, { ticked }));
  dispatch(write("mentor profile 9", { changes: {}, reached: 0 }, { reached: 2 }));
  dispatch({ type: "PRESERVE_MESSAGE_TEXT", message: [{ channelId: 4, message: " " }] });
  dispatch(write("post in 8", empty, { text: "With cards" }));
  dispatch(sendWritten("post in 8", empty, () => pause(0.3)));
  onConfirm(({ answer }) => answer(false));
  await dispatch(signOut());
  expect(await isSignedIn()).toBe(false);
});

test.each([undefined, { cut: true }, { status: 504, malformed: true }])(
  "whose session has ended elsewhere, or by a sign-out whose answer was lost, signs in anew and finds all that is written: %j",
  async (answer) => {
    const { service, store, dispatch, restart } = await startApp({ signedInAs: "mia" });
    // The phone couldn't note it at the sign-in.
    await deviceStorage.remove("LAST_USER");
    // A single 401 isn't enough to end the session.
    service.next("GET", "v2/projects", { status: 401, body: gone });
    await dispatch(getProjects()).catch(() => undefined);
    if (answer) {
      // Applies to all attempts: some platforms retry by themselves when a connection breaks.
      service.disturb(({ method }) => (method === "DELETE" ? { ...answer, takesEffect: true } : undefined));
      await dispatch(logOut()).catch(() => undefined);
      service.disturb();
    } else for (const { id } of service.records.sessions.all) service.records.sessions.remove(id);
    expect(await isSignedIn()).toBe(true);

    await dispatch(checkNetwork({ isConnected: false }));
    dispatch(writeText());
    dispatch(write("note on 7", { text: "" }, { text: "Half a" }));
    await deviceStorage.write("ASYNC_PRESERVED_MESSAGE_TEXT", [{ channelId: 4, message: "Dear Max" }]);
    await dispatch(checkNetwork({ isConnected: true }));
    await dispatch(getProjects()).catch(() => undefined);
    await expect.poll(() => store.getState().logOut.logoutData).toBeDefined();
    await expect.poll(isSignedIn).toBe(false);
    expect(await deviceStorage.read("LAST_USER")).toBe(String(service.as("Mia").user.id));

    const again = await restart();
    for (const [name, count] of [
      ["mia", 1],
      ["max", 0],
    ] as const) {
      await deviceStorage.remove("USER_DATA", "LOGGED_IN");
      await again.dispatch(
        enter({ email_or_phone_number: `${name}@example.org`, password: DEMONSTRATION_PASSWORD }),
      );
      const { offlineMessageToSend, written } = again.store.getState();
      expect(offlineMessageToSend.offlineStoredMessages).toHaveLength(count);
      expect(Object.keys(written.texts)).toHaveLength(count);
      expect(await deviceStorage.has("ASYNC_PRESERVED_MESSAGE_TEXT")).toBe(count > 0);
    }
  },
);

test("the next user of the phone hears what is theirs", async () => {
  const { service, store, dispatch } = await startApp();
  const unread = () => unreadNotifications(store.getState());
  for (const name of ["mia", "max"]) {
    await dispatch(enter({ email_or_phone_number: `${name}@example.org`, password: DEMONSTRATION_PASSWORD }));
    await dispatch(socketConnect(service.records.projects.first({ name: "Lighthouse" })?.id ?? 0));
    const before = unread();
    const hear = () => {
      service.notify(name, "Lighthouse", "approved_message", "");
      return unread();
    };
    await expect.poll(hear).not.toBe(before);
    await dispatch(logOut());
  }
});
