import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import {
  Accent,
  BuddyMessage,
  Button,
  HtmlRenderer,
  NoteHeader,
  RetryLine,
  Spinner,
  space,
  typography,
} from "../../components";
import Images from "../../components/Images";
import { pictureAddress } from "../../core/device";
import { firstWord, formatTimestampForLastActive } from "../../core/formatting";
import { useRecord } from "../../core/lists";
import { ownProfile, projectUserId } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { type SelfAssessment, useAssessments } from "../../profile/data";
import { discardMessage } from "../message/usePreparedMessage";
import type { Mentee } from "../records";
import { RecapPage, useIsShort } from "./RecapPage";
import { Legend, RecapProgressCard } from "./RecapProgressCard";
import { ToMentee, ToMentor } from "./ResultsMessage";
import { withoutFarewell } from "./results";

interface RecapScreenThreeProps {
  /** Set when a mentor views a mentee's results. */
  mentee: Partial<Mentee> | undefined;
  /** `isSent`: a message was sent to the other person. */
  onDone: (isSent: boolean) => unknown;
}

/** The mentee's results, with a suggested message to the other person. */
export function RecapScreenThree({ mentee, onDone }: RecapScreenThreeProps) {
  const own = useAppSelector(projectUserId);
  const id = String((mentee ? mentee.project_user_id : own) ?? "");
  const { list } = useAssessments(id);
  const [isWriting, setWriting] = useState(false);
  const dispatch = useAppDispatch();
  const draft = mentee ? `praise in ${mentee.channel_id}` : `results of ${own}`;
  const goOn = () => {
    dispatch(discardMessage(draft));
    return onDone(false);
  };
  // Use the latest answer if the survey was answered more than once.
  const last = (type: SelfAssessment["assessment_type"]) =>
    list.rows.findLast(({ attributes }) => attributes?.assessment_type === type)?.attributes;
  const entry = last("entry_self_assessment");
  const exit = last("exit_self_assessment");

  const { SHARE_WITH_MENTOR_SINGLE, SELF_AWARENESS, PATHWAYS_INSIGHTS, CAREER_READINESS } =
    Strings.RECAP_SCREEN;
  const messageTo = Strings.formatString(Strings.PREPARED_MESSAGE.TO, { name: mentee?.mentee_name ?? "" });
  // The server computes the results some time after the exit survey.
  const isToCome = list.isKnown && !exit && !mentee;
  const { TO_COME, NOT_LOADED } = Strings.RESULTS;
  const hasVerdict = !!exit?.header || !!exit?.paragraph_summery;
  const scale = (title: string, name: "self_awareness" | "pathway_insight" | "career_readiness") => (
    <RecapProgressCard title={title} before={entry?.[name]} after={exit?.[name]} />
  );
  const writing = { name: draft, exit, goOn, onClose: () => setWriting(false), onDone: () => onDone(true) };
  return (
    <RecapPage
      ground={exit && !hasVerdict ? Images.offBoardingScreenRecap[2] : undefined}
      onReload={list.reload}
      next={{
        title: mentee ? messageTo : SHARE_WITH_MENTOR_SINGLE,
        onPress: () => setWriting(true),
        disabled: !list.isKnown,
      }}
    >
      <Heading id={id} mentee={mentee} />
      {(isToCome || (!list.isKnown && list.failure)) && (
        <View>
          <RetryLine text={isToCome ? TO_COME : NOT_LOADED} onPress={list.reload} />
          <Button onPress={goOn}>{Strings.PREPARED_MESSAGE.GO_ON}</Button>
        </View>
      )}
      {list.isKnown && (
        <View style={styles.scales}>
          <Legend />
          {scale(SELF_AWARENESS, "self_awareness")}
          {scale(PATHWAYS_INSIGHTS, "pathway_insight")}
          {scale(CAREER_READINESS, "career_readiness")}
        </View>
      )}
      <Spinner animating={!list.isKnown && !!list.load} />
      {exit && hasVerdict && <Verdict {...exit} isForMentor={!!mentee} />}
      {list.isKnown && !exit && mentee && <Encouragement name={firstWord(mentee.mentee_name)} />}
      {isWriting &&
        (mentee ? <ToMentee mentee={mentee} {...writing} /> : <ToMentor entry={entry} {...writing} />)}
    </RecapPage>
  );
}

function Heading({ id, mentee }: { id: string; mentee: Partial<Mentee> | undefined }) {
  const isShort = useIsShort();
  const own = useAppSelector(ownProfile);
  const owner = useRecord("project_users", id)?.attributes;
  const { MY, NAME_MENTORING_JOURNEY_RESULTS, MY_MENTORING_JOURNEY_RESULTS } = Strings.RECAP_SCREEN;
  const goal = mentee ? mentee.my_mentoring_goal : owner?.my_mentoring_goal;
  const seen = mentee ? mentee.last_active_at : owner?.last_active_at;
  if (!mentee && !goal) {
    return (
      <Text role="heading" maxFontSizeMultiplier={1.4} style={[typography.title, styles.title]}>
        {Strings.formatString(MY_MENTORING_JOURNEY_RESULTS, { my: <Accent>{MY}</Accent> })}
      </Text>
    );
  }
  return (
    <NoteHeader
      titleFont={isShort ? 22 : 28}
      accentName={mentee ? `${firstWord(mentee.mentee_name)}'s ` : `${MY} `}
      normalName={NAME_MENTORING_JOURNEY_RESULTS}
      userNote={goal ? `"${goal}"` : ""}
      profileImageUri={pictureAddress((mentee ?? own)?.avatar_id, 500)}
      lastActive={seen && formatTimestampForLastActive(seen)}
    />
  );
}

type VerdictProps = Partial<SelfAssessment> & { isForMentor: boolean };

const Verdict = ({ header, paragraph_summery, ending_statement, isForMentor }: VerdictProps) => (
  <View style={styles.verdict}>
    <HtmlRenderer html={header} baseFontStyle={{ fontSize: 24 }} />
    <HtmlRenderer html={paragraph_summery} baseFontStyle={{ fontSize: 18 }} />
    <HtmlRenderer
      html={isForMentor ? withoutFarewell(ending_statement) : ending_statement}
      baseFontStyle={{ fontSize: 18 }}
    />
  </View>
);

function Encouragement({ name: first_name }: { name: string }) {
  const [isClosed, setClosed] = useState(false);
  const tip =
    Strings.RECAP_SCREEN
      .ENCOURAGE_TO_COMPLETE_THEIR_EXIT_QUESTIONNAIRE_SO_WE_CAN_SHARE_THEIR_MENTORING_JOURNEY_RESULTS_WITH_YOU;
  if (isClosed) return null;
  return <BuddyMessage tips={[Strings.formatString(tip, { first_name })]} onClose={() => setClosed(true)} />;
}

const styles = StyleSheet.create({
  title: { fontSize: 28, lineHeight: 38 },
  scales: { gap: space.l },
  verdict: { gap: space.m },
});
