import { madeOnce } from "../../core/remote";
import { getScheduleCall, scheduleCall } from "./requests";
import { standingAppointment } from "./standing";

/** Two people have one appointment at a time: what stands after a lost answer is the one that was proposed. */
export const proposeOnce = madeOnce(scheduleCall, ({ channel_id, project_id }) => async (dispatch) => {
  const list = await dispatch(getScheduleCall({ channelId: channel_id, projectId: project_id }));
  const standing = standingAppointment(list, channel_id);
  return standing && { data: standing };
});
