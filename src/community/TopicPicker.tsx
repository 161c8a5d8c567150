import { CheckList, NoRows } from "../components";
import { useList } from "../core/lists";
import { Strings } from "../core/texts";
import { toggled } from "../core/toggled";
import { getAllTopics } from "./topics";

interface TopicPickerProps {
  chosen: readonly string[];
  onChange: (ids: readonly string[]) => void;
  /** Single choice: selecting a topic closes the list, selecting it again clears the choice. */
  one?: boolean;
  onClose: () => void;
}

/** Lets the user select among the project's active topics. */
export function TopicPicker({ chosen, onChange, one = false, onClose }: TopicPickerProps) {
  const topics = useList(getAllTopics);
  const ids = topics.rows.map(({ id = "" }) => id);
  const allChosen = ids.length > 0 && ids.every((id) => chosen.includes(id));
  function toggle(id: string) {
    onChange(toggled(one ? chosen.filter((each) => each === id) : chosen, id));
    if (one) onClose();
  }
  const { SELECT_TOPIC, SELECT_TOPICS, SORRY_TEXT_2 } = Strings.COMMUNITIES_SCREEN;
  return (
    <CheckList
      title={one ? SELECT_TOPIC : SELECT_TOPICS}
      entries={topics.rows.map(({ id = "", attributes }) => ({
        id,
        name: attributes?.name,
        checked: chosen.includes(id),
      }))}
      onPress={({ id }) => toggle(id)}
      all={one ? undefined : { checked: allChosen, onPress: () => onChange(allChosen ? [] : ids) }}
      instead={<NoRows list={topics} emptyText={SORRY_TEXT_2} />}
      onClose={onClose}
    />
  );
}
