import { StyleSheet, View } from "react-native";
import { Container, FloatingActionButton, OutlinedButton, SearchField, space } from "../../components";
import Colors from "../../components/Colors";
import { listOf, useList } from "../../core/lists";
import { useOnReturn, useParams } from "../../core/navigation";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { CommunityStyles } from "../CommunityStyles";
import { ForumList } from "../ForumList";
import { getSearchedThreadsPostData, getThreadsData, threadAt } from "../posts";
import { isStaff, rights } from "../rights";
import { useSearch } from "../useSearch";
import { openPostEditor } from "../ways";
import { PostCard } from "./PostCard";
import { ThreadHead } from "./ThreadHead";
import { useNewPost } from "./useNewPost";

export function ThreadPost() {
  useLanguage();
  const dispatch = useAppDispatch();
  const { slug = "", written } = useParams<"ThreadPost">();
  const thread = useAppSelector((state) => threadAt(state, slug));
  const staff = useAppSelector(isStaff);
  const { words, clear, field } = useSearch("searchInThread", () => posts.reload());
  const isSearch = thread?.id !== undefined && words !== "";
  const posts = useList(
    isSearch
      ? listOf(getSearchedThreadsPostData, { threadId: thread.id ?? "", text: words })
      : listOf(getThreadsData, slug),
  );
  // New or edited posts may change the search results.
  useOnReturn(() => isSearch && posts.reload());
  const { rows, from, scroll, showEarlier } = useNewPost(posts.rows, isSearch ? undefined : written);
  const { SEARCH_POSTS, SORRY_TEXT } = Strings.COMMUNITIES_SCREEN;
  const { SEARCH_POSTS_FIELD, SEARCH_POSTS_BUTTON, ADD_THREAD_POST, EARLIER_POSTS } = Strings.FORUM;
  return (
    <Container>
      <View style={CommunityStyles.ground}>
        <ForumList
          // Remount: the list caches row heights, which don't apply to another part of the thread.
          key={from}
          {...scroll}
          list={{ ...posts, rows }}
          onReloaded={clear}
          ListHeaderComponent={
            thread && (
              <>
                <ThreadHead thread={thread} />
                <SearchField
                  {...field}
                  placeholder={SEARCH_POSTS}
                  aria-label={SEARCH_POSTS_FIELD}
                  searchLabel={SEARCH_POSTS_BUTTON}
                  style={styles.search}
                />
                {showEarlier && (
                  <OutlinedButton onPress={showEarlier} style={styles.search}>
                    {EARLIER_POSTS}
                  </OutlinedButton>
                )}
              </>
            )
          }
          renderItem={({ item, index }) => thread && <PostCard post={item} thread={thread} place={index} />}
          emptyText={SORRY_TEXT}
          ListFooterComponent={<View style={CommunityStyles.underButton} />}
          action={
            thread &&
            rights.addPostToOpenThread.offered(thread.attributes ?? {}, staff) && (
              <FloatingActionButton
                label={ADD_THREAD_POST}
                onPress={() => dispatch(openPostEditor("addPostToOpenThread", thread))}
              />
            )
          }
        />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: space.m, marginTop: space.s, backgroundColor: Colors.WHITE },
});
