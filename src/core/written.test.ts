/*
 * Runs drafts through the app's store: written, saved across restarts, sent, refused and
 * discarded. A single draft name is used throughout, since the hard case is two users whose drafts
 * share a name.
 */
import { expect, test } from "vitest";
import { startApp } from "../testing";
import { projectSwitcher } from "./project";
import { sendWritten, write } from "./written";

const empty = { text: "", picture: null as object | null };
const note = "note on 7";

test("what is being written outlasts the app and a switch of projects, but for files that are gone", async () => {
  const { store, dispatch, restart } = await startApp();
  // A string `url` together with a string `format` is what marks a value as a picked file when
  // drafts are loaded.
  const picture = { url: "file:///picked.png", format: "image/png" };
  dispatch(write(note, empty, { text: "Half a", picture }));
  dispatch(projectSwitcher());
  expect(store.getState().written.texts[note]?.values).toEqual({ text: "Half a", picture });
  const again = await restart();
  // The picture is dropped on loading because its file doesn't exist; the text beside it stays.
  expect(again.store.getState().written.texts[note]?.values).toEqual({ text: "Half a" });
  // Changing the form back to its initial values discards the draft.
  again.dispatch(write(note, empty, { text: "" }));
  expect((await again.restart()).store.getState().written.texts).toEqual({});
});

test("what has arrived is gone, and nothing else: neither what was refused nor what the next user writes", async () => {
  const { store, dispatch } = await startApp();
  const kept = () => store.getState().written.texts[note];
  dispatch(write(note, empty, { text: "Dear" }));
  // The error reaches the caller unchanged, while the draft is kept and marked as failed.
  await expect(dispatch(sendWritten(note, empty, () => Promise.reject("offline")))).rejects.toBe("offline");
  expect(kept()).toMatchObject({ values: { text: "Dear" }, hasFailed: true });

  // Keeps the promise's `resolve`, so that the request stays open until the test answers it after
  // the sign-out.
  let answer = (_: string) => {};
  const sending = dispatch(
    sendWritten(note, empty, () => new Promise<string>((resolve) => (answer = resolve))),
  );
  // Refused before anything is dispatched, so the first attempt remains the current one.
  await expect(dispatch(sendWritten(note, empty, async () => "twice"))).rejects.toThrow("on its way");
  dispatch({ type: "LOGOUT_SUCCESS" });
  dispatch(write(note, empty, { text: "Somebody else's" }));
  answer("arrived");
  expect(await sending).toBe("arrived");
  // The late answer carries the old attempt, which is no longer the one recorded under this name,
  // so the reducer leaves the new draft alone.
  expect(kept()?.values).toMatchObject({ text: "Somebody else's" });

  // Any result except `false` counts as sent and deletes the draft.
  await dispatch(sendWritten(note, empty, async () => true));
  expect(kept()).toBeUndefined();
});
