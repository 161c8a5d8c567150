import { useEffect } from "react";
import { firstWord } from "../../core/formatting";
import { type RootState, type Thunk, useAppDispatch, useAppSelector } from "../../core/state";
import { channelsUser, ownMentor } from "../../messaging/data";

/**
 * Id of the mentee's conversation with their mentor. Undefined without a mentor. Always asks the server: staff can change
 * the mentor while the app is open, and the former one must not get what the mentee shares.
 */
export const findMentorChannel = (): Thunk<Promise<number | undefined>> => async (dispatch, getState) => {
  await dispatch(channelsUser());
  return ownMentor(getState())?.channel_id;
};

/** The mentor's first name. */
export const mentorName = (state: RootState) => firstWord(ownMentor(state)?.display_name) || "mentor";

/** For messages that greet the mentor by name: asks who it is now. */
export function useMentor() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(channelsUser.inBackground());
  }, [dispatch]);
  return { mentor: useAppSelector(ownMentor), name: useAppSelector(mentorName) };
}
