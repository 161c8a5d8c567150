import { type ComponentRef, type RefObject, useEffect, useState } from "react";
import type { ScrollView } from "react-native";
import { MainButton, OutlinedButton, PaginationSpinner, RetryLine } from "../../components";
import type { Resource } from "../../core/http";
import { useList } from "../../core/lists";
import { Strings } from "../../core/texts";
import { toggled } from "../../core/toggled";
import { PaneHeader } from "../message/PaneHeader";
import type { GoalStep } from "../records";
import { NewNote } from "./NewNote";
import { Note } from "./Note";
import { getGoalsNotesDetails } from "./notes";
import { PromptCards } from "./PromptCards";

interface NotesPaneProps {
  step: Resource<GoalStep>;
  /** The scroll view that contains the pane. */
  scroll: RefObject<ComponentRef<typeof ScrollView> | null>;
  onBack: () => void;
  /** Called with the selected notes, in list order. */
  onShare: (notes: string[]) => void;
  /** Called with the text of a deleted note. */
  onDeleted: (note: string) => void;
  onTellMood: () => void;
}

/** The mentee's private notes about a step. Selected ones can be shared with the mentor. */
export function NotesPane({ step, scroll, onBack, onShare, onDeleted, onTellMood }: NotesPaneProps) {
  const notes = useList(getGoalsNotesDetails, step.id ?? "");
  const [chosen, setChosen] = useState<readonly string[]>([]);
  /** Resolves to false if that failed: the list then offers a retry. */
  const reload = () => {
    setChosen([]);
    return notes.reload().then(
      () => true,
      () => false,
    );
  };
  // Scroll to a new note: it is added at the end, and users who don't see it would add it again.
  const [added, setAdded] = useState(0);
  useEffect(() => {
    if (added > 0) scroll.current?.scrollToEnd();
  }, [added, scroll]);
  const choose = (id: string) => setChosen((before) => toggled(before, id));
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
      <NewNote step={step} onAdded={reload} onListed={() => setAdded((count) => count + 1)} />
      {notes.failure && <RetryLine text={notes.failure.words} onPress={notes.reload} />}
      <PaginationSpinner animating={!notes.isKnown && !!notes.load} />
      {notes.rows.map((note, place) => (
        <Note
          key={note.id}
          note={note}
          place={place}
          isChosen={chosen.includes(note.id ?? "")}
          onChoose={choose}
          onDeleted={() => {
            onDeleted(note.attributes?.notes ?? "");
            return reload();
          }}
        />
      ))}
      <MainButton onPress={share}>Share with mentor</MainButton>
      <OutlinedButton onPress={onTellMood}>Update tracker</OutlinedButton>
    </>
  );
}
