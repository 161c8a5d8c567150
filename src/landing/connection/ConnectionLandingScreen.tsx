import { useEffect, useState } from "react";
import { StyleSheet, Text } from "react-native";
import { getTrendingPost } from "../../community/data";
import {
  Container,
  Placeholder,
  Placeholders,
  RetryLine,
  radius,
  ScrollPage,
  space,
  typography,
  useLargeLetters,
} from "../../components";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { firstRow } from "../../core/lists";
import { navigationRef } from "../../core/navigation";
import { hasEnded } from "../../core/programmeDates";
import { person, projectFlag } from "../../core/project";
import { briefly } from "../../core/running";
import { type RootState, type Thunk, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { getAskGraduateDetail } from "../../knowledge/data";
import { isOutOfMentors, sayThatMentorsWillCome } from "../../matching/data";
import { useHomeContent } from "../home/useHomeContent";
import { KnowledgeButton, knowledgeButtonWidth } from "../project/KnowledgeButton";
import type { EventAndStory } from "../records";
import { EventCard } from "./EventCard";
import { ExpertCard } from "./ExpertCard";
import { getEventAndStoryDetails } from "./eventAndStory";
import { LandingPageCard } from "./LandingPageCard";
import { StoryCard } from "./StoryCard";
import { TrendingCard } from "./TrendingCard";

const hasExperts = projectFlag("ask_graduate_enabled");
const hasForum = projectFlag("community_enabled");

/** Waits briefly for the slower cards, to avoid a layout shift. */
const load = (): Thunk<Promise<unknown>> => (dispatch, getState) => {
  const others = Promise.allSettled([
    hasForum(getState()) && dispatch(getTrendingPost.open()),
    hasExperts(getState()) && dispatch(getAskGraduateDetail.inBackground()),
  ]);
  return dispatch(getEventAndStoryDetails.open()).finally(() => briefly(others));
};

const eventAndStory = (state: RootState) => firstRow(state, getEventAndStoryDetails)?.attributes;

/** Home screen of a connection project: a feed of cards. */
export function ConnectionLandingScreen() {
  useLanguage();
  const { reload, failed, retry, isLoaded } = useHomeContent(load);
  useNeedForMentors();
  const record = useAppSelector(eventAndStory);
  // Content from an earlier visit stays visible during the reload.
  const [isKnown] = useState(record !== undefined);
  return (
    <Container>
      <ScrollPage {...reload} contentContainerStyle={styles.feed}>
        {isKnown || isLoaded || failed ? (
          <Feed record={record} retry={failed ? retry : undefined} />
        ) : (
          <FeedToCome />
        )}
      </ScrollPage>
      <KnowledgeButton />
    </Container>
  );
}

/** `retry`: set when the event and story couldn't be loaded. */
function Feed({ record, retry }: { record: Partial<EventAndStory> | undefined; retry?: () => void }) {
  const isLarge = useLargeLetters();
  const withForum = useAppSelector(hasForum);
  const firstName = useAppSelector((state) => person(state)?.attributes?.first_name) ?? "";
  const { HI, WELCOME_TEXT } = Strings.GENERIC_LANDING_PAGE;
  const hasRecord = !!record?.replacement_text;
  return (
    <>
      <Text
        role="heading"
        numberOfLines={isLarge ? 0 : 1}
        style={[typography.heading, typography.centred, styles.greeting]}
      >
        {`${HI} ${firstName}! ${record?.replacement_text || WELCOME_TEXT}`}
      </Text>
      {!record && retry && <RetryLine onPress={retry} />}
      {hasRecord && <StoryCard story={record} />}
      {withForum && <TrendingCard />}
      <ExpertCard />
      {hasRecord && !hasEnded(record.event_end_time) && <EventCard event={record} />}
      <ArticleCard />
    </>
  );
}

const FeedToCome = () => (
  <Placeholders>
    <Placeholder height={26} width="70%" />
    <Placeholder height={300} corner={radius.l} />
    <Placeholder height={300} corner={radius.l} />
  </Placeholders>
);

function ArticleCard() {
  const { ARTICLE, ARTICLE_SUBTITLE, SUBMIT } = Strings.CONNECTION_FEED;
  return (
    <LandingPageCard
      icon={Images.SUBMIT_ICON}
      title={ARTICLE}
      subtitle={ARTICLE_SUBTITLE}
      footer={SUBMIT}
      onPress={() => navigationRef.navigate("SubmitArticle")}
    >
      <Picture of={Images.SUBMIT_ARTICLE} style={styles.picture} />
    </LandingPageCard>
  );
}

function useNeedForMentors() {
  const isOut = useAppSelector(isOutOfMentors);
  useEffect(() => {
    if (isOut) sayThatMentorsWillCome();
  }, [isOut]);
}

const styles = StyleSheet.create({
  feed: { gap: space.m },
  greeting: { marginRight: knowledgeButtonWidth, paddingVertical: space.s },
  picture: { alignSelf: "center", width: "95%", height: 200 },
});
