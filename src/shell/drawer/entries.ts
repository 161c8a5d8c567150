import { getAssignmentData, openActivities } from "../../activities/data";
import { visitForum } from "../../community/data";
import { emitter } from "../../core/events";
import type { Thunk } from "../../core/state";
import type { SideMenuElement } from "../../core/texts";
import { getProjectMaterials } from "../../knowledge/data";
import { mentorProfile } from "../../matching/data";

const updateProfile = (): Thunk => () => emitter.emit("updateProfile");

/** Data to load when an entry's screen is opened. */
export const loads: Partial<Record<SideMenuElement["id"], () => Thunk<unknown>>> = {
  home: updateProfile,
  myAccount: updateProfile,
  mentorAccount: mentorProfile,
  projectResourcesScreen: getProjectMaterials.open,
  activities: openActivities,
  assignments: getAssignmentData.open,
  communities: visitForum,
};
