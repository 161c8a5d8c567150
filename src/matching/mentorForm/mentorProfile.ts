import { Endpoints } from "../../core/Endpoints";
import { Abandoned, ApiClient, noReply, type RequestBody, requestBody, withRecord } from "../../core/http";
import { isMentor, membership, projectFlag } from "../../core/project";
import { mayBeIgnored, remoteAction, type Tools } from "../../core/remote";
import type { RootState, Thunk } from "../../core/state";
import { type FormDefinition, form, type MentorProfileDocument } from "../records";

const pathTo = (id: string) => `${Endpoints.MENTOR_PROFILES}/${encodeURIComponent(id)}`;

/** The profile that belongs to the signed-in mentor's membership, once there is one. */
function linkedProfileId(state: RootState) {
  const linked = membership(state)?.relationships?.mentor_profiles?.data;
  return Array.isArray(linked) ? linked[0]?.id : undefined;
}

/** A form as its hosted service defines it: a mentor's own, or the one that all mentors of a project fill in. */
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

/** An empty profile, to be filled in. */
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

/** Saves the answers; the server's reply takes the place of what was held. */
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
    // Always the form that the mentor has to fill in now, whichever the answers were given to.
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
 * Loads the signed-in mentor's matching profile and the form that it answers; a mentor without a profile gets an
 * empty one, once. Gives the profile where the membership has one.
 */
export const typeformMentorData =
  (): Thunk<Promise<MentorProfileDocument | undefined>> => (dispatch, getState) =>
    mayBeIgnored(load({ dispatch, getState }));

/** Mentors write a profile where mentees are matched by it. */
export const needsMentorProfile = (state: RootState) =>
  isMentor(state) && projectFlag("typeform_enabled")(state);

/** Whether the mentor's matching profile has gone to review; undefined while there is none or it isn't loaded. */
export const isProfileSubmitted = (state: RootState) =>
  state.typeformMentorDataReducer.typeformMentorPayload?.data?.attributes?.submit_for_review;
