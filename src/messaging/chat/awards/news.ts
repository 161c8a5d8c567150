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

export const findNewAward = (messages: readonly ChatMessage[]) => messages.find(isNewAward);

export const isForWholeProgramme = (message: ChatMessage) => awardedBadge(message) === "10";

export const earnsBadges = (state: RootState) =>
  isMentee(state) && projectFlag("gamification_enabled")(state);

const isFresh = ({ created_at, updated_at }: Partial<Award> = {}) => created_at === updated_at;

const placeInRun = (membershipId: string) => `mission of ${membershipId}`;
const celebrated = async () => (await deviceStorage.read("CELEBRATED_AWARDS")) ?? [];

interface News {
  /** A live message has told of the award. */
  isAnnounced?: boolean;
}

/**
 * Asks the server whether the whole programme was completed. The server reports an award as fresh only once. If the
 * answer is lost or the app ends, the doubt that was saved before makes the award count until its celebration is
 * closed. An announced award counts in any case: when a connection breaks, the phone's system may repeat the request
 * unnoticed, and the second answer no longer calls the award fresh.
 */
const check =
  ({ isAnnounced }: News): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const id = projectUserId(getState());
    if (!id || !earnsBadges(getState()) || !isOnline(getState())) return;
    const place = placeInRun(id);
    const awaited = { what: "celebration" };
    const doubt = isAnnounced ? awaited : getState().doubts[place];
    dispatch(answerAwaited(place, awaited));
    try {
      const [award] = included(await dispatch(missionBatch(id)), "project_user_badges");
      const counts =
        award?.id && (doubt || isFresh(award.attributes)) && !(await celebrated()).includes(award.id);
      if (counts) dispatch(missionAccomplished(award.id));
      else dispatch(answerAwaited(place));
      // Reload the profile, which the celebration needs: the cached one doesn't know of the award yet.
      if (awardOfMission(getState())) await dispatch(getProfileDetail.inBackground());
    } catch (reason) {
      // The request never reached the server: restore the earlier state, and the next visit asks again.
      if (!mayHaveArrived(reason)) dispatch(answerAwaited(place, doubt));
    }
  };

let last: Promise<void> = Promise.resolve();
/** Runs one check at a time to avoid a race: each needs the outcome of the one before. */
export const checkMission =
  (news: News = {}): Thunk<Promise<void>> =>
  (dispatch) => {
    last = last.then(() => dispatch(check(news)));
    return last;
  };

/**
 * Remembers the award on the device, so that it isn't celebrated again even if the server still reports it as fresh.
 */
export const closeMission = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const award = awardOfMission(getState());
  dispatch(missionAccomplished());
  if (award) await deviceStorage.write("CELEBRATED_AWARDS", [...(await celebrated()), award]);
  dispatch(answerAwaited(placeInRun(projectUserId(getState()) ?? "")));
};
