import { expect, test } from "vitest";
import { getProjects, getUserDetails } from "../../core/project";
import { userSignInInfo } from "../../core/session/rememberedSignIn";
import type { AppDispatch } from "../../core/state";
import { deviceStorage } from "../../core/storage";
import { Strings } from "../../core/texts";
import { startApp } from "../../testing";
import { logOut } from "./signOut";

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
