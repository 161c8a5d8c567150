import { answerLinked, readAnswer } from "../../calls/data";
import { navigateToScreen } from "../../core/navigation";
import type { Thunk } from "../../core/state";
import { currentChannel, goToConversation, selectedChannelItemIndex } from "../../messaging/data";

/** Leads to a conversation; what the link says of an appointment there is done at once, or never. */
export const followChannelLink =
  (channelId: number, link: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isOpen = () =>
      selectedChannelItemIndex(getState()) >= 0 && currentChannel(getState())?.channelId === channelId;
    if (isOpen()) navigateToScreen("Message");
    else await dispatch(goToConversation(channelId));
    const answer = readAnswer(link);
    if (answer && isOpen()) dispatch(answerLinked({ ...answer, channelId }));
  };
