import Ionicons from "@expo/vector-icons/Ionicons";
import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { space, Touchable, typography } from "../components";
import type { Resource } from "../core/http";
import { useAppDispatch } from "../core/state";
import { Strings, useLanguage } from "../core/texts";
import { CommunityStyles, forumBlue } from "./CommunityStyles";
import type { Topic } from "./records";
import { openEditor, openTopic } from "./ways";

export const TopicCard = memo(function TopicCard({ topic }: { topic: Resource<Topic> }) {
  useLanguage();
  const dispatch = useAppDispatch();
  const { name, description, can_edit } = topic.attributes ?? {};
  return (
    <View style={[CommunityStyles.card, styles.row]}>
      <Touchable onPress={() => openTopic(topic)} style={styles.words}>
        <Text numberOfLines={1} style={[typography.heading, styles.name]}>
          {name}
        </Text>
        <Text numberOfLines={1} style={typography.body}>
          {description}
        </Text>
      </Touchable>
      {can_edit && (
        <Touchable
          aria-label={Strings.FORUM.EDIT_TOPIC}
          onPress={() => dispatch(openEditor("topics", topic.id))}
          style={styles.pencil}
        >
          <Ionicons name="pencil" size={20} color={forumBlue} />
        </Touchable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  words: { flex: 1, padding: space.m },
  name: { color: forumBlue },
  pencil: { alignItems: "center", marginRight: space.s },
});
