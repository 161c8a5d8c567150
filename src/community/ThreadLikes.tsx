import { LikeButton } from "../components";
import type { Resource } from "../core/http";
import { useAppDispatch } from "../core/state";
import { Strings } from "../core/texts";
import { CommunityStyles, forumBlue } from "./CommunityStyles";
import { likeThreads } from "./likes";
import type { Thread } from "./records";
import { attempt } from "./rights";

interface ThreadLikesProps {
  thread: Resource<Thread>;
  /** Which rule applies: on a card or on the thread's own page. */
  act: "likeThread" | "likeOpenThread";
}

export function ThreadLikes({ thread: { id = "", attributes }, act }: ThreadLikesProps) {
  const dispatch = useAppDispatch();
  const { like_count: count = 0, current_user_like_status: liked = false } = attributes ?? {};
  return (
    <LikeButton
      count={count}
      liked={liked}
      onPress={() => dispatch(attempt(act, () => dispatch(likeThreads({ id, on: !liked }))))}
      likedColour={forumBlue}
      style={CommunityStyles.action}
    >
      {Strings.COMMUNITIES_SCREEN.LIKE}
    </LikeButton>
  );
}
