import { type Document, includedRecord } from "../core/http";
import { isSettled, rowsOf } from "../core/lists";
import { getProjectUser, isMentee, membership, projectUserId } from "../core/project";
import { type Reducers, remoteCases, sliceReducer } from "../core/remote";
import type { RootState, Thunk } from "../core/state";
import { availableBatch, badgeData, earnedBatch } from "./badges";
import { certficateDownload } from "./certificate";
import { messageStreak } from "./streak";

interface AchievementState {
  /** True while the certificate is loading. */
  fetching: boolean;
  error?: string;
  /** The award for completing the programme, until the user has closed the congratulation. */
  mission?: string;
}

/** Badges and streaks are stored as lists, so they aren't here. */
export const achievementsReducers: Reducers<{ achievementReducer: AchievementState }> = {
  achievementReducer: sliceReducer(
    { fetching: false },
    {
      ...remoteCases(certficateDownload),
      MISSION_ACCOMPLISHED: ({ mission }: { mission?: string }) => ({ mission }),
    },
  ),
};
export const isCertificateComing = (state: RootState) => state.achievementReducer.fetching;
export const missionAccomplished = (mission?: string) => ({ type: "MISSION_ACCOMPLISHED", mission });
export const awardOfMission = (state: RootState) => state.achievementReducer.mission;

/** Loads the achievements screen's data. Call it on each visit. */
export const loadAchievements = (): Thunk => (dispatch, getState) => {
  const { id, attributes } = membership(getState()) ?? {};
  if (!id) return;
  dispatch(earnedBatch.open(id));
  dispatch(availableBatch.open(id));
  dispatch(messageStreak.open({ project_user_id: id, project_id: attributes?.project_id }));
  dispatch(getProjectUser.inBackground());
};

/** Whether the document says that the current project is completed. */
const isAccomplishedIn = (state: RootState, document: Document<unknown> | null | undefined) => {
  const project = membership(state)?.attributes?.project_id;
  return includedRecord(document, "projects", project)?.attributes?.mission_accomplished === true;
};

/** True once the mentee has completed the programme. */
export const hasCertificate = (state: RootState) =>
  isMentee(state) && isAccomplishedIn(state, state.profile.projectUserPayload);

export const celebratesMission = (state: RootState) =>
  awardOfMission(state) !== undefined && isAccomplishedIn(state, state.profile.profileDetailPayload);

/** Reloads all lists of badges. */
export const loadBadges = (): Thunk => (dispatch, getState) => {
  const id = projectUserId(getState());
  if (!id) return;
  dispatch(availableBatch(id));
  dispatch(badgeData(id));
  dispatch(earnedBatch(id));
};

const ownRows = (state: RootState, list: typeof earnedBatch) =>
  rowsOf(state, list, projectUserId(state) ?? "");

/** The badges that the mentee can still earn, the next one first. */
export const badgesLeft = (state: RootState) => ownRows(state, availableBatch).map(({ id }) => id);
export const badgesEarned = (state: RootState) => ownRows(state, earnedBatch).length;
export const hasEarned = (badge: string | undefined) => (state: RootState) =>
  ownRows(state, earnedBatch).some(({ id }) => id === badge);
export const isEarnedSettled = (state: RootState) =>
  isSettled(state, earnedBatch, projectUserId(state) ?? "");

export { allBadges, anyBadge, badgeOf } from "./badgeCatalog";
export { missionBatch } from "./badges";
export { downloadCertificate } from "./certificate";
export { type Award, achievementsRecords, type Badge } from "./records";
