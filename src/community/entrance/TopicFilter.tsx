import { useState } from "react";
import { ChipField } from "../../components";
import { useList } from "../../core/lists";
import { Strings } from "../../core/texts";
import { TopicPicker } from "../TopicPicker";
import { getAllTopics } from "../topics";
import { withTopics } from "./threadChoice";
import type { ThreadChooser } from "./useThreadChoice";

/** The topics that the next search is limited to. */
export function TopicFilter({ chooser: { choice, change } }: { chooser: ThreadChooser }) {
  const [isOpen, setOpen] = useState(false);
  const { rows: topics } = useList(getAllTopics);
  const { topicIds } = choice;
  const choose = (ids: readonly string[]) => change((before) => withTopics(before, ids));
  const nameOf = (id: string) => topics.find((topic) => topic.id === id)?.attributes?.name ?? "";
  return (
    <>
      <ChipField
        label={Strings.COMMUNITIES_SCREEN.SELECT_TOPICS}
        chosen={topicIds.map((id) => ({ id, name: nameOf(id) }))}
        onRemove={(removed) => choose(topicIds.filter((id) => id !== removed))}
        onPress={() => setOpen(true)}
        mostShown={3}
        more={(count) => `+${count} ${Strings.ACTIVITIES_SCREEN.MORE}.`}
      />
      {isOpen && <TopicPicker chosen={topicIds} onChange={choose} onClose={() => setOpen(false)} />}
    </>
  );
}
