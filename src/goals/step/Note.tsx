import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { CheckBox, RemoveButton, space, typography, useReadOut } from "../../components";
import Colors from "../../components/Colors";
import { formatDate } from "../../core/formatting";
import type { Resource } from "../../core/http";
import { showToast } from "../../core/messages";
import { useSingleRun } from "../../core/running";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import type { GoalNote } from "../records";
import { age } from "./age";
import { deleteGoalsNoteById } from "./notes";

interface NoteProps {
  note: Resource<GoalNote>;
  /** Index of the note. */
  place: number;
  isChosen: boolean;
  onChoose: (id: string) => void;
  onDeleted: () => Promise<unknown>;
}

/** One of the mentee's notes. Can be selected for sharing, or deleted. */
export function Note({ note: { id = "", attributes }, place, isChosen, onChoose, onDeleted }: NoteProps) {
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
  useReadOut(failed && Strings.GOAL_STEP.NOTE_NOT_DELETED);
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
        <RemoveButton
          place={place}
          aria-label="Delete Note"
          glyph="trash-outline"
          color={Colors.SUBTITLE_TEXT}
          onPress={remove}
          disabled={removing}
        />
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
  note: {
    paddingBottom: space.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.CHANNEL_SEPARATOR_COLOR,
  },
  noteHead: { flexDirection: "row", alignItems: "center" },
  words: { flex: 1 },
  fault: { color: Colors.ALERT_TEXT },
});
