import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { AuthorLine, GlyphButton, Icon, space, Touchable, touchSize, typography } from "../components";
import Colors from "../components/Colors";
import type { Resource } from "../core/http";
import { useAppDispatch } from "../core/state";
import { Strings, useLanguage } from "../core/texts";
import { CommunityStyles } from "./CommunityStyles";
import type { Thread } from "./records";
import { rights } from "./rights";
import { ThreadLikes } from "./ThreadLikes";
import { openEditor, openPostEditor, openThread } from "./ways";

interface ThreadCardProps {
  thread: Resource<Thread>;
  renaming?: "renameThread" | "renameFoundThread";
}

/** A thread in a list, with its author, title and actions. */
export const ThreadCard = memo(function ThreadCard({ thread, renaming = "renameThread" }: ThreadCardProps) {
  useLanguage();
  const dispatch = useAppDispatch();
  const { id, attributes = {} } = thread;
  const { created_by, created_at, name } = attributes;
  const mayRename = rights[renaming].offered(attributes);
  return (
    <View style={CommunityStyles.card}>
      <Touchable onPress={() => openThread(thread)} style={styles.thread}>
        <View style={mayRename && styles.besidePencil}>
          <AuthorLine author={created_by} written={created_at} />
        </View>
        <Text style={typography.strong}>{name}</Text>
      </Touchable>
      {mayRename && (
        <GlyphButton
          aria-label={Strings.FORUM.EDIT_THREAD}
          glyph="pencil"
          onPress={() => dispatch(openEditor(renaming, id))}
          style={styles.pencil}
        />
      )}
      {rights.addPost.offered(attributes) && <Actions thread={thread} />}
    </View>
  );
});

function Actions({ thread }: { thread: Resource<Thread> }) {
  const dispatch = useAppDispatch();
  return (
    <View style={CommunityStyles.actions}>
      <ThreadLikes thread={thread} act="likeThread" />
      <Touchable
        aria-label={Strings.FORUM.ADD_POST}
        onPress={() => dispatch(openPostEditor("addPost", thread))}
        style={[CommunityStyles.action, styles.post]}
      >
        <Icon name="chatbox-outline" size={20} color={Colors.PAGINATION_SPINNER} />
        <Text style={typography.strong}>{Strings.COMMUNITIES_SCREEN.POST}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  thread: { gap: space.s, padding: space.m, justifyContent: "flex-start" },
  // Positioned over the card's button, as buttons can't be nested.
  pencil: { position: "absolute", top: space.m, right: space.s, width: touchSize },
  besidePencil: { paddingRight: touchSize },
  post: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: space.s },
});
