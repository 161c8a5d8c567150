import { loadBadges, missionBatch } from "../../../achievements/data";
import { isOnline } from "../../../core/connectivity";
import { type Document, included } from "../../../core/http";
import {
  getProfileDetail,
  isMentee,
  membership,
  type ProfileDocument,
  type ProjectAttributes,
  projectFlag,
  projectUserId,
} from "../../../core/project";
import type { RootState, Thunk } from "../../../core/state";
import type { ChatMessage } from "../../records";

const award = "Congratulations you have earned the badge";
const lastBadge = `${award} 10`;

const isNewAward = ({ automated, new_message, body }: ChatMessage) =>
  automated === true && new_message === true && !!body?.includes(award);

// Something else may have been written in the same moment.
const newest = 5;

/** An award that has just come in. */
export const findNewAward = (messages: readonly ChatMessage[]) => messages.slice(0, newest).find(isNewAward);

export const isForWholeProgramme = ({ body }: ChatMessage) => body === lastBadge;

export const earnsBadges = (state: RootState) =>
  isMentee(state) && projectFlag("gamification_enabled")(state);

interface Award {
  created_at?: string;
  updated_at?: string;
}

/** The programme is accomplished, and nobody has looked at the award since it was made. */
export function isFreshMission(
  mission: Document<unknown> | undefined,
  profile: ProfileDocument | undefined,
  projectId: string | number | undefined,
): boolean {
  const [given] = included<Award>(mission, "project_user_badges");
  const isFresh = given?.attributes?.created_at === given?.attributes?.updated_at;
  return (
    given !== undefined &&
    isFresh &&
    included<ProjectAttributes>(profile, "projects").some(
      ({ id, attributes }) => String(id) === String(projectId) && attributes?.mission_accomplished === true,
    )
  );
}

/** Asks the server whether there is a whole programme to celebrate. */
export const missionIsNew = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  const { id, attributes } = membership(getState()) ?? {};
  if (!id || !earnsBadges(getState()) || !isOnline(getState())) return false;
  try {
    const profile = await dispatch(getProfileDetail());
    const mission = await dispatch(missionBatch(id));
    return isFreshMission(mission, profile, attributes?.project_id);
  } catch {
    return false;
  }
};

export const reloadBadges = (): Thunk => (dispatch, getState) => {
  const id = projectUserId(getState());
  if (id) dispatch(loadBadges(id));
};
