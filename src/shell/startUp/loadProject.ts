import { setBugsnagMetaData } from "../../core/crashReports";
import { isNoReply } from "../../core/http";
import {
  chosenProjectId,
  currentProjectId,
  getProfileDetail,
  getUserDetails,
  isAutomated,
  lastSwitchedProject,
  membership,
  projectRecord,
  refreshProject,
  updateProfileDetail,
  userId,
} from "../../core/project";
import { mayBeIgnored } from "../../core/remote";
import { briefly, within } from "../../core/running";
import { signedInUserId } from "../../core/session/signInDocument";
import type { AppDispatch, RootState, Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";
import { homeAhead } from "../../landing/data";
import { channelsUser, displayChannelItems, getChannelsName } from "../../messaging/data";

/** Every user has at least a conversation with the support team, so an empty list is an error. */
export class NoConversations extends Error {}

/** The project that was used last becomes the chosen one. */
const loadCurrentProject = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const last = await deviceStorage.read("LAST_ACCESSED_PROJECT_ID");
  await dispatch(refreshProject(last ?? undefined));
  const project = projectRecord(getState());
  // Race: the user may have switched projects meanwhile.
  if (last && project?.id && !(await chosenProjectId())) {
    await deviceStorage.write("PROJECT_SWITCHER_DATA", project);
  }
};

/**
 * Saves the project to the user's record, so that their other devices open it too: if it was chosen, or if it is
 * automated.
 */
const rememberProject = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const state = getState();
  const [id, project] = [userId(state), membership(state)?.attributes?.project_id];
  if (!id || !project || !(isAutomated(state) || (await chosenProjectId()))) return;
  dispatch(lastSwitchedProject({ type: "users", id, attributes: { last_accessed_project_id: project } }));
  await deviceStorage.write("LAST_ACCESSED_PROJECT_ID", String(project));
};

/** Loads the profile. If the server has no push token, this device's token is sent. */
const loadProfile = (): Thunk<Promise<void>> => async (dispatch) => {
  const profile = await dispatch(getProfileDetail.ahead());
  const push_token = profile.data?.attributes?.push_token ? null : await deviceStorage.read("PUSH_TOKEN");
  const id = push_token && (await signedInUserId());
  if (id) dispatch(updateProfileDetail({ data: { id, type: "users", attributes: { push_token } }, id }));
};

// How long the start waits for home's data before home opens with a loading indicator.
const secondsForHome = 0.3;

/** Prefetches the data of the last used project. Dispatching a member stores its response. */
const askEarly = () => (dispatch: AppDispatch) => ({
  membership: dispatch(getUserDetails.sent()),
  conversations: dispatch(channelsUser.sent()),
  home: dispatch(homeAhead()),
});

const loadRecords = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const profile = dispatch(loadProfile()).catch(() => undefined);
  const projectId = () => currentProjectId(getState());
  const kept = await projectId();
  // Prefetch: usually the project is the same as last time. On slow networks each sequential request costs a second.
  const early = kept && dispatch(askEarly());
  await dispatch(loadCurrentProject());
  const isSame = kept === (await projectId());
  const { membership, conversations, home } = (isSame && early) || {
    membership: getUserDetails(),
    conversations: channelsUser(),
    home: dispatch(homeAhead()),
  };
  const opensWithHome = dispatch(membership).then(() => within(secondsForHome, dispatch(home)));
  await Promise.all([opensWithHome, dispatch(conversations)]);
  await profile;
};

/** Whether the persisted state is enough to open the app. */
const isKept = (state: RootState) =>
  !!projectRecord(state) && !!membership(state) && !!getChannelsName(state)?.length;

/**
 * If the server doesn't respond, for example offline, the app opens with persisted data; a late response is still
 * stored.
 */
const loadOrKeep = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const loading = mayBeIgnored(dispatch(loadRecords()));
  if (!isKept(getState())) return loading;
  const answered = loading.catch((reason) => {
    if (!isNoReply(reason)) throw reason;
  });
  await briefly(answered);
};

/** Loads all data for the first screen. Rejects with the first error. */
export const loadProject = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  await dispatch(loadOrKeep());
  const conversations = getChannelsName(getState());
  if (!conversations?.length) throw new NoConversations();
  dispatch(rememberProject());
  await dispatch(displayChannelItems(conversations));
  await setBugsnagMetaData();
};
