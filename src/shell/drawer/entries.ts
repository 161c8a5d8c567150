import { availableBatch, earnedBatch, loadMessageStreak } from "../../achievements/data";
import {
  getMenteeActivities,
  getProjectUserActivities,
  getProjectUserActivitiesMentor,
  resetActivitiesData,
  resetActivitiesDataMentor,
} from "../../activities/data";
import { clearPayload, getAllTopics, getThreads, getTopics } from "../../community/data";
import { emitter } from "../../core/events";
import { checkData } from "../../core/marks";
import { isMentor, projectUserId } from "../../core/project";
import type { Thunk } from "../../core/state";
import type { SideMenuElement } from "../../core/texts";
import { getProjectMaterials, resetProjectMaterialData } from "../../knowledge/data";
import { mentorProfile } from "../../matching/data";

const updateProfile = (): Thunk => () => emitter.emit("updateProfile");

const loadAchievements = (): Thunk => (dispatch, getState) => {
  const id = projectUserId(getState());
  if (!id) return;
  dispatch(earnedBatch(id));
  dispatch(loadMessageStreak());
  dispatch(checkData(true));
  dispatch(availableBatch(id));
};

const loadMaterials = (): Thunk => (dispatch) => {
  dispatch(resetProjectMaterialData());
  dispatch(getProjectMaterials(1));
};

const loadActivities = (): Thunk => (dispatch, getState) => {
  if (isMentor(getState())) {
    dispatch(resetActivitiesDataMentor());
    dispatch(getProjectUserActivitiesMentor(1));
    return;
  }
  dispatch(resetActivitiesData());
  dispatch(getMenteeActivities(1)).then(
    () => dispatch(getProjectUserActivities()),
    () => undefined,
  );
};

const loadCommunity = (): Thunk => (dispatch) => {
  dispatch(clearPayload("clearAll"));
  dispatch(getTopics(1));
  dispatch(getThreads(1));
  dispatch(getAllTopics());
};

/** What an entry loads for the screen that its route shows. */
export const loads: Partial<Record<SideMenuElement["id"], () => Thunk<unknown>>> = {
  home: updateProfile,
  myAccount: updateProfile,
  myAchievement: loadAchievements,
  mentorAccount: mentorProfile,
  projectResourcesScreen: loadMaterials,
  activities: loadActivities,
  communities: loadCommunity,
};
