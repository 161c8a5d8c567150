import { firstWord } from "../../core/formatting";
import { includedRecord } from "../../core/http";
import type { RootState, Thunk } from "../../core/state";
import { channelsUser, channelUsers } from "../../messaging/data";

/** The signed-in mentee's mentor. Only from the mentoring channel, since groups have mentors too. */
export function ownMentor(state: RootState) {
  const document = channelUsers(state);
  const isOfTwo = (id: number | undefined) =>
    includedRecord(document, "channels", id)?.attributes?.channel_type === "mentoring";
  return document?.data?.find(
    ({ attributes }) => attributes?.role === "mentor" && isOfTwo(attributes.channel_id),
  )?.attributes;
}

/** Id of the mentoring channel. Undefined without a mentor. */
export const findMentorChannel = (): Thunk<Promise<number | undefined>> => async (dispatch, getState) => {
  if (!ownMentor(getState())) await dispatch(channelsUser());
  return ownMentor(getState())?.channel_id;
};

/** The mentor's first name. */
export const mentorName = (state: RootState) => firstWord(ownMentor(state)?.display_name) || "mentor";
