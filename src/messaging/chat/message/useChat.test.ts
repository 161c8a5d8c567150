/*
 * Runs the app's store as a signed-in mentee and checks the object that chat rows share. Projects,
 * user, channels and members are loaded before a channel is opened, because openChat reads its
 * values from what they leave in the store.
 */
import { expect, test } from "vitest";
import { getProjects, getUserDetails } from "../../../core/project";
import { startApp } from "../../../testing";
import { channelsUser, currentChannel, getChannels, getChannelsName, openChannel } from "../../data";
import { openChat } from "./useChat";

test("rows know who talks where, and stay as they are while messages come", async () => {
  const { store, dispatch } = await startApp({ signedInAs: "mia" });
  await dispatch(getProjects());
  await dispatch(getUserDetails());
  await dispatch(getChannels());
  await dispatch(channelsUser());
  const conversation = getChannelsName(store.getState())?.find(
    ({ channelType }) => channelType === "mentoring",
  );
  if (!conversation) throw new Error("Mia has a mentor");
  dispatch(openChannel(conversation, { afterwards: () => undefined }));

  const chat = openChat(store.getState());
  expect(chat).toMatchObject({
    viewerRole: "mentee",
    channelType: "mentoring",
    moderation: "default",
    hasBadges: true,
  });
  // authorOf takes a number while viewerId is a string; both end up as the same string key.
  expect(chat.authorOf(Number(chat.viewerId)).name).toContain("Mia");
  expect(chat.authorOf(0)).toEqual({});

  const message = {
    id: 1,
    body: "Hello",
    channel_id: conversation.channelId,
    inserted_at: "2024-03-05T12:00:00Z",
  };
  dispatch({ type: "LIVE_MESSAGE", channelId: conversation.channelId, message });
  // Proves that the message reached the open channel; otherwise the identity check below could
  // pass without testing anything.
  expect(currentChannel(store.getState())?.messages).toHaveLength(1);
  expect(openChat(store.getState())).toBe(chat);
});
