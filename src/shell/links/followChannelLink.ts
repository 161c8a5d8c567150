import { answerLinked, readAnswer } from "../../calls/data";
import { tell } from "../../core/messages";
import { navigateToScreen } from "../../core/navigation";
import { mustDoSurvey } from "../../core/project";
import type { Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import { goToConversation, isChannelOpen } from "../../messaging/data";

/**
 * Opens a conversation, unless the user must complete a survey first. The appointment reply in the link is sent now or
 * dropped, never later.
 */
export const followChannelLink =
  (channelId: number, link: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (mustDoSurvey(getState())) {
      dispatch(tell(Strings.OPEN_SURVEY_INCOMPLETE));
      return;
    }
    const isOpen = () => isChannelOpen(getState(), channelId);
    if (isOpen()) navigateToScreen("Message");
    else await dispatch(goToConversation(channelId));
    const answer = readAnswer(link);
    if (answer && isOpen()) dispatch(answerLinked({ ...answer, channelId }));
  };
