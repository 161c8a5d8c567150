import { parentPort, workerData } from "node:worker_threads";
import "./device";
import { completeSignIn, signIn, signOut } from "../../accounts/data";
import type { StoredFile } from "../../core/attachments";
import { Config } from "../../core/Config";
import { getSelectedProject, getUserDetails, projectSwitcher } from "../../core/project";
import { pause } from "../../core/running";
import { isSignedIn } from "../../core/session/authorization";
import { deviceStorage } from "../../core/storage";
import {
  channelsUser,
  currentChannel,
  displayChannelItems,
  getChannels,
  getChannelsName,
  joinChannel,
  loadOlderMessages,
  networkChanged,
  openChannel,
  sendMessage,
} from "../../messaging/data";
import { createStore } from "../../store";
import { fillStorage } from "./device";

Object.assign(Config, workerData.config);
const { store, persistor } = createStore();
const { dispatch, getState } = store;

async function load() {
  await dispatch(getUserDetails());
  await Promise.all([dispatch(getChannels()), dispatch(channelsUser())]);
  await dispatch(displayChannelItems(getChannelsName(getState())));
}

/** After a restart the store still holds the open channel, but no screen shows it and nobody joins it. */
let shownChannel: number | undefined;

async function enter(channelId: number) {
  const channel = getChannelsName(getState())?.find((item) => item.channelId === channelId);
  if (!channel) return;
  shownChannel = channelId;
  dispatch(openChannel(channel, { afterwards: () => undefined }));
  await dispatch(joinChannel(channel)).catch(() => undefined);
}

/** User actions and system events. */
const actions = {
  async signIn(email: string, password: string) {
    if (await isSignedIn()) return;
    await dispatch(completeSignIn(await dispatch(signIn({ email_or_phone_number: email, password }))));
  },
  /** If there are unsent texts, the user stays signed in. */
  signOut: () => dispatch(signOut()),
  notice: (isConnected: boolean) => void dispatch(networkChanged({ isConnected })),
  async goTo(projectId: string) {
    await deviceStorage.write("PROJECT_SWITCHER_DATA", { id: projectId });
    dispatch(projectSwitcher());
    await dispatch(getSelectedProject());
    await load();
  },
  open: (channelId: number) => void enter(channelId),
  /** Returns the channel that the text was written in. */
  write: (text: string, file?: StoredFile) =>
    dispatch(sendMessage({ text, file })) ? currentChannel(getState())?.channelId : undefined,
  /** Phones notify an app before terminating it. */
  sleep: () => persistor.save(),
  fill: fillStorage,
  unsent: () => getState().offlineMessageToSend.offlineStoredMessages.length,
  read() {
    const open = currentChannel(getState());
    const { channelId, messages = [] } = (open?.channelId === shownChannel && open) || {};
    return { channelId, messages: messages.map(({ id, body }) => ({ id, body })) };
  },
  /** Undefined if the conversation is missing, for example because the session has ended. */
  async readAll(channelId: number) {
    await enter(channelId);
    while (actions.read().channelId === channelId) {
      if ((await dispatch(loadOlderMessages())) === "empty") return actions.read().messages;
      await pause(0.1);
    }
    return undefined;
  },
};
export type Actions = typeof actions;

persistor.restored.then(() => {
  parentPort?.on("message", async ({ call, name, values }) => {
    const action = actions[name as keyof Actions] as (...values: unknown[]) => unknown;
    const answer = await Promise.resolve()
      .then(() => action(...values))
      .catch((reason) => ({ failed: String(reason) }));
    parentPort?.postMessage({ call, answer });
  });
});
