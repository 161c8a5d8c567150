import { useState } from "react";
import { shallowEqual } from "react-redux";
import { ChipField } from "../../components";
import { recordOf } from "../../core/lists";
import { useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { TopicPicker } from "../TopicPicker";
import { withTopics } from "./threadChoice";
import type { ThreadChooser } from "./useThreadChoice";

/** The topics selected for the next search. */
export function TopicFilter({ chooser: { choice, change } }: { chooser: ThreadChooser }) {
  const [isOpen, setOpen] = useState(false);
  const { topicIds } = choice;
  const choose = (ids: readonly string[]) => change((before) => withTopics(before, ids));
  // Topics that were closed meanwhile are no longer in the list.
  const names = useAppSelector(
    (state) => topicIds.map((id) => recordOf(state, "topics", id)?.attributes?.name ?? ""),
    shallowEqual,
  );
  return (
    <>
      <ChipField
        label={Strings.COMMUNITIES_SCREEN.SELECT_TOPICS}
        chosen={topicIds.map((id, place) => ({ id, name: names[place] ?? "" }))}
        onRemove={(removed) => choose(topicIds.filter((id) => id !== removed))}
        onPress={() => setOpen(true)}
        mostShown={3}
        more={(count) => `+${count} ${Strings.ACTIVITIES_SCREEN.MORE}.`}
      />
      {isOpen && <TopicPicker chosen={topicIds} onChange={choose} onClose={() => setOpen(false)} />}
    </>
  );
}
