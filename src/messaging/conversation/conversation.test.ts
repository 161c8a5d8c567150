/*
 * Runs the messaging code against a simulated service, from signing in to what the service has
 * stored in the end. Most tests follow one pattern: open a channel, break the connection or make
 * the service refuse, write something, restore the service, then poll until the outbox, the open
 * channel and the service's records agree. The central promise is that a text is neither lost nor
 * stored twice. Delivery and reconnecting go on in the background, hence the polling instead of
 * single checks.
 */
import { expect, onTestFinished, test, vi } from "vitest";
import { getSelectedProject, getUserDetails, projectSwitcher } from "../../core/project";
import { pause, within } from "../../core/running";
import { startApp } from "../../testing";
import { openChat } from "../chat/message/useChat";
import { enterConversation } from "../chat/opening/enterConversation";
import {
  channelItems,
  channelsUser,
  currentChannel,
  displayChannelItems,
  getChannels,
  getChannelsName,
  joinChannel,
  loadOlderMessages,
  networkChanged,
  openChannel,
  reportMessage,
  sendBeforeSignOut,
  sendMessage,
  socketDisconnect,
  unreadNotifications,
} from "../data";
import { deliverOutbox } from "../outbox/delivery";
import { isSeen, outbox, textsRemoved, textWritten, unconfirmedTexts } from "../outbox/outbox";
import { newText, type UnconfirmedText } from "../outbox/outboxMessage";
import type { ChannelItem } from "../records";
import { isVisited } from "../socket/visitChannel";
import { noteShown } from "./history";
import { sendAgain } from "./sendMessage";

/**
 * New connections are refused before the present ones are dropped, or the app could reconnect in
 * between. Only then is the app told that it is offline. Tests that skip this last step leave the
 * app believing it is online.
 */
async function goOffline({
  service,
  dispatch,
}: Pick<Awaited<ReturnType<typeof startApp>>, "service" | "dispatch">) {
  service.refuseConnections();
  service.dropConnections();
  await dispatch(networkChanged({ isConnected: false }));
}

/**
 * Signs in and loads the project, the user and the channel list, in that order. The list is built
 * from names read out of the state, so the channels must have arrived before `displayChannelItems`
 * runs.
 */
async function startChatting(signedInAs: string) {
  const app = await startApp({ signedInAs });
  const { dispatch, service, store } = app;
  // `socketDisconnect` takes no store: the socket belongs to the module and would stay open into
  // the next test.
  onTestFinished(socketDisconnect);
  await dispatch(networkChanged({ isConnected: true }));
  await dispatch(getSelectedProject(service.records.projects.first({ name: "Lighthouse" })?.id));
  await dispatch(getUserDetails());
  await Promise.all([dispatch(getChannels()), dispatch(channelsUser())]);
  await dispatch(displayChannelItems(getChannelsName(store.getState())));

  const state = store.getState;
  return {
    ...app,
    state,
    idOf: (name: string) => service.as(signedInAs).channel(name).id,
    // Makes the channel current at once, then resolves with the outcome of joining: "loaded",
    // "empty" or "unanswered". A test that doesn't await it can act while the join is still going
    // on.
    async open(name: string) {
      const id = service.as(signedInAs).channel(name).id;
      const channel = channelItems(state())?.find(({ channelId }) => channelId === id);
      if (!channel) throw new Error(`${name} isn't listed`);
      dispatch(openChannel(channel, { afterwards: () => undefined }));
      return dispatch(joinChannel(channel));
    },
    // Messages are held newest first, so index 0 is the latest one. The service's records in
    // `stored` run the other way, with the latest at the end.
    newest: (count = 1) => (currentChannel(state())?.messages ?? []).slice(0, count).map(({ body }) => body),
    unread: (id: number) =>
      channelItems(state())?.find(({ channelId }) => channelId === id)?.notificationCount,
    stored: (name: string) => {
      const channel_id = service.as(signedInAs).channel(name).id;
      return service.records.messages.where({ channel_id }).map(({ body }) => body);
    },
  };
}

test("what others write elsewhere changes neither the open channel nor where one's own messages go", async () => {
  const mia = await startChatting("mia");
  // Opened first and then left, so that the message written there later arrives for a channel that
  // is no longer the current one.
  await mia.open("Everybody");
  await mia.open("Mia and Max");
  mia.service.as("max").write("Everybody", "Hello everybody");
  await expect.poll(() => mia.unread(mia.idOf("Everybody"))).toBe(1);

  expect(mia.dispatch(sendMessage({ text: " Hello Max " }))).toBe(true);
  // The text is trimmed, and has the id -1 as long as the server hasn't confirmed it.
  expect(unconfirmedTexts(mia.state())).toMatchObject([{ body: "Hello Max", id: -1 }]);
  await expect.poll(() => mia.newest()).toEqual(["Hello Max"]);
  expect(unconfirmedTexts(mia.state())).toEqual([]);
  expect(mia.stored("Everybody").at(-1)).toBe("Hello everybody");
  mia.service.notify("mia", "Lighthouse", "approved_message", "");
  await expect.poll(() => unreadNotifications(mia.state())).toBeGreaterThan(30);
});

test("after a lost connection everything is there that was written meanwhile, on both sides", async () => {
  const mia = await startChatting("mia");
  await mia.open("Mia and Max");
  await mia.dispatch(loadOlderMessages());
  // `toContain` compares by identity, so this very object has to survive the reconnect, not just
  // an equal copy of it.
  const oldest = currentChannel(mia.state())?.messages.at(-1);

  mia.service.refuseConnections();
  mia.service.dropConnections();
  mia.dispatch(sendMessage({ text: "Are you there?" }));
  mia.service.as("max").write("Mia and Max", "Yes!");
  mia.service.refuseConnections(false);
  // Sorted because either message may be stored first; only their presence matters.
  await expect.poll(() => mia.newest(2).sort(), { timeout: 4000 }).toEqual(["Are you there?", "Yes!"]);
  expect(unconfirmedTexts(mia.state())).toEqual([]);
  expect(mia.stored("Mia and Max").filter((body) => body === "Are you there?")).toHaveLength(1);
  // The loaded history stays, and so does the scroll position.
  expect(currentChannel(mia.state())?.messages).toContain(oldest);
});

test("whoever scrolls back before the newest messages have come finds no gap", async () => {
  const mia = await startChatting("mia");
  for (let count = 0; count < 80; count++) mia.service.as("max").write("Mia and Max", `Text ${count}`);
  await mia.open("Mia and Max");
  await mia.dispatch(loadOlderMessages());
  await mia.open("Everybody");

  // Deliberately not awaited: the request for older messages below has to race with the join.
  const opening = mia.open("Mia and Max");
  // Gives pending input and output a turn between two tries, which a loop of promises alone might
  // not do.
  const pause = () => new Promise((resolve) => setImmediate(resolve));
  while ((await mia.dispatch(loadOlderMessages())) === "unanswered") await pause();
  await opening;
  const shown = mia.newest(100);
  // The shown messages must be an unbroken run from the newest backwards. If 60 are shown, they
  // have to be the 60 newest in the store; a gap would shift everything after it.
  expect(shown).toEqual(mia.stored("Mia and Max").toReversed().slice(0, shown.length));
});

test("a file goes out even when its connection broke and its channel was left", async () => {
  const mia = await startChatting("mia");
  await mia.open("Mia and Max");
  mia.service.refuseConnections();
  mia.service.dropConnections();
  const file = { id: "tavora-assets/1.png", filename: "1.png", format: "image/png", size: 1 };
  // Only "Look" carries the file. "Nice?" is plain text, and still has to be stored after it.
  for (const text of ["Look", "Nice?"])
    mia.dispatch(sendMessage({ text, file: text === "Look" ? file : undefined }));
  mia.service.refuseConnections(false);
  await mia.open("Everybody");
  await expect.poll(() => outbox(mia.state()), { timeout: 4000 }).toEqual([]);
  expect(mia.stored("Mia and Max").slice(-2)).toEqual(["Look", "Nice?"]);
});

test("texts written offline go out in one request, by channel, when the phone is online again", async () => {
  const mia = await startChatting("mia");
  await goOffline(mia);
  const names = ["Everybody", "Mia and Max", "Everybody"];
  for (const [index, name] of names.entries()) {
    // Joining fails offline, yet the channel becomes the current one, which is enough for
    // `sendMessage` to accept a text.
    expect(await mia.open(name)).toBe("unanswered");
    expect(mia.dispatch(sendMessage({ text: `Text ${index}` }))).toBe(true);
  }
  // A file without words isn't accepted offline, so it must not appear in the request checked
  // below.
  expect(mia.dispatch(sendMessage({ text: "", file: { id: "1" } }))).toBe(false);
  mia.service.refuseConnections(false);
  // The restarted app has a new store, so the texts can reach the server only if they were saved
  // on the device.
  const restarted = await mia.restart();
  // Reported as offline first, so that the next line is a real change to online.
  await restarted.dispatch(networkChanged({ isConnected: false }));
  await restarted.dispatch(networkChanged({ isConnected: true }));

  expect(outbox(restarted.store.getState())).toEqual([]);
  const posts = mia.service.requests.filter(({ path }) => path === "offline_messages");
  expect(posts).toHaveLength(1);
  const [both, everybody] = [mia.idOf("Mia and Max"), mia.idOf("Everybody")];
  // Texts 0 and 2 share a channel and are grouped in the order of writing. Text 1 is alone in its
  // channel but was written second of all, hence its `sequence_id` of 2: the count runs across
  // channels.
  expect(posts[0]?.body).toMatchObject({
    data: {
      type: "offine_messages",
      attributes: {
        project_id: expect.any(Number),
        messages: [
          { channel_id: both, channel_messages: [{ body: "Text 1", sequence_id: 2 }] },
          { channel_id: everybody, channel_messages: [{ body: "Text 0" }, { body: "Text 2" }] },
        ],
      },
    },
  });
});

test("a text that the server took isn't posted again when only its answer was lost", async () => {
  const mia = await startChatting("mia");
  // With the service's own filter for repeats switched off, a second post would be stored again.
  mia.service.filterRepeatedOutboxes = false;
  await mia.open("Everybody");
  await goOffline(mia);
  // The two equal texts are the hard case: one stored "ok" must not count as the copy of both.
  for (const text of ["ok", "ok", "Bye"]) mia.dispatch(sendMessage({ text }));
  // The service stores the texts, but the connection is cut before it answers, so the app can't
  // tell this from a failure.
  mia.service.next("POST", "offline_messages", { cut: true, takesEffect: true });
  mia.service.refuseConnections(false);
  await mia.dispatch(networkChanged({ isConnected: true }));
  await expect.poll(() => outbox(mia.state()), { timeout: 5000 }).toEqual([]);
  expect(mia.stored("Everybody").slice(-3)).toEqual(["ok", "ok", "Bye"]);
});

test("a text that the server wouldn't hear for want of a sign-in isn't looked for before it goes out", async () => {
  const mia = await startChatting("mia");
  await mia.open("Everybody");
  await goOffline(mia);
  mia.open("Everybody");
  mia.dispatch(sendMessage({ text: "Hello again" }));
  // A 401 is a clear answer: nothing was stored. Were the text treated as doubtful, the app would
  // ask for messages first, and those requests get lost here, so the text would not arrive in
  // time.
  mia.service.next("POST", "offline_messages", { status: 401 });
  mia.service.loseEvents("get_messages");
  mia.service.refuseConnections(false);
  mia.dispatch(networkChanged({ isConnected: true }));
  await expect.poll(() => mia.stored("Everybody").at(-1), { timeout: 3000 }).toBe("Hello again");
});

test("whoever asks for older messages doesn't wait for the next try to connect", async () => {
  const mia = await startChatting("mia");
  // Fixes whatever part chance plays in the pauses between tries, so that the timing is the same
  // in each run.
  vi.spyOn(Math, "random").mockReturnValue(1);
  onTestFinished(() => void vi.restoreAllMocks());
  await mia.open("Mia and Max");
  mia.service.refuseConnections();
  mia.service.dropConnections();
  // Long enough for several tries to fail, which makes the pause before the next one outlast the
  // two seconds allowed below.
  await pause(3.2);
  mia.service.refuseConnections(false);
  const known = mia.newest(100).length;
  // The automatic retry would come only after three seconds.
  expect(await within(2, mia.dispatch(loadOlderMessages()))).toBe("loaded");
  expect(mia.newest(100).length).toBeGreaterThan(known);
});

test("what a moderator hides while the connection is lost is hidden on the screen afterwards", async () => {
  const mia = await startChatting("mia");
  await mia.open("Mia and Max");
  // Two older pages, so that there is a message at index 40, well behind the newest.
  for (let page = 0; page < 2; page++) await mia.dispatch(loadOlderMessages());
  const messageOnScreen = () => currentChannel(mia.state())?.messages[40];
  const onScreen = messageOnScreen();
  if (!onScreen) throw new Error("There is too little history");
  // Reports the message as visible, as the list on the screen would.
  noteShown([onScreen]);
  await goOffline(mia);
  mia.service.decline(onScreen.id, "Rude");
  mia.service.refuseConnections(false);
  await mia.dispatch(networkChanged({ isConnected: true }));
  await expect.poll(() => messageOnScreen()?.state).toBe("declined");
});

test("the members of all conversations are asked for once, and again when a stranger writes", async () => {
  const mia = await startChatting("mia");
  const { channelUsers, projectUsers } = mia.service.records;
  const asked = () => mia.service.requests.filter(({ path }) => path === "channels").length;
  // Starting up has already asked for channels, so only requests beyond this number count.
  const before = asked();
  for (const name of ["Everybody", "Mia and Max", "Everybody"]) await mia.open(name);
  expect(asked()).toBe(before + 1);

  const channel = mia.service.as("mia").channel("Everybody");
  const newcomer = projectUsers.first({ user_id: mia.service.as("ben").user.id });
  const [member] = channelUsers.where({ channel_id: channel.id });
  if (!newcomer || !member) throw new Error("There is nobody to join them");
  // Joins the newcomer to the channel behind the app's back, as a copy of an existing membership
  // with the ids exchanged.
  channelUsers.add({ ...member, project_user_id: newcomer.id, user_id: newcomer.user_id });
  for (const text of ["Hello", "I'm Ben"]) mia.service.as("ben").write(channel.id, text);
  await expect.poll(() => mia.newest()).toEqual(["I'm Ben"]);
  await expect.poll(() => openChat(mia.state()).authorOf(newcomer.user_id).name).toContain("Ben");
  // Two messages from the same stranger lead to a single further request.
  expect(asked()).toBe(before + 2);
});

test("a channel that the user was removed from holds up and doubles nothing", async () => {
  const mia = await startChatting("mia");
  mia.service.filterRepeatedOutboxes = false;
  await goOffline(mia);
  for (const name of ["Everybody", "Mia and Max", "Everybody"]) {
    await mia.open(name);
    mia.dispatch(sendMessage({ text: `To ${name}` }));
  }
  const { channelUsers } = mia.service.records;
  const user_id = mia.service.as("mia").user.id;
  const membership = channelUsers.first({ user_id, channel_id: mia.idOf("Everybody") });
  if (!membership) throw new Error("Mia isn't in the group");
  // Removed after the texts were written but before they can go out, so the refusal comes only at
  // delivery.
  channelUsers.remove(membership.id);
  mia.service.refuseConnections(false);
  mia.dispatch(networkChanged({ isConnected: true }));
  // Refused texts stay in the outbox for the author to decide on; delivery has finished when no
  // others are left.
  const unsent = () => outbox(mia.state()).filter(({ refused }) => !refused);
  await expect.poll(unsent, { timeout: 4000 }).toEqual([]);
  expect(outbox(mia.state()).map(({ body }) => body)).toEqual(["To Everybody", "To Everybody"]);
  expect(mia.stored("Mia and Max").filter((body) => body === "To Mia and Max")).toHaveLength(1);

  // Admitted again, the author resends one text and removes the other.
  channelUsers.add(membership);
  const [wanted, unwanted] = outbox(mia.state()) as [UnconfirmedText, UnconfirmedText];
  mia.dispatch(textsRemoved([unwanted]));
  mia.dispatch(sendAgain(wanted));
  await expect.poll(() => outbox(mia.state()), { timeout: 4000 }).toEqual([]);
  const { channel_id } = membership;
  // Both texts have the same words, so a single record shows that the removed one stayed behind.
  expect(mia.service.records.messages.where({ channel_id, body: "To Everybody" })).toHaveLength(1);
});

test("that a chat can't connect is no news once its user is in another project", async () => {
  const { dispatch, service, state } = await startChatting("mia");
  // The app isn't told about this, unlike in `goOffline`, because `enterConversation` reports
  // errors only to a user who counts as online.
  service.refuseConnections();
  const enter = (channel: ChannelItem) => {
    dispatch(openChannel(channel, { afterwards: () => undefined }));
    return dispatch(enterConversation(channel));
  };
  const [channel] = channelItems(state()) as [ChannelItem];
  await enter(channel);
  expect(state().errorHandler.error).toBe("Cannot connect.");

  socketDisconnect();
  const entering = enter(channel);
  socketDisconnect();
  // Dispatched while the join is pending, so that its failure comes to light only after the
  // switch. The error from the first attempt has to be gone as well.
  dispatch(projectSwitcher());
  await entering;
  expect(state().errorHandler.error).toBeNull();
});

test("a refused join ends the wait, and what was written meanwhile goes out once", async () => {
  const mia = await startChatting("mia");
  // The connection itself stands; only joining a channel is turned down.
  mia.service.refuseJoins();
  expect(await mia.open("Mia and Max")).toBe("unanswered");
  expect(mia.dispatch(sendMessage({ text: "Are you there?" }))).toBe(true);

  mia.service.refuseJoins(false);
  // The test doesn't open the channel again, so the app has to repeat the join by itself.
  await expect.poll(() => mia.newest(), { timeout: 15_000 }).toEqual(["Are you there?"]);
  expect(mia.stored("Mia and Max").filter((body) => body === "Are you there?")).toHaveLength(1);
});

test("a report says whether it has reached the support team", async () => {
  const mia = await startChatting("mia");
  const { id } = mia.service.as("max").write("Mia and Max", "Something bad");
  await mia.open("Mia and Max");
  const reported = currentChannel(mia.state())?.messages.find((message) => message.id === id);
  if (!reported) throw new Error("The message hasn't come");

  mia.service.refuseConnections();
  mia.service.dropConnections();
  // Each round of the poll sends the report anew, until the broken connection shows in the answer.
  await expect.poll(() => mia.dispatch(reportMessage(reported, "Rude"))).toBe(false);
  mia.service.refuseConnections(false);
  await expect.poll(() => mia.dispatch(reportMessage(reported, "Rude")), { timeout: 5000 }).toBe(true);
  await expect.poll(() => currentChannel(mia.state())?.messages[0]?.state).toBe("flagged");
});

test("an empty channel has no page to wait for, and takes its first message", async () => {
  const max = await startChatting("max");
  expect(await max.open("Sam and Max")).toBe("empty");
  // "empty" differs from "unanswered": the server did reply, and there is nothing older to load.
  expect(await max.dispatch(loadOlderMessages())).toBe("empty");
  max.dispatch(sendMessage({ text: "Welcome, Sam" }));
  await expect.poll(() => max.newest()).toEqual(["Welcome, Sam"]);
});

test("signing out gives the last text its chance", async () => {
  const mia = await startChatting("mia");
  await mia.open("Mia and Max");
  // Dropped but not refused, so the app can still reconnect during the sign-out.
  mia.service.dropConnections();
  mia.dispatch(sendMessage({ text: "See you!" }));
  await mia.dispatch(sendBeforeSignOut());
  // Checked without polling: `sendBeforeSignOut` may resolve only after the text has been stored.
  expect(mia.stored("Mia and Max").at(-1)).toBe("See you!");
});

test("what was asked about a channel before a sign-out says nothing of it afterwards", async () => {
  const { dispatch, idOf, service, state } = await startChatting("mia");
  const channel = channelItems(state())?.find(({ channelId }) => channelId === idOf("Mia and Max"));
  if (!channel) throw new Error("Mia and Max aren't listed");
  const { channelId } = channel;
  const userId = Number(service.as("mia").user.id);
  // Put straight into the outbox, without opening the channel, so that it is the delivery that has
  // to visit it.
  dispatch(textWritten(newText({ channel, body: "ok", userId, projectId: 1, sequence: 1 })));
  const delivering = dispatch(deliverOutbox());
  // Waits until the delivery is visiting the channel; a sign-out before that would not interrupt
  // any question.
  while (!isVisited(String(channelId))) await new Promise(setImmediate);
  dispatch({ type: "LOGOUT_SUCCESS" });
  await delivering;
  // A stale page would mark the channel as seen. An old message with the same words could then be taken for the copy of
  // a new text, which would be lost.
  expect(isSeen(state(), channelId)).toBe(false);
  expect(service.requests.some(({ path }) => path === "offline_messages")).toBe(false);
});
