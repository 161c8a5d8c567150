import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { keepFarewellPlace, type Page } from "../farewell/farewellPlace";
import { findMentorChannel, useMentor } from "./mentor";
import { shareWithMentorNotes } from "./shares";

/** Shared by all the mentee's last messages to the mentor. `next`: where to resume once it is sent. */
export function useMessageToMentor(next: Page) {
  const dispatch = useAppDispatch();
  const { mentor, name } = useMentor();
  return {
    title: Strings.formatString(Strings.PREPARED_MESSAGE.TO, { name }),
    avatarId: mentor?.avatar_id,
    async onSend(message: string) {
      const channelId = await dispatch(findMentorChannel());
      if (!channelId) return false;
      await dispatch(shareWithMentorNotes({ message, channelId }));
      await dispatch(keepFarewellPlace(next));
      return true;
    },
  };
}
