import Ionicons from "@expo/vector-icons/Ionicons";
import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { AuthorLine, LikeButton, space, Touchable, touchSize, typography } from "../components";
import Colors from "../components/Colors";
import type { Resource } from "../core/http";
import { guarded } from "../core/project";
import { useAppDispatch } from "../core/state";
import { Strings, useLanguage } from "../core/texts";
import { CommunityStyles, forumBlue } from "./CommunityStyles";
import type { Thread } from "./records";
import { likeThreads } from "./threads";
import { openEditor, openPostEditor, openThread } from "./ways";

/** One thread in a list: who began it, its name, and what can be done with it from here. */
export const ThreadCard = memo(function ThreadCard({ thread }: { thread: Resource<Thread> }) {
  useLanguage();
  const dispatch = useAppDispatch();
  const { created_by, created_at, name, can_edit, is_archived } = thread.attributes ?? {};
  return (
    <View style={CommunityStyles.card}>
      <Touchable onPress={() => openThread(thread)} style={styles.thread}>
        <AuthorLine author={created_by} written={created_at} />
        <Text style={typography.strong}>{name}</Text>
      </Touchable>
      {can_edit && (
        <Touchable
          aria-label={Strings.FORUM.EDIT_THREAD}
          onPress={() => dispatch(openEditor("threads", thread.id))}
          style={styles.pencil}
        >
          <Ionicons name="pencil" size={20} color={forumBlue} />
        </Touchable>
      )}
      {!is_archived && <Actions thread={thread} />}
    </View>
  );
});

function Actions({ thread }: { thread: Resource<Thread> }) {
  const dispatch = useAppDispatch();
  const { id = "", attributes } = thread;
  const { like_count = 0, current_user_like_status: liked = false } = attributes ?? {};
  const { LIKES_ONE, LIKES_MANY, ADD_POST } = Strings.FORUM;
  const { LIKE, POST } = Strings.COMMUNITIES_SCREEN;
  return (
    <View style={styles.actions}>
      <LikeButton
        count={like_count}
        liked={liked}
        onPress={() => dispatch(guarded(() => dispatch(likeThreads({ id, like: !liked }))))}
        label={Strings.formatString(like_count > 1 ? LIKES_MANY : LIKES_ONE, { count: like_count })}
        likedColour={forumBlue}
        style={styles.action}
      >
        {LIKE}
      </LikeButton>
      <Touchable
        aria-label={ADD_POST}
        onPress={() => dispatch(openPostEditor(thread))}
        style={[styles.action, styles.post]}
      >
        <Ionicons name="chatbox-outline" size={20} color={Colors.PAGINATION_SPINNER} />
        <Text style={typography.strong}>{POST}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  thread: { gap: space.s, padding: space.m, justifyContent: "flex-start" },
  // It lies over the thread's own button: one can't stand inside the other.
  pencil: { position: "absolute", top: space.m, right: space.s, width: touchSize, alignItems: "center" },
  actions: {
    flexDirection: "row",
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.SEPARATOR_COLOR,
  },
  action: { flex: 1 },
  post: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: space.s },
});
