import { Endpoints } from "../../core/Endpoints";
import {
  Abandoned,
  ApiClient,
  firstTitle,
  included,
  type ListDocument,
  type RecordDocument,
  type Resource,
  requestBody,
} from "../../core/http";
import { remoteList, sharedRecords } from "../../core/lists";
import { isMentor, knownProjectId, projectUserId } from "../../core/project";
import { mayBeIgnored, remoteAction, type Tools } from "../../core/remote";
import type { RootState, Thunk } from "../../core/state";
import type { AttachedActivity, Run } from "../records";

const encodedProjectId = async (tools: Pick<Tools, "getState">) =>
  encodeURIComponent(await knownProjectId(tools));

function ownMembership(state: RootState) {
  const id = projectUserId(state);
  if (!id) throw new Abandoned("The membership is not loaded");
  return id;
}

/** Sorts the list by the order of the included "activities" records. */
function inOrder(list: ListDocument<AttachedActivity>): ListDocument<AttachedActivity> {
  const order = included(list, "activities").map(({ id }) => Number(id));
  const rankOf = ({ attributes }: Resource<AttachedActivity>) =>
    order.indexOf(Number(attributes?.activity_id));
  return { ...list, data: list.data && [...list.data].sort((one, other) => rankOf(one) - rankOf(other)) };
}

/** The activities that the project offers to mentees; each refers to its "activities" record. */
export const getMenteeActivities = remoteList("GET_MENTEE_ACTIVITIES", {
  async call(_: undefined, { page, ...tools }) {
    const filters = `filter[activitable]=${await encodedProjectId(tools)},project&filter[active_activities]&filter[assigned]`;
    const beside = "include=activity.questions.answers,activity.categories";
    const reply = await ApiClient.httpGet<ListDocument<AttachedActivity>>(
      `${Endpoints.ATTACHED_ACTIVITIES}?${filters}&${beside}&${page}`,
    );
    return { ...reply, data: inOrder(reply.data) };
  },
  pageSize: 10,
});

/** The mentee's runs: their progress in each activity. */
export const getProjectUserActivities = remoteList("GET_PROJECT_USER_ACTIVITIES", {
  call: async (_: undefined, { getState }) =>
    ApiClient.httpGet<ListDocument<Run>>(
      `${Endpoints.PROJECT_USER_ACTIVITIES}?filter[project_user]=${encodeURIComponent(ownMembership(getState()))}` +
        "&include=activity.questions.answers&filter[active_project_activities]",
    ),
});

/** The runs that the user may review, with "activities", "project_users" and "users" included. */
export const getProjectUserActivitiesMentor = remoteList("GET_PROJECT_USER_ACTIVITIES_MENTOR", {
  async call(_: undefined, { page, ...tools }) {
    const filters = `filter[reviewable,project]=true,${await encodedProjectId(tools)}&filter[active_project_activities]`;
    const beside = "include=activity,project_user.user,activity.attached_activities";
    return ApiClient.httpGet<ListDocument<Run>>(
      `${Endpoints.PROJECT_USER_ACTIVITIES}?${filters}&${beside}&${page}`,
    );
  },
  pageSize: 10,
});

/** Loads the activities screen's data for this user's role. Call it when navigating there. */
export const openActivities = (): Thunk<Promise<unknown>> => (dispatch, getState) =>
  isMentor(getState())
    ? dispatch(getProjectUserActivitiesMentor.open())
    : Promise.all([dispatch(getMenteeActivities.open()), dispatch(getProjectUserActivities.open())]);

/** Reloads a mentee's activities and runs from the first page. */
export const reloadActivities = (): Thunk<Promise<unknown>> => (dispatch) =>
  mayBeIgnored(Promise.all([dispatch(getMenteeActivities()), dispatch(getProjectUserActivities())]));

const postStartActivity = remoteAction("POST_START_ACTIVITIES", {
  call: async (activity_id: number, { getState }) =>
    ApiClient.httpPost<RecordDocument<Run>>(
      Endpoints.PROJECT_USER_ACTIVITIES,
      requestBody("project_user_activities", { activity_id, project_user_id: ownMembership(getState()) }),
    ),
  members: sharedRecords,
  message: firstTitle,
});

/** Creates the mentee's run of an activity. */
export const startActivity =
  (id: number): Thunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(postStartActivity(id));
    dispatch(getProjectUserActivities());
  };
