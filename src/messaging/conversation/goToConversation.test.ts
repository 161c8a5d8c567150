import { afterEach, expect, test, vi } from "vitest";
import { getProjects, getUserDetails } from "../../core/project";
import { startApp } from "../../testing";
import {
  channelItems,
  currentChannel,
  displayChannelItems,
  goToConversation,
  openChannel,
  reloadProject,
} from "../data";

afterEach(() => void vi.useRealTimers());

async function startedApp() {
  const app = await startApp({ signedInAs: "mia" });
  await app.dispatch(getProjects());
  await app.dispatch(getUserDetails());
  return app;
}

test("a conversation opens by its id or kind, also when the list doesn't hold it yet", async () => {
  const { service, store, dispatch } = await startedApp();
  await dispatch(reloadProject());
  await dispatch(goToConversation("mentor"));
  const mentoring = currentChannel(store.getState());
  expect(mentoring?.channelType).toBe("mentoring");
  await dispatch(goToConversation("support"));
  const support = currentChannel(store.getState());
  expect(support?.channelType).toBe("support");

  await dispatch(displayChannelItems([]));
  await dispatch(goToConversation(String(mentoring?.channelId)));
  expect(currentChannel(store.getState())?.channelId).toBe(mentoring?.channelId);
  expect(channelItems(store.getState())?.length).toBeGreaterThan(1);

  // The user opens another conversation while the list is loading, and writes there.
  await dispatch(displayChannelItems([]));
  service.next("GET", "v3/channel_users", { delay: 300 });
  const late = dispatch(goToConversation(String(mentoring?.channelId)));
  if (support) dispatch(openChannel(support));
  await late;
  expect(currentChannel(store.getState())?.channelId).toBe(support?.channelId);

  await dispatch(goToConversation(99999));
  expect(store.getState().errorHandler.error).toBe("Sorry, channel not found!");
});

test("without the project only what the screen shows is loaded anew", async () => {
  const { service, dispatch } = await startedApp();
  service.next("GET", "v2/projects", { status: 502, malformed: true });
  const ofScreen = vi.fn(async () => undefined);
  await expect(dispatch(reloadProject(ofScreen))).rejects.toMatchObject({ status: 502 });
  expect(ofScreen).toHaveBeenCalledOnce();
  expect(service.requests.some(({ path }) => path.includes("channels"))).toBe(false);
  await dispatch(reloadProject());
  expect(service.requests.some(({ path }) => path.includes("channels"))).toBe(true);

  vi.useFakeTimers();
  service.next("GET", "v2/projects", { noReply: true });
  const reload = expect(dispatch(reloadProject(ofScreen))).rejects.toBeTruthy();
  await vi.advanceTimersByTimeAsync(6_000);
  expect(ofScreen).toHaveBeenCalledTimes(2);
  await vi.advanceTimersByTimeAsync(60_000);
  await reload;
});
