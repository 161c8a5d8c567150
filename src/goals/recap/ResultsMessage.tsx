import { firstWord } from "../../core/formatting";
import { greetingName } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import type { SelfAssessment } from "../../profile/data";
import { endDay, projectEnd } from "../farewell/endDay";
import { MessagePopUp } from "../message/MessagePopUp";
import { mentorName } from "../message/mentor";
import { shareWithMentorNotes } from "../message/shares";
import { useMessageToMentor } from "../message/useMessageToMentor";
import type { Mentee } from "../records";
import { praise, shareText } from "./results";

interface WritingProps {
  exit: Partial<SelfAssessment> | undefined;
  /** Name of the saved draft. */
  name: string;
  /** Goes on without a message. */
  goOn: () => unknown;
  onClose: () => void;
  onDone: () => unknown;
}

/** The mentee shares the results with the mentor. */
export function ToMentor({ entry, exit, goOn, ...popUp }: WritingProps & { entry: WritingProps["exit"] }) {
  const message = useMessageToMentor("GoodByeMentee");
  const mentor = useAppSelector(mentorName);
  const mentee = useAppSelector(greetingName);
  return (
    <MessagePopUp
      {...message}
      {...popUp}
      text={shareText(entry, exit, mentor, mentee)}
      wayOn={{ title: Strings.PREPARED_MESSAGE.GO_ON, onPress: goOn }}
    />
  );
}

/** The mentor congratulates the mentee. */
export function ToMentee({ mentee, exit, goOn, ...popUp }: WritingProps & { mentee: Partial<Mentee> }) {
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
      {...popUp}
      title={Strings.formatString(Strings.PREPARED_MESSAGE.TO, { name: mentee_name })}
      avatarId={avatar_id}
      text={praise(exit, firstWord(mentee_name), end)}
      onSend={send}
      wayOn={{ title: Strings.PREPARED_MESSAGE.GO_ON, onPress: goOn }}
    />
  );
}
