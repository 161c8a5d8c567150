import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { AuthorLine, GlyphButton, LikeButton, PagePicture, RemoveButton, space } from "../../components";
import { pictureAddress } from "../../core/device";
import type { Resource } from "../../core/http";
import { showToast } from "../../core/messages";
import { useSingleRun } from "../../core/running";
import { useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { CommunityStyles } from "../CommunityStyles";
import { threadPostLike } from "../likes";
import { deletePost } from "../posts";
import type { Post, Thread } from "../records";
import { attempt, rights } from "../rights";
import { getTrendingPost } from "../trending";
import { openPostEditor } from "../ways";
import { HeldPost } from "./HeldPost";
import { PostText } from "./PostText";

interface PostCardProps {
  post: Resource<Post>;
  thread: Resource<Thread>;
  /** Index in the thread. */
  place: number;
}

/** A post of a thread. While it waits for moderation, its author sees it dimmed. */
export const PostCard = memo(function PostCard({ post, thread, place }: PostCardProps) {
  useLanguage();
  const { attributes = {} } = post;
  const { content = "", created_at, created_by, is_anonymous, attachments, state } = attributes;
  const picture = pictureAddress(attachments?.[0]?.attachment_id, 1280);
  if (state === "pending") return <HeldPost content={content} written={created_at} picture={picture} />;
  return (
    <View style={[CommunityStyles.card, styles.card]}>
      <AuthorLine author={is_anonymous ? null : created_by} written={created_at}>
        <Controls post={post} thread={thread} place={place} />
      </AuthorLine>
      <PostText cut>{content}</PostText>
      {picture && <PagePicture of={picture} label={Strings.FORUM.PICTURE} />}
    </View>
  );
});

function Controls({ post, thread, place }: PostCardProps) {
  const dispatch = useAppDispatch();
  const { id = "", attributes = {} } = post;
  const { like_count: count = 0, current_user_like_status: liked = false } = attributes;
  const { EDIT_POST, DELETE_POST, LIKED_POST, LIKE_POST } = Strings.FORUM;
  const [remove] = useSingleRun(() =>
    dispatch(
      attempt("deletePost", async () => {
        await dispatch(deletePost(id));
        dispatch(getTrendingPost());
        showToast(Strings.TOAST_MESSAGES.POST_DELETED_SUCCESSFULLY, { long: true });
      }),
    ),
  );
  return (
    <View style={styles.controls}>
      {rights.likePost.offered(thread.attributes ?? {}) && (
        <LikeButton
          count={count}
          liked={liked}
          showsZero
          style={styles.like}
          onPress={() => dispatch(attempt("likePost", () => dispatch(threadPostLike({ id, on: !liked }))))}
          label={Strings.formatString(liked ? LIKED_POST : LIKE_POST, { count })}
        />
      )}
      {rights.editPost.offered(attributes) && (
        <GlyphButton
          aria-label={EDIT_POST}
          glyph="pencil"
          onPress={() => dispatch(openPostEditor("editPost", thread, id))}
        />
      )}
      {rights.deletePost.offered(attributes) && (
        <RemoveButton place={place} aria-label={DELETE_POST} glyph="trash-outline" onPress={() => remove()} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.s, padding: space.m },
  like: { paddingHorizontal: space.xs },
  controls: { flexDirection: "row", alignItems: "center", marginRight: -space.s },
});
