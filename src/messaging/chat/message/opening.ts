import { getProjectUserMentorActivitiesQuestion } from "../../../activities/data";
import { isOnline } from "../../../core/connectivity";
import { isFailure } from "../../../core/http";
import { showToast } from "../../../core/messages";
import { navigationRef, resetStackAndNavigate } from "../../../core/navigation";
import type { Thunk } from "../../../core/state";
import { Strings } from "../../../core/texts";
import { closeChannel } from "../../conversation/openChannel";

/** The picture over the whole screen: the small copy in the proportions of the full one. */
export const openPicture = (image?: string, newImage?: string) =>
  navigationRef.navigate("ImageModal", { image, newImage });

/** The player over the whole screen. Only a file has a type. */
export const playVideo =
  (videoUrl: string, type?: string): Thunk =>
  (_, getState) => {
    if (isOnline(getState())) {
      navigationRef.navigate("VideoModal", { videoUrl, type, isNotYoutubeVideo: type !== undefined });
    } else showToast(Strings.TOAST_MESSAGES.UNABLE_TO_PLAY_VIDEO);
  };

/** Leads a mentor to a mentee's finished activity, or to the drawer when it can't be read any more. */
export const openReview =
  (runId: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    if (!runId) return;
    try {
      await dispatch(getProjectUserMentorActivitiesQuestion(runId));
      navigationRef.navigate("ActivitiesMentorQuestion", { projectUserId: runId });
    } catch (reason) {
      const isGone = isFailure(reason) && (reason.status === 403 || reason.status === 404);
      if (isGone) dispatch(closeChannel({ afterwards: () => resetStackAndNavigate("DrawerNavigator") }));
    }
  };
