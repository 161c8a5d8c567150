import {
  type Award,
  missionAccomplished,
  missionBatch,
  missionToCelebrate,
} from "../../../achievements/data";
import { isOnline } from "../../../core/connectivity";
import { type Document, included } from "../../../core/http";
import {
  getProfileDetail,
  isMentee,
  membership,
  type ProfileDocument,
  type ProjectAttributes,
  projectFlag,
} from "../../../core/project";
import type { RootState, Thunk } from "../../../core/state";
import { deviceStorage } from "../../../core/storage";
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

/** The last badge's award, while the programme counts as accomplished and nobody has looked at the award yet. */
export function freshMission(
  mission: Document<unknown>,
  profile: ProfileDocument,
  projectId: string | number | undefined,
): string | undefined {
  const [award] = included<Award>(mission, "project_user_badges");
  const isFresh = award?.attributes?.created_at === award?.attributes?.updated_at;
  const isAccomplished = included<ProjectAttributes>(profile, "projects").some(
    ({ id, attributes }) => String(id) === String(projectId) && attributes?.mission_accomplished === true,
  );
  return isFresh && isAccomplished ? award?.id : undefined;
}

const celebrated = async () => (await deviceStorage.read("CELEBRATED_AWARDS")) ?? [];

/** Asks the server whether there is a whole programme to celebrate. It may say so only once. */
export const checkMission = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { id, attributes } = membership(getState()) ?? {};
  if (!id || !earnsBadges(getState()) || !isOnline(getState())) return;
  try {
    const mission = await dispatch(missionBatch(id));
    if (included(mission, "project_user_badges").length === 0) return;
    // Asked for afterwards, the profile knows of an award that has only just been given.
    const award = freshMission(
      mission,
      await dispatch(getProfileDetail.inBackground()),
      attributes?.project_id,
    );
    if (award && !(await celebrated()).includes(award)) dispatch(missionAccomplished(award));
  } catch {
    // The next visit asks again.
  }
};

/** Once closed, it stays closed, whatever the server thinks of the award. */
export const closeMission = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const award = missionToCelebrate(getState());
  dispatch(missionAccomplished());
  if (award) await deviceStorage.write("CELEBRATED_AWARDS", [...(await celebrated()), award]);
};
