import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import { FloatingActionButton, SearchField, space } from "../../components";
import Colors from "../../components/Colors";
import type { Resource } from "../../core/http";
import { type ListView, useList } from "../../core/lists";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { CommunityStyles } from "../CommunityStyles";
import { ForumList } from "../ForumList";
import type { Thread } from "../records";
import { attempt } from "../rights";
import { ThreadCard } from "../ThreadCard";
import { getArchivedThreads, getSearchedThreadsData, getThreads, type ThreadSearch } from "../threads";
import { useNewThreads } from "../useNewThreads";
import { openEditor } from "../ways";
import { TopicFilter } from "./TopicFilter";
import { allActive, isSearch, withText } from "./threadChoice";
import type { ThreadChooser } from "./useThreadChoice";

/** The project's active threads, archived threads or search results. */
export function Threads({ chooser }: { chooser: ThreadChooser }) {
  const { choice, change, search, reset } = chooser;
  const { shown, text } = choice;
  const action = <ThreadActions chooser={chooser} />;
  return (
    <View style={CommunityStyles.ground}>
      {shown !== "archived" && (
        <View style={styles.search}>
          <TopicFilter chooser={chooser} />
          <SearchField
            text={text}
            onChangeText={(typed) => change((before) => withText(before, typed))}
            onClear={reset}
            onSearch={search}
            canSearch
            placeholder={Strings.COMMUNITIES_SCREEN.SEARCH_THREADS}
            searchLabel={Strings.FORUM.SEARCH}
          />
        </View>
      )}
      {shown === "active" && <ListedThreads list={getThreads} action={action} />}
      {isSearch(shown) && <FoundThreads search={shown} action={action} />}
      {shown === "archived" && (
        <>
          <ListedThreads list={getArchivedThreads} />
          {/* The way back to the active threads, available even if the list fails to load. */}
          {action}
        </>
      )}
    </View>
  );
}

type Floating = Pick<ComponentProps<typeof ForumList>, "action">;
const ListedThreads = ({ list, action }: Floating & { list: typeof getThreads }) => (
  <ThreadList threads={useList(list)} action={action} />
);
const FoundThreads = ({ search, action }: Floating & { search: ThreadSearch }) => (
  <ThreadList threads={useList(getSearchedThreadsData, search)} action={action} />
);

const ThreadList = ({ threads, action }: Floating & { threads: ListView<Resource<Thread>> }) => (
  <ForumList
    ref={useNewThreads()}
    list={threads}
    action={action}
    renderItem={({ item }) => <ThreadCard thread={item} />}
    emptyText={Strings.COMMUNITIES_SCREEN.SORRY_TEXT}
    ListFooterComponent={<View style={CommunityStyles.underButton} />}
  />
);

function ThreadActions({ chooser: { choice, change, reset } }: { chooser: ThreadChooser }) {
  const dispatch = useAppDispatch();
  const { ARCHIVED_THREADS, ACTIVE_THREAD, ADD_THREAD } = Strings.COMMUNITIES_SCREEN;
  const showArchived = () => change(() => ({ ...allActive, shown: "archived" }));
  const addThread = attempt("addThread", () => {
    reset();
    dispatch(openEditor("addThread"));
  });
  return (
    <FloatingActionButton
      label={Strings.FORUM.THREAD_ACTIONS}
      items={
        choice.shown === "archived"
          ? [{ label: ACTIVE_THREAD, icon: "chatbubbles", color: "#9b59b6", onPress: reset }]
          : [
              { label: ARCHIVED_THREADS, icon: "archive", color: "#1abc9c", onPress: showArchived },
              { label: ADD_THREAD, icon: "add", color: "#1abc9c", onPress: () => dispatch(addThread) },
            ]
      }
    />
  );
}

const styles = StyleSheet.create({
  search: { gap: space.s, padding: space.m, backgroundColor: Colors.WHITE },
});
