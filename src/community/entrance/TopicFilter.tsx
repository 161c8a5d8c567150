import Ionicons from "@expo/vector-icons/Ionicons";
import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { CheckList, radius, space, Touchable, touchSize, typography } from "../../components";
import Colors from "../../components/Colors";
import { useList } from "../../core/lists";
import { Strings } from "../../core/texts";
import { getAllTopics } from "../topics";
import { toggled, withTopics } from "./threadChoice";
import type { ThreadChooser } from "./useThreadChoice";

const mostShown = 3;

/** The topics that the next search is limited to. */
export function TopicFilter({ chooser: { choice, change } }: { chooser: ThreadChooser }) {
  const [isOpen, setOpen] = useState(false);
  const { rows: topics, isKnown } = useList(getAllTopics);
  if (!isKnown) return null;

  const { topicIds } = choice;
  const entries = topics.map(({ id = "", attributes }) => ({
    id,
    name: attributes?.name,
    checked: topicIds.includes(id),
  }));
  const choose = (ids: readonly string[]) => change((before) => withTopics(before, ids));
  const toggle = (id: string) => choose(toggled(topicIds, id));
  const chosen = entries.filter(({ checked }) => checked);
  const allChosen = chosen.length === entries.length;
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
        {chosen.slice(0, mostShown).map(({ id, name }) => (
          <Touchable
            key={id}
            aria-label={Strings.formatString(Strings.FORUM.REMOVE_TOPIC, { topic: name ?? "" })}
            onPress={() => toggle(id)}
            style={styles.chip}
          >
            <Text numberOfLines={1} style={[typography.small, styles.name]}>
              {name}
            </Text>
            <Ionicons name="close" size={16} color={Colors.GRAY} />
          </Touchable>
        ))}
      </ScrollView>
      <Touchable aria-label={SELECT_TOPICS} onPress={() => setOpen(true)} style={styles.open}>
        <Text numberOfLines={1} style={[typography.body, styles.hint]}>
          {chosen.length === 0 && SELECT_TOPICS}
          {chosen.length > mostShown && `+${chosen.length - mostShown} ${Strings.ACTIVITIES_SCREEN.MORE}.`}
        </Text>
        <Ionicons name="chevron-down" size={20} color={Colors.GRAY} />
      </Touchable>
      {isOpen && (
        <CheckList
          title={SELECT_TOPICS}
          entries={entries}
          onPress={({ id }) => toggle(id)}
          all={{
            checked: allChosen,
            onPress: () => choose(allChosen ? [] : entries.map(({ id }) => id)),
          }}
          onClose={() => setOpen(false)}
        />
      )}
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
