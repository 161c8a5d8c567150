import Ionicons from "@expo/vector-icons/Ionicons";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import {
  CheckBox,
  MainButton,
  OutlinedButton,
  PaginationSpinner,
  RetryLine,
  space,
  TextArea,
  Touchable,
  typography,
} from "../../components";
import Colors from "../../components/Colors";
import { formatDate } from "../../core/formatting";
import { type Resource, requestBody } from "../../core/http";
import { useList } from "../../core/lists";
import { showToast } from "../../core/messages";
import { useSingleRun } from "../../core/running";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { findMentorChannel } from "../message/ownMentor";
import { PaneHeader } from "../message/PaneHeader";
import type { GoalStep } from "../records";
import { age } from "./age";
import {
  addGoalsNotesDetails,
  deleteGoalsNoteById,
  type GoalNote,
  getGoalsNotesDetails,
  noteDraft,
  writeNote,
} from "./notes";
import { PromptCards } from "./PromptCards";

interface NotesPaneProps {
  step: Resource<GoalStep>;
  onBack: () => void;
  /** With the chosen notes, in their order. */
  onShare: (notes: string[]) => void;
  onTellMood: () => void;
}

/** A mentee's own notes about a step, some of which may go to the mentor. */
export function NotesPane({ step, onBack, onShare, onTellMood }: NotesPaneProps) {
  const notes = useList(getGoalsNotesDetails, step.id ?? "");
  const [chosen, setChosen] = useState<readonly string[]>([]);
  const reload = async () => {
    setChosen([]);
    await notes.reload();
  };
  const choose = (id: string) =>
    setChosen((before) => (before.includes(id) ? before.filter((other) => other !== id) : [...before, id]));
  const share = () =>
    onShare(
      notes.rows
        .filter(({ id = "" }) => chosen.includes(id))
        .map(({ attributes }) => attributes?.notes ?? ""),
    );
  return (
    <>
      <PaneHeader title={Strings.GOALS_SCREEN.POP_UP.NOTES} onBack={onBack} />
      <PromptCards step={step.attributes} />
      <NewNote step={step} onAdded={reload} />
      {notes.failure && <RetryLine text={notes.failure.words} onPress={notes.reload} />}
      <PaginationSpinner animating={!notes.isKnown && !!notes.load} />
      {notes.rows.map((note) => (
        <Note
          key={note.id}
          note={note}
          isChosen={chosen.includes(note.id ?? "")}
          onChoose={choose}
          onDeleted={reload}
        />
      ))}
      <MainButton onPress={share}>Share with mentor</MainButton>
      <OutlinedButton onPress={onTellMood}>Update tracker</OutlinedButton>
    </>
  );
}

function NewNote({ step, onAdded }: { step: Resource<GoalStep>; onAdded: () => Promise<unknown> }) {
  const dispatch = useAppDispatch();
  const { id: stepId = "", attributes } = step;
  const text = useAppSelector((state) => noteDraft(state, stepId));
  const [fault, setFault] = useState<string>();
  const { ADD_YOUR_NOTE_HERE, ADD } = Strings.GOALS_SCREEN.POP_UP;

  const [add, adding] = useSingleRun(async () => {
    if (text === "") {
      setFault(Strings.VALIDATION_MESSAGES.PLEASE_ENTER_TEXT);
      return;
    }
    setFault(undefined);
    try {
      const note = {
        notes: text,
        project_user_goal_action_id: stepId,
        channel_id: await dispatch(findMentorChannel()).catch(() => undefined),
        project_user_id: attributes?.project_user_id,
      };
      await dispatch(addGoalsNotesDetails(requestBody("goal_notes", note)));
    } catch {
      setFault(Strings.GOAL_STEP.NOTE_NOT_SAVED);
      return;
    }
    dispatch(writeNote(stepId, ""));
    await onAdded();
  });
  return (
    <View style={styles.entry}>
      <TextArea
        placeholder={ADD_YOUR_NOTE_HERE}
        value={text}
        onChangeText={(written) => dispatch(writeNote(stepId, written))}
        editable={!adding}
        fault={fault}
      />
      <OutlinedButton onPress={add} disabled={adding} style={styles.add}>
        {ADD}
      </OutlinedButton>
    </View>
  );
}

interface NoteProps {
  note: Resource<GoalNote>;
  isChosen: boolean;
  onChoose: (id: string) => void;
  onDeleted: () => Promise<unknown>;
}

function Note({ note: { id = "", attributes }, isChosen, onChoose, onDeleted }: NoteProps) {
  const dispatch = useAppDispatch();
  const [failed, setFailed] = useState(false);
  const [remove, removing] = useSingleRun(async () => {
    setFailed(false);
    try {
      const deleted_at = formatDate(new Date(), "YYYY-MM-DDTHH:mm:ss.SSSZ");
      await dispatch(deleteGoalsNoteById({ id, deleted_at }));
    } catch {
      setFailed(true);
      return;
    }
    showToast(Strings.TOAST_MESSAGES.NOTE_DELETED_SUCCESSFULLY);
    await onDeleted();
  });
  return (
    <View style={styles.note}>
      <View style={styles.noteHead}>
        <CheckBox
          checked={isChosen}
          onPress={() => onChoose(id)}
          style={styles.words}
          textStyle={typography.small}
          aria-label={`${attributes?.notes}`}
        >
          {age(attributes?.created_at ?? "")}
        </CheckBox>
        <Touchable aria-label="Delete Note" onPress={remove} disabled={removing} style={styles.bin}>
          <Ionicons name="trash-outline" size={20} color={Colors.SUBTITLE_TEXT} />
        </Touchable>
      </View>
      <Text style={typography.body}>{attributes?.notes}</Text>
      {failed && (
        <Text role="alert" style={[typography.small, styles.fault]}>
          {Strings.GOAL_STEP.NOTE_NOT_DELETED}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { gap: space.s },
  add: { alignSelf: "flex-end" },
  note: {
    paddingBottom: space.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.CHANNEL_SEPARATOR_COLOR,
  },
  noteHead: { flexDirection: "row", alignItems: "center" },
  words: { flex: 1 },
  bin: { alignItems: "center" },
  fault: { color: Colors.ALERT_TEXT },
});
