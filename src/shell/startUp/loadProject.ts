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

/** Everybody has at least the support team to talk to: without any conversation something went wrong. */
export class NoConversations extends Error {}

/** The project that was used last is a chosen one from now on. */
const loadCurrentProject = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const last = await deviceStorage.read("LAST_ACCESSED_PROJECT_ID");
  await dispatch(refreshProject(last ?? undefined));
  const project = projectRecord(getState());
  // A switch may have happened meanwhile.
  if (last && project?.id && !(await chosenProjectId())) {
    await deviceStorage.write("PROJECT_SWITCHER_DATA", project);
  }
};

/** A project that was chosen, and an automated one in any case, is where the user's other phones open, too. */
const rememberProject = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const state = getState();
  const [id, project] = [userId(state), membership(state)?.attributes?.project_id];
  if (!id || !project || !(isAutomated(state) || (await chosenProjectId()))) return;
  dispatch(lastSwitchedProject({ type: "users", id, attributes: { last_accessed_project_id: project } }));
  await deviceStorage.write("LAST_ACCESSED_PROJECT_ID", String(project));
};

/** The profile; a phone that the server cannot reach with notifications yet makes itself known. */
const loadProfile = (): Thunk<Promise<void>> => async (dispatch) => {
  const profile = await dispatch(getProfileDetail.ahead());
  const push_token = profile.data?.attributes?.push_token ? null : await deviceStorage.read("PUSH_TOKEN");
  const id = push_token && (await signedInUserId());
  if (id) dispatch(updateProfileDetail({ data: { id, type: "users", attributes: { push_token } }, id }));
};

// A home that takes longer shows that it is coming.
const secondsForHome = 0.3;

/** Asks for what belongs to the project of the last start. Each member takes in its part. */
const askEarly = () => (dispatch: AppDispatch) => ({
  membership: dispatch(getUserDetails.sent()),
  conversations: dispatch(channelsUser.sent()),
  home: dispatch(homeAhead()),
});

const loadRecords = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const profile = dispatch(loadProfile()).catch(() => undefined);
  const projectId = () => currentProjectId(getState());
  const kept = await projectId();
  // Mostly it is this project again. On poor networks each further answer to wait for costs a second.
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

/** An earlier start has left all that the app needs to open. */
const isKept = (state: RootState) =>
  !!projectRecord(state) && !!membership(state) && !!getChannelsName(state)?.length;

/** What the phone has kept opens the app when no answer comes, as it does offline; the answer may follow. */
const loadOrKeep = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const loading = mayBeIgnored(dispatch(loadRecords()));
  if (!isKept(getState())) return loading;
  const answered = loading.catch((reason) => {
    if (!isNoReply(reason)) throw reason;
  });
  await briefly(answered);
};

/** Everything that the first screen needs. Rejects with the first failure. */
export const loadProject = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  await dispatch(loadOrKeep());
  const conversations = getChannelsName(getState());
  if (!conversations?.length) throw new NoConversations();
  dispatch(rememberProject());
  await dispatch(displayChannelItems(conversations));
  await setBugsnagMetaData();
};
