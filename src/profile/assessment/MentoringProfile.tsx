import { useMemo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { space, typography } from "../../components";
import { projectUserId } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { Heading } from "../sections/Heading";
import { Answers } from "./Answers";
import { answeredQuestions } from "./answeredQuestions";
import { ScoreBars } from "./ScoreBars";
import { useAssessments } from "./scores";

/** The mentee's answers to the entry survey. */
export function MentoringProfile() {
  const id = useAppSelector(projectUserId) ?? "";
  const { entry, goal, list } = useAssessments(id);
  const questions = useMemo(() => answeredQuestions(entry?.survey_responses), [entry]);
  const { MY_MENTORING_GOAL, SELF_ASSESSMENT_QUIZ_SUMMARY, SELF_ASSESSMENT_QUIZ_RESPONSES } =
    Strings.PROFILE_SCREEN;
  return (
    <View style={styles.page}>
      <View style={styles.part}>
        <Heading>{MY_MENTORING_GOAL}</Heading>
        {!!goal && <Text style={typography.body}>{goal}</Text>}
      </View>
      <View style={styles.part}>
        <Heading>{SELF_ASSESSMENT_QUIZ_SUMMARY}</Heading>
        <ScoreBars scores={entry} list={list} />
      </View>
      <View style={styles.part}>
        <Heading>{SELF_ASSESSMENT_QUIZ_RESPONSES}</Heading>
        <Answers questions={questions} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: space.l }, part: { gap: space.s } });
