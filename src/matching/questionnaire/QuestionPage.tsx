import type { ComponentRef, Ref } from "react";
import { StyleSheet, Text, View } from "react-native";
import { OptionCard, space, TextInput, typography } from "../../components";
import Colors, { withAlpha } from "../../components/Colors";
import { Strings } from "../../core/texts";
import { type AnswerProps, MaximumField, SkillFields, TickList } from "../mentorForm/AnswerFields";
import { textOf, ticksIn, withTick } from "../mentorForm/answers";
import { longestText, own } from "../mentorForm/questions";
import { BioInfoModal, Guidance, IntroInfoModal } from "./Guidance";
import { ShakingFault } from "./PageMotion";

interface QuestionPageProps extends AnswerProps {
  heading: Ref<ComponentRef<typeof View>>;
  /** Counts from 1. */
  number: number;
}

export function QuestionPage({ heading, number, ...props }: QuestionPageProps) {
  const { id, title, detail, isRequired } = props.question;
  const hasGuidance = id === own.biography || id === own.introduction;
  return (
    <View style={styles.page}>
      <View style={styles.heading}>
        <View ref={heading} accessible role="heading" style={styles.title}>
          <Text style={typography.heading}>{`${number}. ${title}${isRequired ? " *" : ""}`}</Text>
        </View>
        {id === own.biography && <BioInfoModal />}
        {id === own.introduction && <IntroInfoModal />}
      </View>
      {hasGuidance && (
        <Text style={typography.small}>
          <Guidance question={id} />
        </Text>
      )}
      {!!detail && <Text style={typography.small}>{detail}</Text>}
      <Answer {...props} />
      <ShakingFault>{props.fault}</ShakingFault>
    </View>
  );
}

function Answer({ fault, ...props }: AnswerProps) {
  const { question, answers, onChange } = props;
  const { id, kind, title } = question;
  if (kind === "choice") return <Options {...props} />;
  if (kind === "topics") return <TickList {...props} />;
  if (kind === "skills") return <SkillFields {...props} />;
  if (kind === "maximum") return <MaximumField {...props} />;
  const isLong = id === own.biography || id === own.introduction;
  return (
    <TextInput
      key={id}
      aria-label={title}
      placeholder={Strings.MATCHING_NOTICES.TYPE_YOUR_ANSWER}
      placeholderTextColor={withAlpha(Colors.TF_OPTION_TEXT, "A0")}
      value={textOf(answers, id)}
      onChangeText={(text) => onChange(id, text)}
      multiline={isLong}
      maxLength={longestText}
      style={[typography.body, styles.line, isLong && styles.long]}
    />
  );
}

function Options({ question, answers, onChange }: AnswerProps) {
  const { CHOOSE_AS_MANY_AS_YOU_LIKE, CHOOSE_ONE_OPTION_FROM_BELOW_OPTIONS } = Strings.CODE_OF_CONDUCT;
  const ticked = ticksIn(answers, question.id);
  return (
    <>
      <Text style={typography.small}>
        {question.allowsSeveral ? CHOOSE_AS_MANY_AS_YOU_LIKE : CHOOSE_ONE_OPTION_FROM_BELOW_OPTIONS}
      </Text>
      {question.options.map(({ id, name }, place) => (
        <OptionCard
          key={id}
          place={place}
          name={name}
          selected={ticked.includes(id)}
          onPress={() => onChange(question.id, withTick(question, ticked, id))}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.m, padding: space.m },
  heading: { flexDirection: "row", alignItems: "flex-start" },
  title: { flex: 1 },
  line: {
    minHeight: 50,
    paddingVertical: space.s,
    borderBottomWidth: 1,
    borderBottomColor: Colors.TF_OPTION_TEXT,
    lineHeight: undefined,
  },
  long: { minHeight: 100, textAlignVertical: "top" },
});
