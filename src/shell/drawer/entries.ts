import { availableBatch, earnedBatch, loadMessageStreak } from "../../achievements/data";
import {
  getMenteeActivities,
  getProjectUserActivities,
  getProjectUserActivitiesMentor,
} from "../../activities/data";
import { visitForum } from "../../community/data";
import { emitter } from "../../core/events";
import { checkData } from "../../core/marks";
import { isMentor, projectUserId } from "../../core/project";
import type { Thunk } from "../../core/state";
import type { SideMenuElement } from "../../core/texts";
import { getProjectMaterials } from "../../knowledge/data";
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

const loadActivities = (): Thunk<Promise<unknown>> => async (dispatch, getState) => {
  if (isMentor(getState())) return dispatch(getProjectUserActivitiesMentor.open());
  await dispatch(getMenteeActivities.open());
  return dispatch(getProjectUserActivities());
};

/** What an entry loads for the screen that its route shows. */
export const loads: Partial<Record<SideMenuElement["id"], () => Thunk<unknown>>> = {
  home: updateProfile,
  myAccount: updateProfile,
  myAchievement: loadAchievements,
  mentorAccount: mentorProfile,
  projectResourcesScreen: getProjectMaterials.open,
  activities: loadActivities,
  communities: visitForum,
};
