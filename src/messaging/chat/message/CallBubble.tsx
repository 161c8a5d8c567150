import { Text, View } from "react-native";
import { isCallShown } from "../../../calls/data";
import { Touchable } from "../../../components/buttons/Touchable";
import Images from "../../../components/Images";
import Picture from "../../../components/Picture";
import { firstWord } from "../../../core/formatting";
import { showToast } from "../../../core/messages";
import { type Thunk, useAppDispatch } from "../../../core/state";
import { Strings } from "../../../core/texts";
import type { ChatMessage } from "../../records";
import type { Kind } from "./kinds";
import { MessageStyles } from "./MessageStyles";
import { Said } from "./Said";
import type { Chat } from "./useChat";
import { isFromOther } from "./viewpoint";

interface CallBubbleProps {
  message: ChatMessage;
  chat: Chat;
  call: Extract<Kind, { is: "call" }>;
  joinCall?: () => void;
}

const joinUnlessBusy =
  (joinCall?: () => void): Thunk =>
  (_, getState) => {
    if (isCallShown(getState())) showToast(Strings.SCHEDULE_SCREEN.CALL_IN_PROGRESS);
    else joinCall?.();
  };

/** A call started from the chat: open to join, missed or ended. */
export function CallBubble({ message, chat, call, joinCall }: CallBubbleProps) {
  const dispatch = useAppDispatch();
  const isOwn = !isFromOther(message, chat);
  const { joinCallBubbleMessage, joinCallBubbleMessageWelsh, joinCallBubbleMessageSender } = MessageStyles;
  const style = [
    joinCallBubbleMessage,
    Strings.getLanguage() === "cy" && joinCallBubbleMessageWelsh,
    isOwn && joinCallBubbleMessageSender,
  ];
  return (
    <Said by={chat.authorOf(message.user_id)} isOwn={isOwn} heading={{ time: message.inserted_at }}>
      {call.state === "open" ? (
        <Touchable
          aria-label={`${Strings.SCHEDULE_SCREEN.JOIN_CALL} ${firstWord(chat.channelName)}`}
          onPress={() => dispatch(joinUnlessBusy(joinCall))}
          style={[style, MessageStyles.openCall]}
        >
          <CallTexts call={call} />
        </Touchable>
      ) : (
        <View style={style}>
          <CallTexts call={call} />
        </View>
      )}
    </Said>
  );
}

function CallTexts({ call: { state, seconds } }: Pick<CallBubbleProps, "call">) {
  const { JOIN_CALL, MISSED_VIDEO_CALL, VIDEO_CALL } = Strings.MESSAGE_SCREEN;
  const { text, icon } = {
    open: { text: JOIN_CALL, icon: Images.JOIN_CALL },
    missed: { text: MISSED_VIDEO_CALL, icon: Images.MISSED_CALL },
    ended: { text: VIDEO_CALL, icon: Images.CALL_COMPLETED },
  }[state];
  return (
    <>
      <View style={MessageStyles.callButtonIconWrapper}>
        <Picture of={icon} style={MessageStyles.joinCallBubbleMessageIcon} />
      </View>
      <View style={MessageStyles.callTexts}>
        <Text style={MessageStyles.callStatusText}>{text}</Text>
        {state === "ended" && (
          <Text style={MessageStyles.callStatusTimeStamp}>
            {`${Math.floor(seconds / 60)} min  ${seconds % 60} sec`}
          </Text>
        )}
      </View>
    </>
  );
}
