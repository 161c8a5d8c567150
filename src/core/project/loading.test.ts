import { expect, test, vi } from "vitest";
import { joinProject } from "../../../service/membership.ts";
import { startApp } from "../../testing";
import { checkNetwork } from "../connectivity";
import { Abandoned } from "../http";
import { beforeLeaving, pause } from "../running";
import type { Thunk } from "../state";
import { deviceStorage } from "../storage";
import { Strings } from "../texts";
import {
  chosenProjectId,
  currentProjectId,
  getActiveProjects,
  getProfileDetail,
  getProjects,
  getProjectsForSurvey,
  getProjectUser,
  getSelectedProject,
  getUserDetails,
  membership,
  projectRecord,
  projectSwitcher,
  refreshProject,
  setSideMenuItems,
  switchProject,
  updateIntroSlidesFlag,
  updateProfileDetail,
} from ".";

const keys = ["PROJECT_SWITCHER_DATA", "LAST_ACCESSED_PROJECT_ID", "PROJECT_ID"] as const;
const onDevice = () => Promise.all(keys.map((key) => deviceStorage.read(key)));

test("the first project that the user may enter is current, until another one is chosen", async () => {
  const { service, store, dispatch } = await startApp({ signedInAs: "mia" });
  const [first, museum] = ["Lighthouse", "Museum"].map((name) => service.records.projects.first({ name }));
  const projectName = () => setSideMenuItems(store.getState())?.projectName;

  await dispatch(getProjects());
  const earliest = await deviceStorage.read("PROJECT_ID");
  expect(projectName()).toBeTruthy();
  expect(await currentProjectId(store.getState())).toBe(earliest);

  // Loading the project list doesn't change the current project.
  const newest = await dispatch(getActiveProjects());
  expect(newest.data?.[0]?.id).not.toBe(earliest);
  expect(await deviceStorage.read("PROJECT_ID")).toBe(earliest);

  await deviceStorage.write("PROJECT_SWITCHER_DATA", { id: String(museum?.id) });
  dispatch(projectSwitcher());
  expect(projectName()).toBeUndefined();
  await dispatch(getSelectedProject(String(first?.id)));
  expect(projectName()).toBe(museum?.display_name);
  expect(await deviceStorage.read("PROJECT_ID")).toBe(String(museum?.id));
  expect((await dispatch(getUserDetails())).data?.[0]?.attributes?.project_id).toBe(museum?.id);
});

test("whoever is added to an earlier project stays in the open one until access to it is lost", async () => {
  const app = await startApp({ signedInAs: "zoe" });
  const { records, as } = app.service;
  const opened = async ({ dispatch, store }: Pick<typeof app, "dispatch" | "store">) => {
    await dispatch(refreshProject());
    return projectRecord(store.getState())?.attributes?.name;
  };
  expect(await opened(app)).toBe("Orchard");
  const [museum] = records.projects.where({ name: "Museum" });
  const [membership] = records.projectUsers.where({ user_id: as("zoe").user.id });
  if (!museum || !membership) throw new Error("Somebody has changed the demonstration");
  museum.starts_on = "2001-01-01";
  joinProject(records, as("zoe").user, museum, "mentee");
  expect(await opened(app)).toBe("Orchard");
  const restarted = await app.restart();
  expect(await opened(restarted)).toBe("Orchard");

  membership.is_authorized = false;
  await expect(opened(restarted)).rejects.toMatchObject({ status: 403 });
  expect(await opened(restarted)).toBe("Museum");
});

test("a chosen project is forgotten only on the server's own word", async () => {
  const { service, store, dispatch } = await startApp({ signedInAs: "mia" });
  const refused = { errors: [{ title: "Not yours", detail: "" }] };
  const cases = [
    { reply: { cut: true }, forgotten: false, message: Strings.NETWORK_ERROR },
    { reply: { malformed: true }, forgotten: false, message: Strings.NETWORK_ERROR },
    { reply: { status: 503, malformed: true }, forgotten: false, message: Strings.NETWORK_ERROR },
    { reply: { status: 500, body: refused }, forgotten: false, message: "Not yours" },
    { reply: { status: 403, body: refused }, forgotten: true, message: "Not yours" },
    { reply: { status: 404, body: refused }, forgotten: true, message: "Not yours" },
    { reply: { status: 200, body: { data: null } }, forgotten: true, message: "Unauthorized" },
    { reply: { status: 200, body: { data: [] } }, forgotten: true, message: "Unauthorized" },
  ];
  for (const { reply, forgotten, message } of cases) {
    await deviceStorage.write("PROJECT_SWITCHER_DATA", { id: "3" });
    await deviceStorage.write("LAST_ACCESSED_PROJECT_ID", "3");
    service.next("GET", "v2/projects", reply);
    await expect(dispatch(getSelectedProject()), JSON.stringify(reply)).rejects.toBeTruthy();
    expect(await onDevice(), JSON.stringify(reply)).toEqual(
      forgotten ? [null, null, null] : [{ id: "3" }, "3", null],
    );
    const { getSelectedProjectReducer, errorHandler } = store.getState();
    expect(getSelectedProjectReducer).toMatchObject({ fetching: false, error: message });
    expect(errorHandler.error).toBe(message);
  }
});

test("after a refusal nothing of the project governs the next one", async () => {
  const { service, store, dispatch } = await startApp({ signedInAs: "mia" });
  const chosen = service.records.projects.first({ name: "Lighthouse" });
  await deviceStorage.write("PROJECT_SWITCHER_DATA", { id: String(chosen?.id) });
  await dispatch(refreshProject());
  await dispatch(getUserDetails());
  service.next("GET", "v2/projects", { cut: true });
  await expect(dispatch(refreshProject())).rejects.toBeTruthy();
  expect(projectRecord(store.getState())?.id).toBe(String(chosen?.id));

  service.next("GET", "v2/projects", { status: 403, body: { errors: [{ title: "Not yours" }] } });
  await expect(dispatch(refreshProject())).rejects.toMatchObject({ status: 403 });
  expect([projectRecord(store.getState()), membership(store.getState())]).toEqual([undefined, undefined]);
  await dispatch(refreshProject());
  expect(projectRecord(store.getState())?.attributes?.name).toBe("Museum");

  // Values that an earlier version or a full storage may have left under the key. They don't count as a chosen project.
  for (const nothing of ["", "null", "{", "{}"]) {
    localStorage.setItem("PROJECT_SWITCHER_DATA", nothing);
    expect(await chosenProjectId(), nothing).toBeUndefined();
  }
  // A damaged id is refused by the server once and then forgotten, not sent at every start.
  localStorage.setItem("PROJECT_SWITCHER_DATA", '{"id":[7]}');
  await expect(dispatch(getSelectedProject())).rejects.toMatchObject({ status: 403 });
  expect(await chosenProjectId()).toBeUndefined();
});

test("whoever signs out during a reload or a switch isn't led anywhere by its end", async () => {
  const { service, store, dispatch } = await startApp({ signedInAs: "mia" });
  const [project] = service.records.projects.where({ name: "Museum" });
  await deviceStorage.write("PROJECT_SWITCHER_DATA", { id: String(project?.id) });
  await dispatch(refreshProject());
  service.next("GET", "v2/projects", { delay: 300 });
  const leaving = beforeLeaving(() => pause(0.3), { onlySwitch: true });
  const ends = [refreshProject(), switchProject({ id: String(project?.id) })].map((work) =>
    expect(dispatch(work)).rejects.toBeInstanceOf(Abandoned),
  );
  await deviceStorage.clear();
  dispatch({ type: "LOGOUT_SUCCESS" });
  const signedOut = store.getState().stay;
  await Promise.all(ends);
  leaving();
  expect(store.getState().stay).toBe(signedOut);
  expect(await onDevice()).toEqual([null, null, null]);
});

test("offline, what is held answers, and a lost connection is no news", async () => {
  const { service, store, dispatch } = await startApp({ signedInAs: "mia" });
  const list = await dispatch(getProjectsForSurvey());
  const details = await dispatch(getUserDetails());
  const offline = async (answer: () => Promise<unknown>, held: unknown) => {
    await dispatch(checkNetwork({ isConnected: false }));
    const requests = service.requests.length;
    expect(await answer()).toBe(held);
    expect(service.requests).toHaveLength(requests);
    await dispatch(checkNetwork({ isConnected: true }));
  };
  await offline(() => dispatch(getUserDetails()), details);
  await offline(() => dispatch(getProjectsForSurvey()), list);
  await offline(() => dispatch(refreshProject()), undefined);
  await dispatch(getSelectedProject());
  await offline(() => dispatch(getSelectedProject()), false);

  // The connection is lost, but the phone still reports that it is online.
  service.next("GET", "v2/project_users", { cut: true });
  await expect(dispatch(getUserDetails())).rejects.toBeTruthy();
  expect(store.getState().errorHandler.error).toBeNull();

  dispatch(projectSwitcher());
  await dispatch(checkNetwork({ isConnected: null }));
  service.next("GET", "v2/projects", { cut: true });
  await expect(dispatch(getProjects())).rejects.toBeTruthy();
  expect(store.getState().getProjects).toMatchObject({ fetching: false, error: Strings.NETWORK_ERROR });
});

test("access is lost when the server says so, once, and never because of a broken reply", async () => {
  const lost = { body: { data: [] } };
  const unauthorized = { body: { data: [{ id: "1", attributes: { is_authorized: false } }] } };
  const { service, dispatch } = await startApp({ signedInAs: "mia" });
  await dispatch(getProjects());

  const loaders: [path: string, load: () => Thunk<Promise<unknown>>][] = [
    ["v2/projects", getProjects],
    ["v2/project_users", getUserDetails],
  ];
  for (const [path, load] of loaders) {
    for (const reply of [{ body: {} }, { body: [] }, { status: 204 }, { malformed: true }]) {
      service.next("GET", path, reply);
      await expect(dispatch(load()), `${path} ${JSON.stringify(reply)}`).rejects.toMatchObject({ data: {} });
    }
  }
  expect(await deviceStorage.has("LOGGED_IN")).toBe(true);

  service.next("GET", "v2/projects", lost);
  service.next("GET", "v2/project_users", lost);
  service.next("GET", "project_users", unauthorized);
  const [projects, details] = await Promise.allSettled([
    dispatch(getProjects()),
    dispatch(getUserDetails()),
    dispatch(getProjectUser()),
  ]);
  expect([projects, details]).toMatchObject([
    { reason: expect.any(Abandoned) },
    { reason: expect.any(Abandoned) },
  ]);
  await vi.waitFor(async () => expect(await deviceStorage.has("LOGGED_IN")).toBe(false));
  expect(service.requests.filter(({ method }) => method === "DELETE")).toHaveLength(1);
});

test("a reply for a project that the user has left comes to nothing", async () => {
  const { service, store, dispatch } = await startApp({ signedInAs: "mia" });
  await dispatch(getProjects());
  const before = await onDevice();
  service.next("GET", "v2/projects", { delay: 50 });
  service.next("GET", "v2/project_users", {
    delay: 50,
    status: 500,
    body: { errors: [{ title: "Too late" }] },
  });
  const museum = service.records.projects.first({ name: "Museum" })?.id;
  const late = [dispatch(getSelectedProject(museum)), dispatch(getUserDetails())];
  dispatch(projectSwitcher());
  for (const promise of late) await expect(promise).rejects.toBeInstanceOf(Abandoned);
  expect(store.getState()).toMatchObject({
    getSelectedProjectReducer: { fetching: false, selectedProjectPayload: null },
    errorHandler: { error: null },
  });
  expect(await onDevice()).toEqual(before);
});

test("the profile shows refusals in words that help, and ends its spinner", async () => {
  const { service, store, dispatch } = await startApp({ signedInAs: "mia" });
  const update = updateProfileDetail({ data: { type: "users", attributes: { first_name: "Mia" } } });
  const cases = [
    ["phone_number - has already been taken", "Phone number has already been taken"],
    ["The required parameter, data, is missing.", null],
    ["First name is too long", "First name is too long"],
  ];
  for (const [detail, shown] of cases) {
    service.next("PUT", "users", { status: 422, body: { errors: [{ title: "Unprocessable", detail }] } });
    await expect(dispatch(update)).rejects.toMatchObject({ status: 422 });
    expect(store.getState().errorHandler.error).toBe(shown);
    expect(store.getState().profile).toMatchObject({ fetching: false, error: "" });
    dispatch({ type: "CLEAR_ERROR_MESSAGE" });
  }

  await dispatch(update);
  expect(store.getState().profile.updatedProfileDetailPayload?.data?.attributes?.first_name).toBe("Mia");
  await dispatch(getProjects());
  const id = (await dispatch(getUserDetails())).data?.[0]?.id;
  await dispatch(updateIntroSlidesFlag({ data: { id, type: "project_users", attributes: {} } }));
  expect(store.getState().profile.updatedProfileDetailPayload).toBeUndefined();

  await deviceStorage.clear();
  await expect(dispatch(getProfileDetail())).rejects.toBeInstanceOf(Abandoned);
});
