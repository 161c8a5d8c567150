import { expect, test } from "vitest";
import { projectSwitcher } from "../../core/project";
import { deviceStorage } from "../../core/storage";
import { startApp } from "../../testing";
import { articlesPicked } from "../chat/composer/articleLinks";
import {
  keptText,
  preserveMessageText,
  savePreservedMessageText,
  updatePreservedMessageText,
} from "./keptTexts";

test("half-written texts outlast a switch of projects and a restart, each in its channel, but no sign-out", async () => {
  const { dispatch, restart } = await startApp();
  dispatch(preserveMessageText({ channelId: 12, message: "Dear" }));
  dispatch(preserveMessageText({ channelId: 7, message: "Hi" }));
  dispatch(projectSwitcher());
  dispatch(preserveMessageText({ channelId: 12, message: "Dear Max" }));
  // What a message box does when it goes.
  await dispatch(savePreservedMessageText());
  const { store } = await restart();
  await store.dispatch(updatePreservedMessageText());
  const texts = () => [12, 7, 8].map((channelId) => keptText(channelId)(store.getState()));
  expect(texts()).toEqual(["Dear Max", "Hi", ""]);

  store.dispatch({ type: "LOGOUT_SUCCESS" });
  await deviceStorage.clear();
  await store.dispatch(savePreservedMessageText());
  expect(await deviceStorage.read("ASYNC_PRESERVED_MESSAGE_TEXT")).toBeNull();
  expect(texts()).toEqual(["", "", ""]);
});

test("an article that is put back leaves the text, the last one too", async () => {
  const { dispatch, store } = await startApp();
  dispatch(preserveMessageText({ channelId: 12, message: "Hi" }));
  const texts = ["", "Read A\n", "Read A\nRead B\n", "Read B\n", ""].map((picked, place, all) => {
    dispatch(articlesPicked(12, all[place - 1] ?? "", picked));
    return keptText(12)(store.getState());
  });
  expect(texts).toEqual(["Hi", "Hi\nRead A", "Hi\nRead A\nRead B", "Hi\nRead B", "Hi"]);
});
