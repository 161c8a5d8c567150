import { expect, onTestFinished, test } from "vitest";
import { isCallShown } from "../../calls/data";
import { getSelectedProject, getUserDetails, projectRecord } from "../../core/project";
import { deviceStorage } from "../../core/storage";
import { startApp } from "../../testing";
import { channelDeselected, isChannelSelected } from "../channels/selection";
import {
  channelItems,
  channelsUser,
  currentChannel,
  displayChannelItems,
  getChannelsName,
  joinChannel,
} from "../data";
import type { ChannelItem } from "../records";
import { socketDisconnect } from "../socket/connection";
import { followPush } from "./followPush";

async function startInLighthouse() {
  const { service, dispatch, store } = await startApp({ signedInAs: "mia" });
  onTestFinished(socketDisconnect);
  const projectId = (name: string) => service.records.projects.first({ name })?.id;
  await dispatch(getSelectedProject(projectId("Lighthouse")));
  await dispatch(getUserDetails());
  await dispatch(channelsUser());
  await dispatch(displayChannelItems(getChannelsName(store.getState())));

  const arrive = async (project: string, name: string, wasTapped = true) => {
    const project_id = projectId(project);
    const channel = service.records.channels.first({ project_id, name });
    const payload = JSON.stringify({ channel_id: String(channel?.id), project_id, project_name: project });
    await dispatch(followPush({ platform: "android", data: { payload }, wasTapped }));
    return channel?.id;
  };
  const open = () => currentChannel(store.getState())?.channelId;
  return { service, dispatch, store, projectId, arrive, open };
}

test("a tapped notification opens its conversation, in another project too, or the badges", async () => {
  const { service, dispatch, store, projectId, arrive, open } = await startInLighthouse();
  await arrive("Lighthouse", "Everybody", false);
  expect(open()).toBeUndefined();
  const first = await arrive("Lighthouse", "Everybody");
  expect(open()).toBe(first);
  expect(
    channelItems(store.getState())?.find(({ channelId }) => channelId === first)?.notificationCount,
  ).toBe(0);

  // The open channel stays as it is, but loads a message that its connection has lost.
  const item = channelItems(store.getState())?.find(({ channelId }) => channelId === first);
  await dispatch(joinChannel(item as ChannelItem));
  dispatch(channelDeselected());
  const last = service.records.messages.where({ channel_id: first }).at(-1);
  if (last) service.records.messages.add({ ...last, id: undefined, body: "Never pushed" });
  await arrive("Lighthouse", "Everybody");
  await expect.poll(() => currentChannel(store.getState())?.messages[0]?.body).toBe("Never pushed");
  expect(isChannelSelected(store.getState())).toBe(false);

  const payload = JSON.stringify({ template: "earned_badge" });
  await dispatch(followPush({ platform: "android", data: { payload }, wasTapped: true }));
  expect(open()).toBeUndefined();

  // The feedback questions after a call must not be interrupted.
  dispatch({ type: "IS_CALL_CONNECTED", callStatus: "disconnected" });
  await arrive("Crossroads", "Everybody");
  expect(isCallShown(store.getState())).toBe(true);
  dispatch({ type: "IS_CALL_CONNECTED", callStatus: null });

  const second = await arrive("Crossroads", "Everybody");
  expect(open()).toBe(second);
  expect(await deviceStorage.read("PROJECT_ID")).toBe(String(projectId("Crossroads")));
});

test.each([
  ["looked up", "v2/projects", "Lighthouse"],
  ["loaded", "channels", undefined],
])(
  "the notification tapped last is opened, also while the project of an earlier one is being %s",
  async (_, slow, shown) => {
    const { service, store, arrive, open } = await startInLighthouse();
    const before = service.requests.length;
    for (const delay of [200, 400]) service.next("GET", slow, { delay });
    const earlier = arrive("Crossroads", "Everybody").catch(() => undefined);
    await expect
      .poll(() => service.requests.slice(before).some(({ path }) => path.startsWith(slow)))
      .toBe(true);
    expect(projectRecord(store.getState())?.attributes?.name).toBe(shown);
    const last = await arrive("Crossroads", "Support");
    expect(open()).toBe(last);
    await earlier;
    expect(open()).toBe(last);
  },
);
