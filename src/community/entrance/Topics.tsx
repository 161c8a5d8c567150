import { useList } from "../../core/lists";
import { Strings } from "../../core/texts";
import { ForumList } from "../ForumList";
import { getTopics } from "../topics";
import { TopicCard } from "./TopicCard";

export const Topics = () => (
  <ForumList
    list={useList(getTopics)}
    renderItem={({ item }) => <TopicCard topic={item} />}
    emptyText={Strings.COMMUNITIES_SCREEN.SORRY_TEXT_2}
  />
);
