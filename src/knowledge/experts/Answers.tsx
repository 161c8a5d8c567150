import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import {
  BusyView,
  inkOf,
  MaybeHtml,
  PagePicture,
  RetryLine,
  space,
  typography,
  useProjectColour,
} from "../../components";
import { pictureAddress } from "../../core/device";
import type { Resource } from "../../core/http";
import { useList } from "../../core/lists";
import { Strings } from "../../core/texts";
import type { Expert, ExpertAnswer, ExpertSettings } from "../records";
import { QuestionForm } from "./QuestionForm";
import { getGraduateAnswer } from "./questions";

interface AnswersProps {
  expert: Resource<Expert>;
  asking?: Partial<ExpertSettings>;
}

/** The expert's answer. Until there is one, the form is shown where the user can ask. */
export function Answers({ expert, asking }: AnswersProps) {
  const { id = "" } = expert;
  const answers = useList(getGraduateAnswer, id);
  // A retry doesn't unmount the form, so that a question being written isn't lost.
  const isSettled = answers.isKnown || answers.failure !== null;
  const [wasSettled, setSettled] = useState(isSettled);
  if (isSettled && !wasSettled) setSettled(true);
  const answer = answers.rows.find(({ attributes }) => String(attributes?.graduate_id) === id);
  if (answer) {
    return (
      <>
        {asking && <AnswerHeading />}
        <Answer {...answer.attributes} />
        {asking?.next_featured_text && <MaybeHtml text={asking.next_featured_text} />}
      </>
    );
  }
  if (!wasSettled) return <BusyView />;
  return (
    <>
      {answers.failure && <RetryLine text={answers.failure.words} onPress={answers.reload} />}
      {asking && <QuestionForm expertId={id} settings={asking} />}
    </>
  );
}

function AnswerHeading() {
  const color = inkOf(useProjectColour());
  return (
    <View style={[styles.heading, { borderColor: color }]}>
      <Text role="heading" style={[typography.heading, { color }]}>
        {Strings.KNOWLEDGE.ANSWER}
      </Text>
    </View>
  );
}

const Answer = ({ title, image_id, body }: Partial<ExpertAnswer>) => (
  <View style={styles.answer}>
    {!!title && (
      <Text role="heading" style={[typography.strong, typography.centred]}>
        {title}
      </Text>
    )}
    {image_id && <PagePicture of={pictureAddress(image_id)} />}
    {!!body && <MaybeHtml text={body} />}
  </View>
);

const styles = StyleSheet.create({
  heading: { paddingBottom: space.xs, borderBottomWidth: 1 },
  answer: { gap: space.s },
});
