import { availableBatch, earnedBatch, loadMessageStreak } from "../../achievements/data";
import { getAssignmentData, openActivities } from "../../activities/data";
import { visitForum } from "../../community/data";
import { emitter } from "../../core/events";
import { checkData } from "../../core/marks";
import { projectUserId } from "../../core/project";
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

/** What an entry loads for the screen that its route shows. */
export const loads: Partial<Record<SideMenuElement["id"], () => Thunk<unknown>>> = {
  home: updateProfile,
  myAccount: updateProfile,
  myAchievement: loadAchievements,
  mentorAccount: mentorProfile,
  projectResourcesScreen: getProjectMaterials.open,
  activities: openActivities,
  assignments: getAssignmentData.open,
  communities: visitForum,
};
