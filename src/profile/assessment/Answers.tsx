import { StyleSheet, Text, View } from "react-native";
import { Icon, OptionCard, space, typography } from "../../components";
import Colors from "../../components/Colors";
import type { AnsweredQuestion } from "./answeredQuestions";

/** A mentee's answers to a self-assessment, read-only. */
export const Answers = ({ questions }: { questions: AnsweredQuestion[] }) => (
  <View style={styles.questions}>
    {questions.map(({ id, title, options, text }, place) => (
      <View key={id} style={styles.question}>
        <View style={styles.line}>
          <Text style={[typography.strong, styles.number]}>{place + 1}</Text>
          <Icon name="arrow-forward" size={16} color={Colors.AQUA} style={styles.arrow} />
          <Text style={[typography.strong, styles.title]}>{title}</Text>
        </View>
        <View style={styles.answer}>
          {options.map(({ name, isChosen }, option) => (
            <OptionCard key={name} place={option} name={name} selected={isChosen} color={Colors.AQUA} />
          ))}
          {!!text && <Text style={typography.body}>{text}</Text>}
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  questions: { gap: 20 },
  question: { gap: space.s },
  line: { flexDirection: "row", gap: space.xs },
  number: { color: Colors.AQUA },
  arrow: { marginTop: 4 },
  title: { flex: 1 },
  answer: { gap: space.s, paddingLeft: 28 },
});
