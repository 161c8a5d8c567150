import { Constants } from "../Constants";
import { Endpoints } from "../Endpoints";
import {
  Abandoned,
  ApiClient,
  type Failure,
  firstDetail,
  firstRecord,
  firstTitle,
  type ListDocument,
  type MessageChoice,
  type RecordDocument,
  type RequestBody,
  requestBody,
  withAttributes,
} from "../http";
import { remoteAction, remoteCases, type Slice, sliceReducer, type Tools } from "../remote";
import { loseAccess } from "../session/lossOfAccess";
import { signedInUserId } from "../session/signInDocument";
import type { Thunk } from "../state";
import { knownProjectId } from "./currentProjectId";
import type { Membership, ProfileDocument } from "./records";
import { refreshProject } from "./switchProject";

type ProjectUserList = ListDocument<Membership>;
type ProjectUserDocument = RecordDocument<Membership>;

interface ProfileState {
  fetching: boolean;
  profileDetailPayload: ProfileDocument | null;
  updatedProfileDetailPayload?: ProfileDocument;
  updatedNotificationPreferencesPayload?: ProjectUserDocument;
  projectUserPayload?: ProjectUserList;
  includedProjectUserPayload?: ProjectUserDocument;
  error?: string;
}

async function userIdOrAbandon() {
  const id = await signedInUserId();
  if (!id) throw new Abandoned("Nobody is signed in");
  return encodeURIComponent(id);
}

const askForProfile = async (_: undefined) =>
  ApiClient.httpGet<ProfileDocument>(`${Endpoints.USERS}/${await userIdOrAbandon()}?user_details=ethnicity`);
export const getProfileDetail = remoteAction("GET_PROFILE_DETAIL", {
  call: askForProfile,
  payload: "profileDetailPayload",
  held: (state) => state.profile.profileDetailPayload,
  message: firstTitle,
});
/** For editing: never answers from the cache, which may be stale. */
export const getProfileAnew = remoteAction("GET_PROFILE_DETAIL", {
  call: askForProfile,
  payload: "profileDetailPayload",
  message: firstTitle,
});

const refusedUpdates: Record<string, string | undefined> = {
  "phone_number - has already been taken": Constants.PHONE_NUMBER_USED,
  "The required parameter, data, is missing.": undefined,
};
/** Error text when the server rejects a profile update. */
export const refusalOfUpdate: MessageChoice = (reason) => {
  const detail = firstDetail(reason) ?? "";
  return Object.hasOwn(refusedUpdates, detail) ? refusedUpdates[detail] : detail;
};

/** The server expects the id outside of `data` too. */
type UserUpdate = RequestBody & { id?: string };
export const updateProfileDetail = remoteAction("UPDATE_PROFILE_DETAIL", {
  call: async (body: UserUpdate) =>
    ApiClient.httpPut<ProfileDocument>(`${Endpoints.USERS}/${await userIdOrAbandon()}`, body),
  payload: "updatedProfileDetailPayload",
  message: refusalOfUpdate,
});

/** Puts saved attributes into the held profile, which would be stale if its reload failed. */
export const profileSaved = ({ data: { attributes } }: RequestBody) => ({
  type: "PROFILE_SAVED",
  attributes,
});

const projectUserFields =
  "include=project,project.ask_graduate" +
  "&fields[project_users]=is_archived,is_authorized,user_id,project_id,typeform_link,buddy_intro_dashboard," +
  "buddy_intro_personal,buddy_intro_mentoring,early_release_request_status" +
  "&fields[projects]=is_archived,name,ask_graduate_enabled,typeform_enabled,gamification_enabled,mission_accomplished" +
  "&fields[ask_graduates]=replacement_text_enabled,replacement_text";

/**
 * Switches to another accessible project. Signs the user out if access to the current one was lost but it still loads.
 */
const leaveProject = (): Thunk<Promise<void>> => async (dispatch) => {
  try {
    await dispatch(refreshProject());
  } catch {
    return;
  }
  dispatch(loseAccess());
};

/** Membership with fewer fields, plus the project's settings for experts. Also detects lost access. */
export const getProjectUser = remoteAction("GET_PROJECT_USER", {
  async call(_: undefined, tools) {
    const [userId, projectId] = await Promise.all([userIdOrAbandon(), knownProjectId(tools)]);
    return ApiClient.httpGet<ProjectUserList>(
      `${Endpoints.PROJECT_USERS}/?filter[project_id]=${encodeURIComponent(projectId)}&filter[user_id]=${userId}&${projectUserFields}`,
    );
  },
  payload: "projectUserPayload",
  held: (state) => state.profile.projectUserPayload,
  accept(document, { dispatch }) {
    const membership = firstRecord(document);
    if (!membership) throw { status: 200, data: {} } satisfies Failure;
    if (membership.attributes?.is_authorized === false) dispatch(leaveProject());
    return document;
  },
  message: firstDetail,
});

function heldProjectUserId({ getState }: Tools) {
  const id = firstRecord(getState().profile.projectUserPayload)?.id;
  if (!id) throw new Abandoned("The membership is not loaded");
  return id;
}

/** The loaded membership, including its user. */
export const getIncludedProjectUser = remoteAction("GET_INCLUDED_PROJECT_USER", {
  call: async (_: undefined, tools) =>
    ApiClient.httpGet<ProjectUserDocument>(
      `${Endpoints.PROJECT_USERS}/${heldProjectUserId(tools)}?include=user`,
    ),
  payload: "includedProjectUserPayload",
  held: (state) => state.profile.includedProjectUserPayload,
  message: firstDetail,
});

/** One-time introductions: slides, and the buddy's cards. True until seen. */
export type MembershipFlag =
  | "automation_intro_slides"
  | "automation_dashboard_slides"
  | "buddy_intro_dashboard"
  | "buddy_intro_personal"
  | "buddy_intro_mentoring";
export interface FlagCleared {
  flag: MembershipFlag;
}

/** Marks an introduction as seen, for the membership whose id is in the body. */
export const updateIntroSlidesFlag = remoteAction("UPDATE_PROFILE_DETAIL", {
  call: (body: RequestBody) =>
    ApiClient.httpPatch<ProjectUserDocument>(`${Endpoints.PROJECT_USERS}/${body.data.id}`, body),
  // Clears the result of earlier profile updates, which share this action type.
  members: () => ({ updatedProfileDetailPayload: undefined }),
  message: firstDetail,
});

export const updateMMTTypeformSubmitted = remoteAction("UPDATE_TYPEFORM_SUBMITTED", {
  async call(_: undefined, tools) {
    const id = heldProjectUserId(tools);
    const body = requestBody("project_users", { typeform_submitted: true }, id);
    return ApiClient.httpPut<ProjectUserDocument>(`${Endpoints.PROJECT_USERS}/${id}`, body);
  },
  silentStart: true,
  message: firstDetail,
});

export const updateNotificationPreferences = remoteAction("UPDATE_NOTIFICATION_PREFERENCES", {
  call: async (body: RequestBody, tools) =>
    ApiClient.httpPut<ProjectUserDocument>(`${Endpoints.PROJECT_USERS}/${heldProjectUserId(tools)}`, body),
  payload: "updatedNotificationPreferencesPayload",
  message: firstDetail,
});

// Errors are shown in a dialog right away, so the slice keeps none.
const onFail = { error: "" };

const profileReducer: Slice<ProfileState> = sliceReducer(
  { fetching: false, profileDetailPayload: null },
  {
    ...remoteCases(getProfileDetail, { busy: false, onFail }),
    ...remoteCases(updateProfileDetail, { onFail }),
    ...remoteCases(updateNotificationPreferences, { busy: false, onFail }),
    ...remoteCases(getProjectUser, { onFail }),
    ...remoteCases(getIncludedProjectUser, { busy: false, onFail }),
    MEMBERSHIP_FLAG_CLEARED: ({ flag }: FlagCleared, { projectUserPayload }) => ({
      projectUserPayload: projectUserPayload && withAttributes(projectUserPayload, { [flag]: false }),
    }),
    PROFILE_SAVED: ({ attributes }: { attributes: object }, { profileDetailPayload: held }) => ({
      profileDetailPayload: held && {
        ...held,
        data: { ...held.data, attributes: { ...held.data?.attributes, ...attributes } },
      },
    }),
    SESSION_LOG_OUT: () => ({ fetching: false }),
  },
);
export default profileReducer;
