import { Endpoints } from "../Endpoints";
import { ApiClient, firstRecord, firstTitle, isEmptyList, noReply, withAttributes } from "../http";
import { remoteAction, remoteCases, type Slice, sliceReducer } from "../remote";
import { loseAccess } from "../session/lossOfAccess";
import type { Thunk } from "../state";
import { deviceStorage } from "../storage";
import { knownProjectId } from "./currentProjectId";
import type { Membership, MembershipDocument } from "./records";
import type { FlagCleared } from "./userProfile";

interface ProjectUserState {
  fetching: boolean;
  /**
   * Optimistic changes of the membership, oldest first. They are applied again to replies of requests that were sent
   * before them.
   */
  learnt: readonly Partial<Membership>[];
  userDetailPayload: MembershipDocument | null;
  error?: string;
}

/**
 * The signed-in user's membership of the current project. An empty list means that access was lost: the user is signed
 * out.
 */
export const getUserDetails = remoteAction("GET_USER_DETAIL", {
  async call(_: undefined, tools) {
    const learnt = () => tools.getState().getUserDetail.learnt;
    const before = learnt().length;
    const projectId = await knownProjectId(tools);
    const reply = await ApiClient.httpGet<MembershipDocument>(
      `${Endpoints.V2_PROJECT_USERS}?filter[project_id]=${encodeURIComponent(projectId)}&filter[is_authorized]=true`,
    );
    // Stale reply: keep the optimistic changes made since the request was sent.
    const since = learnt().slice(before);
    if (since.length === 0 || !firstRecord(reply.data)) return reply;
    return { ...reply, data: withAttributes(reply.data, Object.assign({}, ...since)) };
  },
  payload: "userDetailPayload",
  held: (state) => state.getUserDetail.userDetailPayload,
  async accept(document, { dispatch }) {
    if (isEmptyList(document)) throw dispatch(loseAccess());
    if (!firstRecord(document)?.id) throw noReply();
    await deviceStorage.write("USER_DETAILS", { data: document });
    return document;
  },
  message: firstTitle,
});
export const { success: GET_USER_DETAIL_SUCCESS } = getUserDetails.types;

/**
 * Optimistic update of the membership, for example after a survey, so that nobody is asked again for what they have
 * just done.
 */
export const updateState =
  (attributes: Partial<Membership> = { survey_state: "completed" }): Thunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: "UPDATE_SURVEY_STATUS", attributes });
  };

const learn = (attributes: Partial<Membership>, { userDetailPayload, learnt }: ProjectUserState) => ({
  userDetailPayload: userDetailPayload && withAttributes(userDetailPayload, attributes),
  learnt: [...learnt, attributes],
});

const getUserDetailReducer: Slice<ProjectUserState> = sliceReducer(
  { fetching: false, learnt: [], userDetailPayload: null },
  {
    ...remoteCases(getUserDetails),
    UPDATE_SURVEY_STATUS: ({ attributes }, state) => learn(attributes, state),
    MEMBERSHIP_FLAG_CLEARED: ({ flag }: FlagCleared, state) => learn({ [flag]: false }, state),
  },
);
export default getUserDetailReducer;
