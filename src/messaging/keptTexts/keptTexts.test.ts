import { expect, test } from "vitest";
import { projectSwitcher } from "../../core/project";
import { deviceStorage } from "../../core/storage";
import { startApp } from "../../testing";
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
  // The message box does this when it unmounts.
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
