import { StyleSheet, Text, View } from "react-native";
import { CheckBox, FaultText, type FieldOfForm, typography, WritingArea } from "../../components";
import { Strings } from "../../core/texts";
import { toggled } from "../../core/toggled";
import type { AnswerOption, Question } from "../records";
import type { Input } from "./answers";

interface AnswerFieldsProps {
  question: Partial<Question>;
  options: AnswerOption[];
  input: Input;
  /** Missing: read-only. */
  onChange?: (input: Input) => void;
  /** Connects an input with the form's validation. */
  field?: (name: keyof Input) => FieldOfForm;
}

/** The answer's input: options to select, or a text. */
export function AnswerFields({ question, options, input, onChange, field }: AnswerFieldsProps) {
  const { SELECT_ALL_ANSWERS, PLACEHOLDER_TEXT } = Strings.ACTIVITIES_SCREEN;
  const { text, ticked } = input;
  if (question.type_of !== "multiple") {
    return (
      <View>
        <WritingArea
          {...field?.("text")}
          placeholder={PLACEHOLDER_TEXT}
          value={text}
          onChangeText={(typed) => onChange?.({ ...input, text: typed })}
          editable={!!onChange}
        />
      </View>
    );
  }
  return (
    <View>
      <Text style={typography.small}>
        {options.length > 0 ? SELECT_ALL_ANSWERS : Strings.ACTIVITY.NO_OPTIONS}
      </Text>
      {options.map(({ id = "", attributes }) => (
        <CheckBox
          key={id}
          checked={ticked.includes(id)}
          disabled={!onChange}
          onPress={() => onChange?.({ ...input, ticked: toggled(ticked, id) })}
          style={!onChange && styles.read}
        >
          {attributes?.text ?? ""}
        </CheckBox>
      ))}
      <FaultText>{field?.("ticked").fault}</FaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  // Read-only answers aren't dimmed like disabled fields.
  read: { opacity: 1 },
});
