import { expect, test } from "vitest";
import { membership, projectRecord } from "../../core/project";
import { pause } from "../../core/running";
import { deviceStorage } from "../../core/storage";
import { getChannelsName } from "../../messaging/data";
import { startApp } from "../../testing";
import { loadProject } from "./loadProject";

test("one answer's wait opens the project of the last start; another project gets its own records", async () => {
  const { service, store, dispatch } = await startApp({ signedInAs: "mia" });
  const [lighthouse, museum] = ["Lighthouse", "Museum"].map((name) =>
    String(service.records.projects.first({ name })?.id),
  );
  const opened = () => [
    projectRecord(store.getState())?.id,
    String(membership(store.getState())?.attributes?.project_id),
  ];
  const asked = (path: string) => service.requests.filter((request) => request.path === path).length;
  await deviceStorage.write("PROJECT_SWITCHER_DATA", { id: lighthouse });
  await dispatch(loadProject());
  expect(opened()).toEqual([lighthouse, lighthouse]);

  service.requests.length = 0;
  service.next("GET", "v2/projects", { delay: 400 });
  const loading = dispatch(loadProject());
  await pause(0.2);
  expect([asked("v2/project_users"), asked("v3/channel_users")]).toEqual([1, 1]);
  await loading;
  expect([asked("v2/project_users"), asked("v3/channel_users")]).toEqual([1, 1]);

  const conversations = getChannelsName(store.getState());
  await deviceStorage.remove("PROJECT_SWITCHER_DATA");
  await deviceStorage.write("LAST_ACCESSED_PROJECT_ID", museum ?? "");
  await dispatch(loadProject());
  expect(opened()).toEqual([museum, museum]);
  expect(getChannelsName(store.getState())).not.toEqual(conversations);
});
