import { StyleSheet, Text, View } from "react-native";
import { Container, FloatingActionButton, SearchField, space, typography } from "../../components";
import { listOf, useList, useRecord } from "../../core/lists";
import { useParams } from "../../core/navigation";
import { useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { CommunityStyles } from "../CommunityStyles";
import { ForumList } from "../ForumList";
import { ThreadCard } from "../ThreadCard";
import { getSearchedThreadsData, getThreadsForTopic } from "../threads";
import { useNewThreads } from "../useNewThreads";
import { useSearch } from "../useSearch";
import { openEditorInTopic } from "../ways";

export function SelectedTopicScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const { topicId = "" } = useParams<"SelectedTopicScreen">();
  const { name, description } = useRecord("topics", topicId)?.attributes ?? {};
  const { words, clear, field } = useSearch("searchInTopic", () => threads.reload());
  const threads = useList(
    words
      ? listOf(getSearchedThreadsData, { text: words, topicIds: [topicId] })
      : listOf(getThreadsForTopic, topicId),
  );
  const { SEARCH_THREADS, SORRY_TEXT } = Strings.COMMUNITIES_SCREEN;
  return (
    <Container>
      <View style={CommunityStyles.ground}>
        <ForumList
          ref={useNewThreads()}
          list={threads}
          onReloaded={clear}
          ListHeaderComponent={
            <View style={[CommunityStyles.card, styles.head]}>
              <Text role="heading" style={[typography.title, typography.centred]}>
                {name}
              </Text>
              <Text style={[typography.body, typography.centred]}>{description}</Text>
              <SearchField {...field} placeholder={SEARCH_THREADS} searchLabel={Strings.FORUM.SEARCH} />
            </View>
          }
          renderItem={({ item }) => (
            <ThreadCard thread={item} renaming={words ? "renameFoundThread" : "renameThread"} />
          )}
          emptyText={SORRY_TEXT}
          ListFooterComponent={<View style={CommunityStyles.underButton} />}
          action={
            <FloatingActionButton
              label={Strings.COMMUNITIES_SCREEN.ADD_THREAD}
              onPress={() => dispatch(openEditorInTopic(topicId))}
            />
          }
        />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ head: { gap: space.s, padding: space.m } });
