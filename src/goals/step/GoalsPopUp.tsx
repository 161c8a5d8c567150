import { type ComponentProps, type ComponentRef, useRef, useState } from "react";
import type { ScrollView } from "react-native";
import { LockedModal, OutlinedButton } from "../../components";
import type { Resource } from "../../core/http";
import type { RemoteList } from "../../core/lists";
import { type Thunk, useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { goToConversation } from "../../messaging/data";
import { MessagePane, MessageSent } from "../message/MessagePane";
import { findMentorChannel, useMentor } from "../message/mentor";
import { type StepShare, shareWithMentorGoalsNotes } from "../message/shares";
import { usePreparedMessage } from "../message/usePreparedMessage";
import { betweenNotes } from "../message/withNotes";
import { TrackerPane } from "../mood/TrackerPane";
import type { Goal, GoalStep, Mentee } from "../records";
import { MainPane } from "./MainPane";
import { NotesPane } from "./NotesPane";

type Pane = "Main" | "Notes" | "ShareWithMentor" | "UpdateTraker" | "Sent";

interface GoalsPopUpProps {
  step: Resource<GoalStep>;
  /** The list that contains the step. */
  steps: RemoteList<undefined, GoalStep>;
  /** The goal that the step belongs to. */
  goal: Resource<Goal> | undefined;
  /** Retries if the goal couldn't be loaded with the steps. */
  loadGoal?: () => unknown;
  /** Set when a mentor views a mentee's step, which is then read-only. */
  mentee: Partial<Mentee> | undefined;
  /** `isUpdated`: the page below must reload the step or goal. */
  onClose: (isUpdated: boolean) => void;
}

/** Pop-up for one step: prompts, notes, a message to the mentor, and the mood. Mount it to open it. */
export function GoalsPopUp({ step, steps, goal, loadGoal, mentee, onClose }: GoalsPopUpProps) {
  const dispatch = useAppDispatch();
  const [pane, setPane] = useState<Pane>("Main");
  const [isUpdated, setIsUpdated] = useState(false);
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const title = step.attributes?.definition?.details?.title ?? "";

  const draft = usePreparedMessage(
    `words about step ${step.id}`,
    (text) => dispatch(tellMentor({ message: text, stepId: step.id ?? "", steps })),
    () => {
      setIsUpdated(true);
      setPane("Sent");
    },
  );
  const close = () => onClose(isUpdated);
  const chat = () => {
    close();
    return dispatch(goToConversation(mentee?.channel_id ?? "mentor"));
  };
  const share = (chosen: string[]) => {
    draft.begin(chosen);
    setPane("ShareWithMentor");
  };
  return (
    <LockedModal
      visible
      label={title || Strings.GOALS_SCREEN.POP_UP.NOTES}
      page={pane}
      scroll={scroll}
      // No close button on the notes, where it could be pressed by accident while writing.
      onClose={pane === "Notes" ? undefined : close}
      busy={draft.isSending}
    >
      {pane === "Main" && (
        <MainPane
          step={step.attributes}
          mentee={mentee}
          onWriteNotes={() => setPane("Notes")}
          onChat={chat}
        />
      )}
      {pane === "Notes" && (
        <NotesPane
          step={step}
          scroll={scroll}
          onBack={() => setPane("Main")}
          onShare={share}
          onDeleted={draft.withdraw}
          onTellMood={() => setPane("UpdateTraker")}
        />
      )}
      {pane === "ShareWithMentor" && (
        <SharePane title={title} draft={draft} onBack={() => setPane("Notes")} />
      )}
      {pane === "Sent" && (
        <>
          <MessageSent />
          <OutlinedButton onPress={chat}>{Strings.GOALS_SCREEN.POP_UP.GO_TO_MESSAGE_CHANNEL}</OutlinedButton>
        </>
      )}
      {pane === "UpdateTraker" && (
        <TrackerPane
          goal={goal}
          loadGoal={loadGoal}
          stepId={step.id}
          onBack={() => setPane("Notes")}
          onSaved={() => setIsUpdated(true)}
          onChat={chat}
        />
      )}
    </LockedModal>
  );
}

interface SharePaneProps extends Pick<ComponentProps<typeof MessagePane>, "draft" | "onBack"> {
  title: string;
}

function SharePane({ title: noteTitle, ...pane }: SharePaneProps) {
  const { mentor, name: mentor_name } = useMentor();
  const { SHARE_NOTES_FOR_GOALS, SHARE_WITH_MENTOR_SINGLE } = Strings.GOALS_SCREEN.POP_UP;
  const text = Strings.formatString(SHARE_NOTES_FOR_GOALS, {
    hi: Strings.GENERIC_LANDING_PAGE.HI,
    mentor_name,
    notes: pane.draft.notes.join(betweenNotes),
    noteTitle,
  });
  return <MessagePane title={SHARE_WITH_MENTOR_SINGLE} avatarId={mentor?.avatar_id} text={text} {...pane} />;
}

/** Resolves to false if the mentee has no mentor. */
const tellMentor =
  (words: Omit<StepShare, "channelId">): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    const channelId = await dispatch(findMentorChannel());
    if (!channelId) return false;
    await dispatch(shareWithMentorGoalsNotes({ ...words, channelId }));
    return true;
  };
