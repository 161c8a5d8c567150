import { StyleSheet, View } from "react-native";
import { OutlinedButton, space, WritingArea } from "../../components";
import type { Resource } from "../../core/http";
import { useSingleRun } from "../../core/running";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { useWritten } from "../../core/written";
import { findMentorChannel } from "../message/ownMentor";
import type { GoalStep } from "../records";
import { addGoalsNotesDetails } from "./notes";

interface NoteDraft {
  text: string;
  /** On its way to the server. */
  isSaving?: boolean;
  /** Why it isn't there yet. */
  fault?: string;
}

interface NewNoteProps {
  step: Resource<GoalStep>;
  onAdded: () => Promise<unknown>;
}

/** Takes a note, which stays in its field until the server has it. */
export function NewNote({ step, onAdded }: NewNoteProps) {
  const dispatch = useAppDispatch();
  const { id: stepId = "", attributes } = step;
  const [{ text, isSaving, fault }, write] = useWritten<NoteDraft>(`note on ${stepId}`, { text: "" });
  const { ADD_YOUR_NOTE_HERE, ADD } = Strings.GOALS_SCREEN.POP_UP;

  const [add] = useSingleRun(async () => {
    if (text === "") {
      write({ text, fault: Strings.VALIDATION_MESSAGES.PLEASE_ENTER_TEXT });
      return;
    }
    // Another user may be signed in by the time the answer comes.
    const saved = { text, isSaving: true };
    write(saved);
    try {
      const note = {
        notes: text,
        project_user_goal_action_id: stepId,
        channel_id: await dispatch(findMentorChannel()).catch(() => undefined),
        project_user_id: attributes?.project_user_id,
      };
      await dispatch(addGoalsNotesDetails(note));
    } catch {
      write({ text, fault: Strings.GOAL_STEP.NOTE_NOT_SAVED }, saved);
      return;
    }
    write(undefined, saved);
    await onAdded();
  });
  return (
    <View style={styles.entry}>
      <WritingArea
        placeholder={ADD_YOUR_NOTE_HERE}
        value={text}
        onChangeText={(written) => write({ text: written })}
        editable={!isSaving}
        fault={fault}
        style={styles.note}
      />
      <OutlinedButton onPress={add} disabled={isSaving} style={styles.add}>
        {ADD}
      </OutlinedButton>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { gap: space.s },
  note: { minHeight: 74 },
  // Away from the notes' bins: when the field shrinks, they move up to where a second press falls.
  add: { alignSelf: "flex-start" },
});
