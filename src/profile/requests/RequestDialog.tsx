import { Text } from "react-native";
import { ConfirmDialog, ReasonField, typography } from "../../components";
import { showToast, tellFailure } from "../../core/messages";
import { projectUserId } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { useWritten } from "../../core/written";
import { askStaff, type Wish } from "./mentorChangeRequests";

interface Words {
  title: string;
  text: string;
  placeholder: string;
  /** Shown before the user confirms. */
  lines: string[];
  sent: string;
}

const wordsFor: Record<Wish, () => Words> = {
  early_release() {
    const texts = Strings.PROFILE_SCREEN;
    return {
      title: texts.EARLY_EXIT_FROM_MENTORING_PROGRAMME,
      text: texts.PLEASE_STATE_THE_REASON_FOR_EXITING_THE_PROJECT_EARLY_IN_THE_BOX_BELOW,
      placeholder: texts.ADD_LEAVE_NOTE,
      lines: [
        texts.ONCE_YOU_EXIT_THE_PROJECT_YOU_WILL_NO_LONGER_HAVE_ACCESS_TO_YOUR_MENTOR,
        texts.ARE_YOU_SURE_YOU_WANT_TO_CONTINUE,
      ],
      sent: texts.LEAVE_REQUEST_SENT,
    };
  },
  mentor_change() {
    const texts = Strings.PROFILE_SCREEN;
    return {
      title: texts.DO_YOU_WANT_TO_CHANGE_MENTOR,
      text: texts.PLEASE_LET_US_KNOW_WHY_YOU_ARE_REQUESTING_A_CHANGE_OF_MENTOR_IN_THE_BOX_BELOW,
      placeholder: texts.CHANGE_MENTOR_REASON,
      lines: [],
      sent: Strings.TOAST_MESSAGES.MENTOR_CNAGE_REQUEST_CREATED_SUCCESSFULLY,
    };
  },
};

interface RequestDialogProps {
  wish: Wish;
  /** The id of an earlier request to leave that was declined. */
  earlier?: string;
  onClose: () => void;
}

/** Asks for a reason and sends the request to staff. The draft is kept until the server has accepted it. */
export function RequestDialog({ wish, earlier, onClose }: RequestDialogProps) {
  const dispatch = useAppDispatch();
  const written = useWritten(`${wish} of ${useAppSelector(projectUserId)}`, { reason: "" });
  const { reason } = written.values;
  const { title, text, placeholder, lines, sent } = wordsFor[wish]();
  const submit = async () => {
    if (!reason.trim()) return showToast(Strings.VALIDATION_MESSAGES.PLEASE_ENTER_TEXT);
    try {
      await written.send(() => dispatch(askStaff(wish, reason, earlier)));
    } catch (failure) {
      return dispatch(tellFailure(failure));
    }
    onClose();
    showToast(sent, { long: true });
  };
  return (
    <ConfirmDialog
      visible
      title={title}
      text={text}
      cancelText={Strings.PROFILE_SCREEN.CANCEL}
      onCancel={onClose}
      confirmText={Strings.PROFILE_SCREEN.CONFIRM}
      confirmDisabled={reason === ""}
      onConfirm={submit}
    >
      <ReasonField placeholder={placeholder} {...written.typed("reason")} />
      {lines.map((line) => (
        <Text key={line} style={typography.body}>
          {line}
        </Text>
      ))}
    </ConfirmDialog>
  );
}
