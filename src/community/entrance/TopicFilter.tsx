import Ionicons from "@expo/vector-icons/Ionicons";
import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { radius, space, Touchable, touchSize, typography } from "../../components";
import Colors from "../../components/Colors";
import { useList } from "../../core/lists";
import { Strings } from "../../core/texts";
import { TopicPicker } from "../TopicPicker";
import { getAllTopics } from "../topics";
import { withTopics } from "./threadChoice";
import type { ThreadChooser } from "./useThreadChoice";

const mostShown = 3;

/** The topics that the next search is limited to. */
export function TopicFilter({ chooser: { choice, change } }: { chooser: ThreadChooser }) {
  const [isOpen, setOpen] = useState(false);
  const { rows: topics } = useList(getAllTopics);
  const { topicIds } = choice;
  const choose = (ids: readonly string[]) => change((before) => withTopics(before, ids));
  const nameOf = (id: string) => topics.find((topic) => topic.id === id)?.attributes?.name ?? "";
  const { SELECT_TOPICS } = Strings.COMMUNITIES_SCREEN;
  return (
    <View style={styles.field}>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
        style={styles.scroll}
      >
        {topicIds.slice(0, mostShown).map((id) => (
          <Touchable
            key={id}
            aria-label={Strings.formatString(Strings.FORUM.REMOVE_TOPIC, { topic: nameOf(id) })}
            onPress={() => choose(topicIds.filter((each) => each !== id))}
            style={styles.chip}
          >
            <Text numberOfLines={1} style={[typography.small, styles.name]}>
              {nameOf(id)}
            </Text>
            <Ionicons name="close" size={16} color={Colors.GRAY} />
          </Touchable>
        ))}
      </ScrollView>
      <Touchable aria-label={SELECT_TOPICS} onPress={() => setOpen(true)} style={styles.open}>
        <Text numberOfLines={1} style={[typography.body, styles.hint]}>
          {topicIds.length === 0 && SELECT_TOPICS}
          {topicIds.length > mostShown &&
            `+${topicIds.length - mostShown} ${Strings.ACTIVITIES_SCREEN.MORE}.`}
        </Text>
        <Ionicons name="chevron-down" size={20} color={Colors.GRAY} />
      </Touchable>
      {isOpen && <TopicPicker chosen={topicIds} onChange={choose} onClose={() => setOpen(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.s,
    minHeight: touchSize + 4,
    paddingHorizontal: space.s,
    borderWidth: 1,
    borderColor: Colors.CHANNEL_SEPARATOR_COLOR,
    borderRadius: radius.pill,
  },
  scroll: { flexGrow: 0 },
  chips: { alignItems: "center", gap: space.s },
  chip: {
    maxWidth: 130,
    flexDirection: "row",
    alignItems: "center",
    gap: space.xs,
    minHeight: 32,
    paddingHorizontal: space.s,
    borderRadius: radius.pill,
    backgroundColor: Colors.DASHBOARD_CARDS_BG,
  },
  name: { flexShrink: 1, color: Colors.TITLE_TEXT },
  open: {
    flexGrow: 1,
    flexShrink: 0,
    flexDirection: "row",
    alignItems: "center",
    gap: space.s,
    paddingLeft: space.s,
  },
  hint: { flexGrow: 1, color: Colors.PLACEHOLDER },
});
