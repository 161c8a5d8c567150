import { getProjectUserMentorActivitiesQuestion } from "../../../activities/data";
import { isOnline } from "../../../core/connectivity";
import { isFailure } from "../../../core/http";
import { showToast } from "../../../core/messages";
import { navigationRef, resetStackAndNavigate } from "../../../core/navigation";
import type { Thunk } from "../../../core/state";
import { Strings } from "../../../core/texts";
import { closeChannel } from "../../conversation/openChannel";
import { stillThere } from "../../conversation/stillThere";

/** Shows `image` on the full screen. `newImage`, the same picture in full size, gives only the proportions. */
export const openPicture = (image?: string, newImage?: string) =>
  navigationRef.navigate("ImageModal", { image, newImage });

/** Opens the player on the full screen. `type` is set for files, not for hosted videos. */
export const playVideo =
  (videoUrl: string, type?: string): Thunk =>
  (_, getState) => {
    if (isOnline(getState())) {
      navigationRef.navigate("VideoModal", { videoUrl, type, isNotYoutubeVideo: type !== undefined });
    } else showToast(Strings.TOAST_MESSAGES.UNABLE_TO_PLAY_VIDEO);
  };

/** Opens a mentee's finished activity for the mentor, or the drawer if the activity can't be loaded. */
export const openReview =
  (runId: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    if (!runId) return;
    const isThere = dispatch(stillThere());
    try {
      await dispatch(getProjectUserMentorActivitiesQuestion(runId));
      if (isThere()) navigationRef.navigate("ActivitiesMentorQuestion", { projectUserId: runId });
    } catch (reason) {
      const isGone = isFailure(reason) && (reason.status === 403 || reason.status === 404);
      if (isGone && isThere())
        dispatch(closeChannel({ afterwards: () => resetStackAndNavigate("DrawerNavigator") }));
    }
  };
