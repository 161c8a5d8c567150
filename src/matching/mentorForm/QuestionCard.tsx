/*
 * Draws one question of the form as a card: a heading, the input that fits the question's kind,
 * and a hint or fault below it. `Answer` chooses the input, and `wanted` works out the hint, which
 * gives way once the parent passes a `fault`. A card keeps its old props while its question, fault
 * and own answer are unchanged, so an `onChange` from an earlier render must still work when it is
 * called later.
 */
import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Card, FaultText, typography, WritingArea, WritingLine } from "../../components";
import { Strings } from "../../core/texts";
import { type AnswerProps, MaximumField, SkillFields, TickList } from "./AnswerFields";
import { faultIn, textOf } from "./answers";
import { longestText, own } from "./questions";
import { BiographyTips } from "./Tips";

/** Comparison for `memo`: other answers and the callbacks don't change what the card shows. */
const showsSame = (before: AnswerProps, now: AnswerProps) =>
  before.question === now.question &&
  before.fault === now.fault &&
  before.answers[before.question.id] === now.answers[now.question.id];

/** Memoised: typing renders only the card of that question. */
export const QuestionCard = memo(function QuestionCard(props: AnswerProps) {
  const { question, fault } = props;
  return (
    <Card>
      <View style={styles.heading}>
        <Text role="heading" style={[typography.strong, styles.title]}>
          {question.title}
          {question.isRequired && <Text style={styles.star}> *</Text>}
        </Text>
        {question.id === own.biography && <BiographyTips />}
      </View>
      <Answer {...props} />
      {!fault && <FaultText>{wanted(props)}</FaultText>}
    </Card>
  );
}, showsSame);

/** The hint below a question. Text fields show it only after they were cleared; other questions from the start. */
function wanted({ question, answers }: AnswerProps) {
  const isText = question.kind === "line" || question.kind === "text";
  if (!isText) return faultIn(question, answers);
  // An undefined answer is not equal to "", so it gives no hint, while text deleted down to ""
  // does. A lone space gives none either, as nothing is trimmed here.
  const isEmptied = question.isRequired && answers[question.id] === "";
  return isEmptied ? Strings.GENERIC_LANDING_PAGE.CANT_BE_BLANK : undefined;
}

function Answer(props: AnswerProps) {
  const { question, answers, onChange, inputRef, fault } = props;
  const { id, kind, title, placeholder = "" } = question;
  // Shared by both text kinds. `textOf` turns a missing answer into "", so the input has a string
  // as its value from the first render.
  const line = {
    inputRef,
    fault,
    "aria-label": title,
    placeholder,
    value: textOf(answers, id),
    onChangeText: (text: string) => onChange(id, text),
  };
  switch (kind) {
    case "line":
      return <WritingLine {...line} />;
    case "text":
      return <WritingArea {...line} maxLength={longestText} />;
    case "skills":
      return <SkillFields {...props} />;
    case "maximum":
      return <MaximumField {...props} />;
    default:
      // The kinds left are "choice" and "topics". Their fault is drawn here, below the whole list,
      // whereas a text input gets it as a prop.
      return (
        <>
          <TickList {...props} />
          <FaultText>{fault}</FaultText>
        </>
      );
  }
}

const styles = StyleSheet.create({
  heading: { flexDirection: "row", alignItems: "center" },
  title: { flex: 1 },
  star: { color: "#B30000" },
});
