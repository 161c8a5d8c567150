import { type StyleProp, StyleSheet, Text, type TextStyle, View } from "react-native";
import type { Post } from "../../community/data";
import { getTrendingPost, visitForum } from "../../community/data";
import {
  markedWords,
  Placeholder,
  Placeholders,
  plainText,
  shortName,
  space,
  Touchable,
  typography,
} from "../../components";
import Colors from "../../components/Colors";
import Images from "../../components/Images";
import { MarkedText } from "../../components/MarkedText";
import Picture from "../../components/Picture";
import { useList } from "../../core/lists";
import { writtenMarks } from "../../core/markedText";
import { navigationRef } from "../../core/navigation";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { LandingPageCard, NothingThere } from "./LandingPageCard";
import { postDate } from "./postDate";

/** Preview of the forum. */
export function TrendingCard() {
  const dispatch = useAppDispatch();
  const { rows, isKnown, failure } = useList(getTrendingPost);
  const { TRENDING, TRENDING_SUBTITLE, TO_COMMUNITY } = Strings.CONNECTION_FEED;
  const openForum = () => {
    dispatch(visitForum());
    navigationRef.navigate("CommunitiesScreen");
  };
  return (
    <LandingPageCard
      icon={Images.TRENDING_ICON}
      title={TRENDING}
      subtitle={TRENDING_SUBTITLE}
      footer={TO_COMMUNITY}
      onPress={openForum}
    >
      {rows.map(({ id, attributes }) => (
        <TrendingPost key={id} post={attributes ?? {}} />
      ))}
      {isKnown && rows.length === 0 && (
        <NothingThere>{Strings.GENERIC_LANDING_PAGE.NO_TRENDING_POST}</NothingThere>
      )}
      {!isKnown && !failure && (
        <Placeholders>
          <Placeholder height={72} />
          <Placeholder height={72} />
        </Placeholders>
      )}
    </LandingPageCard>
  );
}

function TrendingPost({ post }: { post: Partial<Post> }) {
  const { thread_name = "", thread_slug, is_anonymous, created_at, created_by, content = "" } = post;
  const { POSTED, BY } = Strings.GENERIC_LANDING_PAGE;
  const author =
    is_anonymous || !created_by ? Strings.CONNECTION_FEED.ANONYMOUS : `${BY} ${shortName(created_by)}`;
  return (
    <Touchable
      onPress={() => navigationRef.navigate("ThreadPost", { slug: thread_slug })}
      style={styles.post}
    >
      <View style={styles.head}>
        <Picture of={Images.POST_ICON} style={styles.icon} />
        <Text style={[typography.strong, styles.words]}>
          {thread_name.trim()}
          <Text
            style={typography.small}
          >{` ${POSTED} ${created_at ? `${postDate(created_at)} ` : ""}${author}`}</Text>
        </Text>
      </View>
      <Text numberOfLines={2} style={typography.small}>
        <MarkedText marks={marks}>{plainText(content)}</MarkedText>
      </Text>
    </Touchable>
  );
}

const marks = writtenMarks<StyleProp<TextStyle>>({ link: {}, ...markedWords });

const styles = StyleSheet.create({
  post: {
    gap: space.xs,
    paddingVertical: space.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.SEPARATOR_COLOR,
  },
  head: { flexDirection: "row", gap: space.s },
  icon: { width: 20, height: 20 },
  words: { flex: 1 },
});
