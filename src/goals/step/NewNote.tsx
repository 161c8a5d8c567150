import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { OutlinedButton, space, WritingArea } from "../../components";
import type { Resource } from "../../core/http";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { useWritten } from "../../core/written";
import { ownMentor } from "../../messaging/data";
import type { GoalStep } from "../records";
import { addGoalsNotesDetails } from "./notes";

interface NewNoteProps {
  step: Resource<GoalStep>;
  /** Reloads the notes. Resolves to false if that failed. */
  onAdded: () => Promise<boolean>;
  /** Called when the new note is in the list, unless the user has begun another one. */
  onListed: () => void;
}

/** Field for a new note. Keeps the draft until the server has saved it. */
export function NewNote({ step, onAdded, onListed }: NewNoteProps) {
  const dispatch = useAppDispatch();
  const { id: stepId = "", attributes } = step;
  const mentor = useAppSelector(ownMentor);
  const note = useWritten(`note on ${stepId}`, { text: "" });
  const { text } = note.values;
  const latest = useRef(text);
  useEffect(() => {
    latest.current = text;
  });
  const [isWanting, setWanting] = useState(false);
  const { PLEASE_ENTER_TEXT } = Strings.VALIDATION_MESSAGES;
  const { ADD_YOUR_NOTE_HERE, ADD } = Strings.GOALS_SCREEN.POP_UP;

  async function add() {
    setWanting(text === "");
    if (text === "") return;
    const isAdded = await note.send(save).then(
      () => true,
      () => false,
    );
    if (!isAdded) return;
    const isListed = await onAdded();
    if (isListed && latest.current === "") onListed();
  }
  const save = () =>
    dispatch(
      addGoalsNotesDetails({
        notes: text,
        project_user_goal_action_id: stepId,
        channel_id: mentor?.channel_id,
        project_user_id: attributes?.project_user_id,
      }),
    );
  return (
    <View style={styles.entry}>
      <WritingArea
        {...note.typed("text")}
        placeholder={ADD_YOUR_NOTE_HERE}
        fault={
          note.hasFailed
            ? Strings.GOAL_STEP.NOTE_NOT_SAVED
            : isWanting && !text
              ? PLEASE_ENTER_TEXT
              : undefined
        }
        style={styles.note}
      />
      <OutlinedButton onPress={add} disabled={note.isSending} style={styles.add}>
        {ADD}
      </OutlinedButton>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { gap: space.s },
  note: { minHeight: 74 },
  // On the left, away from the delete buttons: when the field shrinks, they move up, and a double press could delete a
  // note.
  add: { alignSelf: "flex-start" },
});
