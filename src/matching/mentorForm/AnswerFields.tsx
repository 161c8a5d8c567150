import { StyleSheet, View } from "react-native";
import { CheckBox, ChoiceField, FaultText, type FieldOfForm, space, WritingLine } from "../../components";
import { Strings } from "../../core/texts";
import { type Answers, textOf, ticksIn, withSkill, withTick } from "./answers";
import { mostSkills, type Question } from "./questions";

export interface AnswerProps extends Partial<FieldOfForm> {
  question: Question;
  answers: Answers;
  onChange: (id: string, answer: string | readonly string[]) => void;
}

/** Checkbox rows for topics, and for multiple choice in the single-page form. */
export function TickList({ question, answers, onChange, inputRef }: AnswerProps) {
  const ticked = ticksIn(answers, question.id);
  return (
    <View>
      {question.options.map(({ id, name }, place) => (
        <CheckBox
          key={id}
          ref={place === 0 ? inputRef : undefined}
          checked={ticked.includes(id)}
          onPress={() => onChange(question.id, withTick(question, ticked, id))}
        >
          {name}
        </CheckBox>
      ))}
    </View>
  );
}

export function SkillFields({ question, answers, onChange, inputRef, fault }: AnswerProps) {
  const skills = ticksIn(answers, question.id);
  const places = Array.from({ length: mostSkills }, (_, place) => place);
  return (
    <View style={styles.skills}>
      {places.map((place) => {
        const name = Strings.formatString(Strings.MATCHING_NOTICES.SKILL, { number: place + 1 });
        return (
          <WritingLine
            key={place}
            inputRef={place === 0 ? inputRef : undefined}
            aria-label={name}
            placeholder={question.placeholder ?? name}
            value={skills[place] ?? ""}
            onChangeText={(skill) => onChange(question.id, withSkill(skills, place, skill))}
          />
        );
      })}
      <FaultText>{fault}</FaultText>
    </View>
  );
}

export const MaximumField = ({ question, answers, onChange, ...field }: AnswerProps) => (
  <ChoiceField
    {...field}
    label={question.title}
    placeholder={Strings.GENERIC_LANDING_PAGE.SELECT_MACHES}
    chosen={textOf(answers, question.id)}
    sections={[{ id: 0, children: question.options }]}
    onChoose={({ id }) => onChange(question.id, id)}
  />
);

const styles = StyleSheet.create({ skills: { gap: space.s } });
