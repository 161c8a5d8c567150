import { useNavigation } from "@react-navigation/native";
import { StyleSheet, Text, View } from "react-native";
import { GlyphButton, LikeButton, space, typography, useLines } from "../../components";
import type { Resource } from "../../core/http";
import { showToast } from "../../core/messages";
import { useSingleRun } from "../../core/running";
import { useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { CommunityStyles, forumBlue } from "../CommunityStyles";
import { followThreads } from "../likes";
import type { Thread } from "../records";
import { attempt, rights } from "../rights";
import { ThreadLikes } from "../ThreadLikes";
import { updatedThread } from "../threads";
import { getTrendingPost } from "../trending";
import { openEditor } from "../ways";

/** The thread's title, topic and actions, above its posts. */
export function ThreadHead({ thread }: { thread: Resource<Thread> }) {
  useLanguage();
  const lines = useLines();
  const { attributes = {} } = thread;
  const { name, topic_ids } = attributes;
  // Lists don't include the topic. Its line is reserved, to avoid a layout shift.
  const [topic = {}] = topic_ids ?? [];
  return (
    <View style={CommunityStyles.card}>
      <View style={styles.title}>
        <View style={styles.words}>
          <Text
            numberOfLines={lines(1)}
            aria-label={Strings.formatString(Strings.FORUM.TOPIC_NAME, { topic: topic.name ?? "" })}
            style={typography.small}
          >
            {Strings.COMMUNITIES_SCREEN.TOPIC}
            <Text style={styles.topic}>{topic.name}</Text>
          </Text>
          <Text role="heading" style={typography.heading}>
            {name}
          </Text>
        </View>
        {rights.archiveOpenThread.offered(attributes) && <KeeperButtons thread={thread} />}
      </View>
      {rights.likeOpenThread.offered(attributes) && (
        <View style={CommunityStyles.actions}>
          <ThreadLikes thread={thread} act="likeOpenThread" />
          <FollowButton thread={thread} />
        </View>
      )}
    </View>
  );
}

function KeeperButtons({ thread: { id = "", attributes } }: { thread: Resource<Thread> }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isArchived = attributes?.is_archived === true;
  const { RENAME_THREAD, ARCHIVE_THREAD, RESTORE_THREAD, LEAVES_PAGE } = Strings.FORUM;
  const { THREAD_ARCHIVED_SUCCESSFULLY, THREAD_RESTORED_SUCCESSFULLY } = Strings.TOAST_MESSAGES;
  async function archive() {
    await dispatch(updatedThread({ id, is_archived: !isArchived }));
    dispatch(getTrendingPost());
    if (navigation.isFocused()) navigation.goBack();
    showToast(isArchived ? THREAD_RESTORED_SUCCESSFULLY : THREAD_ARCHIVED_SUCCESSFULLY);
  }
  const [runArchive] = useSingleRun(() => dispatch(attempt("archiveOpenThread", archive)));
  return (
    <>
      <GlyphButton
        aria-label={RENAME_THREAD}
        glyph="pencil"
        onPress={() => dispatch(openEditor("renameOpenThread", id))}
      />
      <GlyphButton
        aria-label={isArchived ? RESTORE_THREAD : ARCHIVE_THREAD}
        accessibilityHint={LEAVES_PAGE}
        glyph={isArchived ? "arrow-undo" : "archive"}
        onPress={() => runArchive()}
      />
    </>
  );
}

function FollowButton({ thread: { id = "", attributes } }: { thread: Resource<Thread> }) {
  const dispatch = useAppDispatch();
  const { follow_count: count = 0, current_user_follow_status: follows = false } = attributes ?? {};
  const word = follows ? Strings.FORUM.UNFOLLOW : Strings.FORUM.FOLLOW;
  return (
    <LikeButton
      sign="notifications"
      count={count}
      liked={follows}
      onPress={() =>
        dispatch(attempt("followOpenThread", () => dispatch(followThreads({ id, on: !follows }))))
      }
      label={Strings.formatString(Strings.FORUM.FOLLOWING, { count })}
      hint={word}
      likedColour={forumBlue}
      style={CommunityStyles.action}
    >
      {word}
    </LikeButton>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: "row", padding: space.m, paddingRight: space.s },
  words: { flex: 1, gap: space.xs },
  topic: { color: forumBlue },
});
