import { type Award, awardOfMission, missionAccomplished, missionBatch } from "../../../achievements/data";
import { isOnline } from "../../../core/connectivity";
import { included, mayHaveArrived } from "../../../core/http";
import { getProfileDetail, isMentee, projectFlag, projectUserId } from "../../../core/project";
import { answerAwaited } from "../../../core/remote";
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

const isFresh = ({ created_at, updated_at }: Partial<Award> = {}) => created_at === updated_at;

const placeInRun = (membershipId: string) => `mission of ${membershipId}`;
const celebrated = async () => (await deviceStorage.read("CELEBRATED_AWARDS")) ?? [];

/**
 * Asks the server whether there is a whole programme to celebrate. It calls an award fresh only once: when that answer
 * is lost, or the app ends over it, the award counts until its celebration has been closed.
 */
const check = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const id = projectUserId(getState());
  if (!id || !earnsBadges(getState()) || !isOnline(getState())) return;
  const place = placeInRun(id);
  const doubt = getState().doubts[place];
  dispatch(answerAwaited(place, { what: "celebration" }));
  try {
    const [award] = included(await dispatch(missionBatch(id)), "project_user_badges");
    const counts =
      award?.id && (doubt || isFresh(award.attributes)) && !(await celebrated()).includes(award.id);
    if (counts) dispatch(missionAccomplished(award.id));
    else dispatch(answerAwaited(place));
    // The celebration waits for the profile, which knows of a new award only from now on.
    if (awardOfMission(getState())) await dispatch(getProfileDetail.inBackground());
  } catch (reason) {
    // The next visit asks again.
    if (!mayHaveArrived(reason)) dispatch(answerAwaited(place, doubt));
  }
};

let last: Promise<void> = Promise.resolve();
/** One check after the other: each knows what became of the one before. */
export const checkMission = (): Thunk<Promise<void>> => (dispatch) => {
  last = last.then(() => dispatch(check()));
  return last;
};

/** Once closed, it stays closed, whatever the server thinks of the award. */
export const closeMission = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const award = awardOfMission(getState());
  dispatch(missionAccomplished());
  if (award) await deviceStorage.write("CELEBRATED_AWARDS", [...(await celebrated()), award]);
  dispatch(answerAwaited(placeInRun(projectUserId(getState()) ?? "")));
};
