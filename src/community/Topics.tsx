import { PagedList } from "../components";
import { useList } from "../core/lists";
import { Strings } from "../core/texts";
import { CommunityStyles } from "./CommunityStyles";
import { TopicCard } from "./TopicCard";
import { getTopics } from "./topics";
import { useForumReload } from "./useForumReload";

/** What the project talks about. */
export function Topics() {
  const topics = useList(getTopics);
  return (
    <PagedList
      list={topics}
      onReload={useForumReload(topics.reload)}
      renderItem={({ item }) => <TopicCard topic={item} />}
      emptyText={Strings.COMMUNITIES_SCREEN.SORRY_TEXT_2}
      style={CommunityStyles.ground}
      contentContainerStyle={CommunityStyles.cards}
    />
  );
}
