import { Endpoints } from "../../core/Endpoints";
import { Abandoned, ApiClient, noReply, type RequestBody, requestBody, withRecord } from "../../core/http";
import { isMentor, membership, projectFlag } from "../../core/project";
import { mayBeIgnored, remoteAction, type Tools } from "../../core/remote";
import type { RootState, Thunk } from "../../core/state";
import { type FormDefinition, form, type MentorProfileDocument } from "../records";

const pathTo = (id: string) => `${Endpoints.MENTOR_PROFILES}/${encodeURIComponent(id)}`;

/** The id of the profile that belongs to the signed-in mentor's membership, if there is one. */
function linkedProfileId(state: RootState) {
  const linked = membership(state)?.relationships?.mentor_profiles?.data;
  return Array.isArray(linked) ? linked[0]?.id : undefined;
}

/** Loads a form definition: the mentor's own, or the one shared by all mentors of a project. */
export const getFormMentorData = remoteAction("GETFORM_DATA", {
  call: (formId: string) =>
    ApiClient.httpGet<FormDefinition>(`${Endpoints.GET_FORM}/${encodeURIComponent(formId)}`),
  payload: "getFormMentorPayload",
  accept(reply) {
    const sound = form(reply);
    if (!sound) throw noReply();
    return sound;
  },
});

export const getMentorProfile = remoteAction("TYPEFORM_MENTOR_DATA", {
  call: (id: string) => ApiClient.httpGet<MentorProfileDocument>(pathTo(id)),
  payload: "typeformMentorPayload",
  accept: withRecord,
});

/** Creates an empty profile. */
export const createMentorProfile = remoteAction("POST_TYPEFORM", {
  call(_: undefined, { getState }) {
    const { id, attributes } = membership(getState()) ?? {};
    if (!id) throw new Abandoned("The membership is not loaded");
    const { project_id, typeform_link } = attributes ?? {};
    const profile = { project_user_id: id, project_id, typeform_id: typeform_link, data: {} };
    return ApiClient.httpPost<MentorProfileDocument>(
      Endpoints.MENTOR_PROFILES,
      requestBody(Endpoints.MENTOR_PROFILES, profile),
    );
  },
  payload: "typeformMentorPayload",
  accept: withRecord,
});

/** Saves the answers. The response replaces the stored profile. */
export const submittypeformData = remoteAction("SUBMIT_TYPEFORM", {
  call(body: RequestBody, { getState }) {
    const id = getState().typeformMentorDataReducer.typeformMentorPayload?.data?.id;
    if (!id) throw new Abandoned("There is no profile to save");
    return ApiClient.httpPut<MentorProfileDocument>(pathTo(id), body);
  },
  payload: "typeformMentorPayload",
  accept: withRecord,
});

async function load({ dispatch, getState }: Tools) {
  const id = linkedProfileId(getState());
  if (id) {
    const profile = await dispatch(getMentorProfile(id));
    // The mentor's current form, even if the saved answers belong to an earlier one.
    const formId = membership(getState())?.attributes?.typeform_link;
    if (formId) await dispatch(getFormMentorData(formId));
    return profile;
  }
  if (getState().typeformMentorDataReducer.createTypeFormApiCall) return undefined;
  const created = await dispatch(createMentorProfile());
  const formId = created.data?.attributes?.typeform_id;
  if (formId) await dispatch(getFormMentorData(formId));
  return undefined;
}

/**
 * Loads the signed-in mentor's matching profile and its form. Creates an empty profile for a mentor without one, only
 * once. Returns the profile if the membership has one.
 */
export const typeformMentorData =
  (): Thunk<Promise<MentorProfileDocument | undefined>> => (dispatch, getState) =>
    mayBeIgnored(load({ dispatch, getState }));

/** Only projects that match mentees by mentor profiles ask for one. */
export const needsMentorProfile = (state: RootState) =>
  isMentor(state) && projectFlag("typeform_enabled")(state);

/** Whether the matching profile was submitted for review; undefined if there is none or it isn't loaded. */
export const isProfileSubmitted = (state: RootState) =>
  state.typeformMentorDataReducer.typeformMentorPayload?.data?.attributes?.submit_for_review;
