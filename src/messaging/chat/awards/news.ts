import { awardOfMission, missionAccomplished, missionBatch } from "../../../achievements/data";
import { isOnline } from "../../../core/connectivity";
import { type Document, included } from "../../../core/http";
import { getProfileDetail, isMentee, projectFlag, projectUserId } from "../../../core/project";
import type { RootState, Thunk } from "../../../core/state";
import { deviceStorage } from "../../../core/storage";
import type { ChatMessage } from "../../records";
import { awardedBadge } from "../message/kinds";

const isNewAward = (message: ChatMessage) =>
  message.automated === true && message.new_message === true && awardedBadge(message) !== undefined;

// Something else may have been written in the same moment.
const newest = 5;

/** An award that has just come in. */
export const findNewAward = (messages: readonly ChatMessage[]) => messages.slice(0, newest).find(isNewAward);

export const isForWholeProgramme = (message: ChatMessage) => awardedBadge(message) === "10";

export const earnsBadges = (state: RootState) =>
  isMentee(state) && projectFlag("gamification_enabled")(state);

/** The last badge's award, while nobody has looked at it yet. */
function freshMission(mission: Document<unknown>): string | undefined {
  const [award] = included(mission, "project_user_badges");
  const { created_at, updated_at } = award?.attributes ?? {};
  return created_at === updated_at ? award?.id : undefined;
}

const celebrated = async () => (await deviceStorage.read("CELEBRATED_AWARDS")) ?? [];

/** Asks the server whether there is a whole programme to celebrate. It may say so only once. */
export const checkMission = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const id = projectUserId(getState());
  if (!id || !earnsBadges(getState()) || !isOnline(getState())) return;
  try {
    const award = freshMission(await dispatch(missionBatch(id)));
    if (award && !(await celebrated()).includes(award)) dispatch(missionAccomplished(award));
    // The celebration waits for the profile, which knows of a new award only from now on.
    if (awardOfMission(getState())) await dispatch(getProfileDetail.inBackground());
  } catch {
    // The next visit asks again.
  }
};

/** Once closed, it stays closed, whatever the server thinks of the award. */
export const closeMission = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const award = awardOfMission(getState());
  dispatch(missionAccomplished());
  if (award) await deviceStorage.write("CELEBRATED_AWARDS", [...(await celebrated()), award]);
};
