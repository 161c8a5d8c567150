import { useCallback, useEffect, useState } from "react";
import { FlatList, StyleSheet, Text } from "react-native";
import {
  BandedPopup,
  Container,
  PullToRefresh,
  RetryLine,
  radius,
  space,
  typography,
  WhenLoaded,
} from "../../components";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { chosseYourMentorData } from "../../core/menteeMentor";
import { navigationRef, useBackPress, useHeader, useParams } from "../../core/navigation";
import { goHome } from "../../core/project";
import { useSingleRun } from "../../core/running";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import type { ProposedMentor } from "../records";
import { ProposalCard } from "./ProposalCard";
import { postMentorunaviable, proposals, wordsIfTooEarly } from "./proposals";

/** The mentors who match the mentee's quiz answers. */
export function MenteeQuestionScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const { request } = useParams<"MenteeQuestionScreen">();
  const mentors = useAppSelector(proposals);
  const [failure, setFailure] = useState<string>();
  const [read, setRead] = useState<ProposedMentor>();

  const load = async () => {
    if (!request) return;
    try {
      await dispatch(postMentorunaviable(request));
      setFailure(undefined);
    } catch (reason) {
      setFailure(wordsIfTooEarly(reason) ?? Strings.TOAST_MESSAGES.MATCHING_TOAST_MESSAGE);
    }
  };
  const [reload, loading] = useSingleRun(load);
  useEffect(reload, [reload]);

  const isOutOfMentors = mentors?.length === 0;
  const leave = useCallback(() => {
    // `match: false` keeps home from leading straight back to an empty list.
    dispatch(goHome(isOutOfMentors ? { match: false } : { match: true, const: 1 }));
    return true;
  }, [dispatch, isOutOfMentors]);
  useHeader({ handleBackButtonNavigation: leave });
  useBackPress(leave);

  const open = ({ mentor_id }: ProposedMentor) => {
    dispatch(chosseYourMentorData(true));
    navigationRef.navigate("MentorDetailsScreen", { mentorId: String(mentor_id) });
  };
  const { MENTOR_MATCHING_TOOL, ALL_THE_MENTORS_TEXT } = Strings.TOAST_MESSAGES;
  return (
    <Container>
      <WhenLoaded ready={!!mentors} busy={loading} failed={failure} onRetry={reload}>
        {failure && <RetryLine text={failure} onPress={reload} />}
        <FlatList
          tabIndex={0}
          data={mentors ?? []}
          keyExtractor={({ mentor_id }, place) => `${mentor_id ?? place}`}
          renderItem={({ item }) => (
            <ProposalCard mentor={item} onOpen={() => open(item)} onReadMore={() => setRead(item)} />
          )}
          ListHeaderComponent={<Count of={mentors?.length ?? 0} />}
          ListEmptyComponent={
            <Text style={[typography.body, typography.centred]}>
              {`${MENTOR_MATCHING_TOOL}\n\n${ALL_THE_MENTORS_TEXT}`}
            </Text>
          }
          refreshControl={<PullToRefresh onReload={load} reloading={loading} />}
          contentContainerStyle={styles.list}
        />
      </WhenLoaded>
      {read && (
        <BandedPopup title={Strings.MENTOR_CARD.ABOUT_ME} onClose={() => setRead(undefined)}>
          <Text style={typography.body}>{read.user_biography}</Text>
        </BandedPopup>
      )}
    </Container>
  );
}

function Count({ of: count }: { of: number }) {
  const { YOU_HAVE, MATCHED_MENTOR, MATCHED_MENTORS } = Strings.MENTOR_CARD.MENTOR_COUNT;
  return (
    <>
      <Picture of={Images.COMPELTE} style={styles.picture} />
      <Text role="heading" style={[typography.heading, typography.centred]}>
        {`${YOU_HAVE} ${count} ${count > 1 ? MATCHED_MENTORS : MATCHED_MENTOR}`}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  list: { gap: space.m, padding: space.m },
  // Same aspect ratio as the image, so that the rounded corners are visible.
  picture: {
    alignSelf: "center",
    width: "100%",
    maxWidth: 360,
    maxHeight: 160,
    aspectRatio: 360 / 160,
    marginBottom: space.s,
    borderRadius: radius.m,
  },
});
