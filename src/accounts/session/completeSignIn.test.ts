import { expect, onTestFinished, test, vi } from "vitest";
import { DEMONSTRATION_PASSWORD } from "../../../service/index.ts";
import { Abandoned } from "../../core/http";
import { onConfirm, onToast } from "../../core/messages";
import { getProjects, getUserDetails } from "../../core/project";
import { isSignedIn } from "../../core/session/authorization";
import { userSignInInfo } from "../../core/session/rememberedSignIn";
import { deviceStorage } from "../../core/storage";
import { Strings } from "../../core/texts";
import { startApp, unsentText } from "../../testing";
import { enter } from "./completeSignIn";

test("after a lost session only the same user finds what was left, unsent texts included", async () => {
  const { service, restart } = await startApp({ signedInAs: "mia" });
  let app = await restart();
  const signInAs = (name: string) =>
    app.dispatch(enter({ email_or_phone_number: `${name}@example.org`, password: DEMONSTRATION_PASSWORD }));
  await app.dispatch(getProjects());
  await app.dispatch(getUserDetails());
  app.dispatch({ type: "TEXT_WRITTEN", text: unsentText() });

  const left = [
    ["mia", 1, ["USER_DATA"]],
    // The phone may have lost more than the session.
    ["max", 0, ["USER_DATA", "LAST_USER"]],
  ] as const;
  for (const [name, texts, lost] of left) {
    await deviceStorage.remove(...lost);
    app = await app.restart();
    expect(await isSignedIn()).toBe(false);

    await signInAs(name);
    const { offlineMessageToSend, getUserDetail } = app.store.getState();
    expect(offlineMessageToSend.offlineStoredMessages).toHaveLength(texts);
    expect(getUserDetail.userDetailPayload !== null).toBe(texts > 0);
    expect(await deviceStorage.has("USER_DETAILS")).toBe(texts > 0);
    expect(await isSignedIn()).toBe(true);
  }

  // A signed-in user agrees that their session is replaced.
  const overtaken = (await deviceStorage.read("USER_DATA"))?.data?.id;
  onConfirm(({ answer }) => answer(false));
  await expect(signInAs("mia")).rejects.toBeInstanceOf(Abandoned);
  expect(service.records.sessions.find(overtaken)).toBeDefined();
  onConfirm(({ answer }) => answer(true));
  await signInAs("mia");
  expect(service.records.sessions.find(overtaken)).toBeUndefined();
});

test("credentials that somebody else has tried never stand under the name of the user who stays signed in", async () => {
  const { service, store, dispatch } = await startApp({ signedInAs: "mia" });
  const max = { username: "max@example.org", password: DEMONSTRATION_PASSWORD };
  const attempt = async () => {
    dispatch(userSignInInfo({ ...max, rememberMe: true }));
    await dispatch(enter({ email_or_phone_number: max.username, password: max.password })).catch(
      () => undefined,
    );
    expect(await isSignedIn()).toBe(true);
    expect(store.getState().userSignInInfoReducer.userData).toEqual({});
  };
  service.next("POST", "sessions", { status: 503 });
  await attempt();
  onConfirm(({ answer }) => answer(false));
  await attempt();
});

test("a phone that can't keep the session says so and signs nobody in", async () => {
  const { dispatch } = await startApp();
  const toasts: string[] = [];
  onTestFinished(onToast(({ text }) => toasts.push(text)));
  const setItem = vi.spyOn(localStorage, "setItem").mockImplementation(() => {
    throw new Error("full");
  });
  const who = { email_or_phone_number: "mia@example.org", password: DEMONSTRATION_PASSWORD };
  await expect(dispatch(enter(who))).rejects.toBeInstanceOf(Abandoned);
  setItem.mockRestore();
  expect(toasts).toEqual([Strings.APP_NOTICES.SOMETHING_WENT_WRONG]);
  expect(await isSignedIn()).toBe(false);
});
