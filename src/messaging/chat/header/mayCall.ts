/*
 * Combines the channel, the project and both people's preferences into one yes or no; a missing
 * record counts as no.
 */
import { isArchived, person, projectFlag } from "../../../core/project";
import type { RootState } from "../../../core/state";
import { channelMembers, getArchiveChannelData } from "../../channels/channelDocuments";

const wantsCalls = "text_and_video_calls";

/** Calls must be enabled in the project and by both members of the mentoring channel. */
export function mayCall(state: RootState): boolean {
  const other = getArchiveChannelData(state)?.attributes;
  // Without channel data this may match members that lack attributes; the `undefined` check below
  // still refuses the call.
  const preferences = channelMembers(state).filter(
    ({ attributes }) => attributes?.user_id === other?.user_id,
  );
  // If several entries match the other person, the last one decides.
  return (
    other !== undefined &&
    !other.is_archived &&
    !isArchived(state) &&
    projectFlag("video_call_enabled")(state) &&
    person(state)?.attributes?.communication_preference === wantsCalls &&
    preferences.at(-1)?.attributes?.communication_preference === wantsCalls
  );
}
