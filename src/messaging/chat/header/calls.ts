import dayjs from "dayjs";
import { isCalling } from "../../../calls/data";
import { showToast } from "../../../core/messages";
import { isArchived, person, projectFlag } from "../../../core/project";
import type { RootState, Thunk } from "../../../core/state";
import { Strings } from "../../../core/texts";
import { channelMembers, getArchiveChannelData } from "../../channels/channelDocuments";

const wantsCalls = "text_and_video_calls";

/** Whether the two of a mentoring channel may call each other: project and both of them want it. */
export function mayCall(state: RootState): boolean {
  const other = getArchiveChannelData(state)?.attributes;
  const preferences = channelMembers(state).filter(
    ({ attributes }) => attributes?.user_id === other?.user_id,
  );
  return (
    other !== undefined &&
    !other.is_archived &&
    !isArchived(state) &&
    projectFlag("video_call_enabled")(state) &&
    person(state)?.attributes?.communication_preference === wantsCalls &&
    preferences.at(-1)?.attributes?.communication_preference === wantsCalls
  );
}

/** Young people are called between 8 in the morning and 9 in the evening. */
export const isCallTime = (hour: number) => hour >= 8 && hour < 21;

/** Whether a call can begin now; if not, the user has been told why. */
export const callMayBegin = (): Thunk<boolean> => (_, getState) => {
  const { VIDEO_RESTRICT_MESSAGE, CALL_IN_PROGRESS } = Strings.SCHEDULE_SCREEN;
  if (!isCallTime(dayjs().hour())) showToast(VIDEO_RESTRICT_MESSAGE, { long: true });
  else if (isCalling(getState())) showToast(CALL_IN_PROGRESS);
  else return true;
  return false;
};
