import { MainButton } from "../../components";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { goToConversation } from "../../messaging/data";

/** Opens the user's first conversation. */
export function ConversationsButton() {
  const dispatch = useAppDispatch();
  return (
    <MainButton onPress={() => dispatch(goToConversation("first", { anew: false }))}>
      {Strings.GENERIC_LANDING_PAGE.TAKE_ME_TO_CONVERSATIONS}
    </MainButton>
  );
}
