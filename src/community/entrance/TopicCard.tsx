import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { GlyphButton, space, Touchable, typography, useLines } from "../../components";
import type { Resource } from "../../core/http";
import { useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { CommunityStyles, forumBlue } from "../CommunityStyles";
import type { Topic } from "../records";
import { rights } from "../rights";
import { openEditor, openTopic } from "../ways";

export const TopicCard = memo(function TopicCard({ topic }: { topic: Resource<Topic> }) {
  useLanguage();
  const lines = useLines();
  const dispatch = useAppDispatch();
  const { attributes = {} } = topic;
  const { name, description } = attributes;
  return (
    <View style={[CommunityStyles.card, styles.row]}>
      <Touchable onPress={() => openTopic(topic)} style={styles.words}>
        <Text numberOfLines={lines(1)} style={[typography.heading, styles.name]}>
          {name}
        </Text>
        <Text numberOfLines={lines(1)} style={typography.body}>
          {description}
        </Text>
      </Touchable>
      {rights.editTopic.offered(attributes) && (
        <GlyphButton
          aria-label={Strings.COMMUNITIES_SCREEN.EDIT_TOPIC}
          glyph="pencil"
          onPress={() => dispatch(openEditor("editTopic", topic.id))}
          style={styles.pencil}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  words: { flex: 1, padding: space.m },
  name: { color: forumBlue },
  pencil: { marginRight: space.s },
});
