import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { findMentorChannel, mentorName, ownMentor } from "./ownMentor";
import { shareWithMentorNotes } from "./shares";

/** What all last messages of a mentee to the mentor have in common. */
export function useMessageToMentor() {
  const dispatch = useAppDispatch();
  const mentor = useAppSelector(ownMentor);
  const name = useAppSelector(mentorName);
  return {
    title: Strings.formatString(Strings.PREPARED_MESSAGE.TO, { name }),
    avatarId: mentor?.avatar_id,
    async onSend(message: string) {
      const channelId = await dispatch(findMentorChannel());
      if (!channelId) return false;
      await dispatch(shareWithMentorNotes({ message, channelId }));
      return true;
    },
  };
}
