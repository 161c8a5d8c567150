import { firstWord } from "../../core/formatting";
import { greetingName, projectUserId } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import type { SelfAssessment } from "../../profile/data";
import { endDay, projectEnd } from "../farewell/endDay";
import { MessagePopUp } from "../message/MessagePopUp";
import { mentorName } from "../message/ownMentor";
import { shareWithMentorNotes } from "../message/shares";
import { useMessageToMentor } from "../message/useMessageToMentor";
import type { Mentee } from "../records";
import { praise, shareText } from "./results";

interface WritingProps {
  exit: Partial<SelfAssessment> | undefined;
  onClose: () => void;
  /** `isSent`: a message was sent. */
  onDone: (isSent: boolean) => unknown;
}

/** The mentee shares the results with the mentor. */
export function ToMentor({ entry, exit, onClose, onDone }: WritingProps & { entry: WritingProps["exit"] }) {
  const message = useMessageToMentor("GoodByeMentee");
  const mentor = useAppSelector(mentorName);
  const name = useAppSelector(greetingName);
  return (
    <MessagePopUp
      {...message}
      name={`results of ${useAppSelector(projectUserId)}`}
      text={shareText(entry, exit, mentor, name)}
      wayOn={{ title: Strings.PREPARED_MESSAGE.GO_ON, onPress: () => onDone(false) }}
      onClose={onClose}
      onDone={() => onDone(true)}
    />
  );
}

/** The mentor congratulates the mentee. */
export function ToMentee({ mentee, exit, onClose, onDone }: WritingProps & { mentee: Partial<Mentee> }) {
  const dispatch = useAppDispatch();
  const end = endDay(useAppSelector(projectEnd)) || Strings.RESULTS.PROJECT_END;
  const { channel_id: channelId, mentee_name = "", avatar_id } = mentee;
  const send = async (message: string) => {
    if (!channelId) return false;
    await dispatch(shareWithMentorNotes({ message, channelId }));
    return true;
  };
  return (
    <MessagePopUp
      name={`praise in ${channelId}`}
      title={Strings.formatString(Strings.PREPARED_MESSAGE.TO, { name: mentee_name })}
      avatarId={avatar_id}
      text={praise(exit, firstWord(mentee_name), end)}
      onSend={send}
      wayOn={{ title: Strings.PREPARED_MESSAGE.GO_ON, onPress: () => onDone(false) }}
      onClose={onClose}
      onDone={() => onDone(true)}
    />
  );
}
