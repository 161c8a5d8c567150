import { expect, test } from "vitest";
import { startApp } from "../../testing";
import { keptText, preserveMessageText, updatePreservedMessageText } from "./keptTexts";

test("half-written texts come back, each in its channel, after a restart", async () => {
  const { dispatch, restart } = await startApp();
  await dispatch(preserveMessageText({ channelId: 12, message: "Dear" }));
  await dispatch(preserveMessageText({ channelId: 7, message: "Hi" }));
  await dispatch(preserveMessageText({ channelId: 12, message: "Dear Max" }));
  const { store } = await restart();
  await store.dispatch(updatePreservedMessageText());
  const texts = [12, 7, 8].map((channelId) => keptText(channelId)(store.getState()));
  expect(texts).toEqual(["Dear Max", "Hi", ""]);
});
