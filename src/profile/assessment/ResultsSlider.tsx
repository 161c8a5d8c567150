import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import {
  Accent,
  BottomAction,
  Container,
  HtmlRenderer,
  MomentPage,
  ScrollPage,
  space,
  typography,
} from "../../components";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { capitalizeFirstLetter } from "../../core/formatting";
import { useBackPress } from "../../core/navigation";
import { goHome, isMentee, membership, person, projectUserId } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { goToConversation } from "../../messaging/data";
import type { SelfAssessment } from "../records";
import { ScoreBars } from "./ScoreBars";
import { useAssessments } from "./scores";

/** The results of the entry survey. Mentees who already have a mentor can continue to them from here. */
export function ResultsSlider() {
  useLanguage();
  const dispatch = useAppDispatch();
  const [isDone, setIsDone] = useState(false);
  const waitsForMentor = useAppSelector(
    (state) => isMentee(state) && membership(state)?.attributes?.state === "unmatched",
  );
  useBackPress(() => isDone);
  const goOn = () => (waitsForMentor ? dispatch(goHome(undefined, { anew: true })) : setIsDone(true));
  return <Container>{isDone ? <WellDone /> : <Results onNext={goOn} />}</Container>;
}

function Results({ onNext }: { onNext: () => void }) {
  const id = useAppSelector(projectUserId) ?? "";
  const { entry, list } = useAssessments(id);
  const { MY, YOUR_PROFILE_BUILDER_SUMMARY_RESULTS, NEXT } = Strings.PROFILE_BUILDER_SLIDER;
  const my = <Accent>{MY}</Accent>;
  return (
    <View style={styles.page}>
      <ScrollPage contentContainerStyle={styles.results}>
        <View style={styles.head}>
          <Text role="heading" style={[typography.title, styles.title]}>
            {Strings.formatString(YOUR_PROFILE_BUILDER_SUMMARY_RESULTS, { my })}
          </Text>
          <Picture of={Images.PROFILE_BUILDER_STARS} style={styles.stars} />
        </View>
        <ScoreBars scores={entry} list={list} large />
        {entry?.paragraph_summery ? <WrittenResult {...entry} /> : <UsualResult />}
      </ScrollPage>
      <BottomAction onPress={onNext}>{NEXT}</BottomAction>
    </View>
  );
}

const WrittenResult = ({ header, paragraph_summery, ending_statement }: Partial<SelfAssessment>) => (
  <View style={styles.written}>
    <HtmlRenderer html={header} baseFontStyle={{ fontSize: 24 }} />
    <HtmlRenderer html={paragraph_summery} baseFontStyle={{ fontSize: 18 }} />
    <HtmlRenderer html={ending_statement} baseFontStyle={{ fontSize: 18 }} />
  </View>
);

function UsualResult() {
  const texts = Strings.PROFILE_BUILDER_SLIDER;
  return (
    <Text style={typography.heading}>
      {texts.WITH_GOOD_SELF_AWARENESS_AND_CAREER_READINESS_LOOK_FORWARD_TO_THE_JOURNEY_AHEAD_WITH_A}
      <Accent>{texts.MAENTOR}</Accent>
      {texts.THAT_CAN_HELP_YOU_EXPLORE_YOUR_OPTIONS_AND}
      <Accent>{texts.GAIN_CLARITY_AND_INSIGHTS}</Accent>
      {texts.ALONG_THE_WAY}
    </Text>
  );
}

function WellDone() {
  const dispatch = useAppDispatch();
  const name = capitalizeFirstLetter(useAppSelector(person)?.attributes?.first_name) ?? "";
  const texts = Strings.PROFILE_BUILDER_SLIDER;
  // This page has no other way out.
  const meetMentor = async () => {
    const isOpen = await dispatch(goToConversation("mentor", { anew: true }));
    if (!isOpen) dispatch(goHome({}, { anew: true }));
  };
  const completed = texts.YOUVE_COMPLETED_YOUR_PROFILE_AND_SET_A_PERSONAL_GOAL.replace(/\s*\n\s*/g, " ");
  return (
    <MomentPage
      title={Strings.formatString(texts.WELL_DONE, { name }) + completed}
      picture={Images.MMT}
      lines={[texts.A_MENTOR_HAS_BEEN_CHOSEN_FOR_YOU_LETS_GO_MEET_THEM]}
      foot={<BottomAction onPress={meetMentor}>{texts.CONTINUE}</BottomAction>}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  results: { padding: space.l },
  head: { flexDirection: "row", alignItems: "flex-start", gap: space.s },
  title: { flex: 1 },
  stars: { width: 70, height: 70 },
  written: { gap: space.m },
});
