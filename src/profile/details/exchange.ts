import { getEthnicityId } from "../../accounts/data";
import { firstRecord, requestBody, withRecord } from "../../core/http";
import {
  getIncludedProjectUser,
  getProfileAnew,
  getProfileDetail,
  getProjectUser,
  getUserDetails,
  isArchived,
  updateNotificationPreferences,
  updateProfileDetail,
  userId,
} from "../../core/project";
import type { Thunk } from "../../core/state";
import { differs, formOf, type ProfileForm, userAttributes, withChanges } from "./profileForm";

/** The last values accepted by the server, by request: each of the two can fail alone. */
export interface Saved {
  user: ProfileForm;
  messageNotifications: boolean;
}

/** Each request shows its own error. The profile comes first, as it fails if the user no longer has access. */
export const loadProfile = (): Thunk<Promise<ProfileForm>> => async (dispatch) => {
  await dispatch(getProjectUser());
  const [membership, user] = await Promise.all([
    dispatch(getIncludedProjectUser()),
    dispatch(loadUser(getProfileDetail)),
  ]);
  return {
    ...user,
    messageNotifications: membership.data?.attributes?.receive_message_notifications ?? false,
  };
};

const loadUser =
  (load: typeof getProfileDetail | typeof getProfileAnew): Thunk<Promise<ProfileForm>> =>
  async (dispatch) => {
    const [profile, { data: ethnicities }] = await Promise.all([
      dispatch(load()),
      dispatch(getEthnicityId()),
    ]);
    // Throws for a response without a profile: its empty fields would overwrite the saved ones.
    return formOf({ profile: withRecord(profile), ethnicities });
  };

/**
 * Merges the changes into the server's latest record, so that edits from another device aren't overwritten. Returns the
 * saved values.
 */
const saveUser =
  (form: ProfileForm, saved: ProfileForm): Thunk<Promise<ProfileForm>> =>
  async (dispatch, getState) => {
    const id = userId(getState()) ?? "";
    const newest = await dispatch(loadUser(getProfileAnew));
    const { messageNotifications } = form;
    const changed = { ...withChanges(newest, form, saved), messageNotifications };
    await dispatch(updateProfileDetail({ ...requestBody("users", userAttributes(changed, newest), id), id }));
    dispatch(getUserDetails());
    return changed;
  };

const saveSwitch =
  (receive_message_notifications: boolean): Thunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const id = firstRecord(getState().profile.projectUserPayload)?.id;
    return dispatch(
      updateNotificationPreferences(requestBody("project_users", { receive_message_notifications }, id)),
    );
  };

interface Outcome {
  saved: Saved;
  /** Nothing was sent, as there were no changes. */
  isIdle: boolean;
  failures: unknown[];
}

/** Sends the changes since the last save. Never rejects: errors are returned in `failures`. */
export const saveProfile =
  (form: ProfileForm, saved: Saved): Thunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const { messageNotifications } = form;
    const after = { ...saved };
    const requests: Promise<unknown>[] = [];
    if (differs(form, saved.user)) {
      requests.push(dispatch(saveUser(form, saved.user)).then((user) => Object.assign(after, { user })));
    }
    if (messageNotifications !== saved.messageNotifications && !isArchived(getState())) {
      const sent = dispatch(saveSwitch(messageNotifications));
      requests.push(sent.then(() => Object.assign(after, { messageNotifications })));
    }
    const outcomes = await Promise.allSettled(requests);
    const failures = outcomes.flatMap((outcome) => (outcome.status === "rejected" ? [outcome.reason] : []));
    return { saved: after, isIdle: requests.length === 0, failures };
  };
