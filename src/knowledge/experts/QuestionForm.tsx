import { StyleSheet, Text, View } from "react-native";
import { MainButton, MaybeHtml, space, typography, WritingArea } from "../../components";
import Colors from "../../components/Colors";
import { errorHandler } from "../../core/messages";
import { guarded } from "../../core/project";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { useWritten } from "../../core/written";
import type { ExpertSettings } from "../records";
import { sendGraduateQuestion } from "./questions";

const longest = 1_000;

interface QuestionFormProps {
  expertId: string;
  settings: Partial<ExpertSettings>;
}

/** Sends a question to an expert. The draft is kept until the server has accepted it. */
export function QuestionForm({ expertId, settings }: QuestionFormProps) {
  const dispatch = useAppDispatch();
  const written = useWritten(`question to ${expertId}`, { question: "" });
  const { question } = written.values;
  const isTooLong = question.length > longest;
  const { ASK_THE, A_QUESTION, PLACEHOLDER_TEXT, SEND_QUESTION } = Strings.ASK_THE_GURU_SCREEN;
  const word =
    (settings.replacement_text_enabled && settings.replacement_text) || Strings.DRAWER_HEADINGS.EXPERT;

  async function submit() {
    const { ENTER_QUESTION, NO_EMAIL_FOR_GRADUATE } = Strings.ASK_THE_GURU_SCREEN;
    if (question.trim() === "") {
      dispatch(errorHandler(ENTER_QUESTION));
      written.discard();
    } else if (!settings.responsible_mail) {
      dispatch(errorHandler(NO_EMAIL_FOR_GRADUATE));
    } else {
      await written.send(() => dispatch(sendGraduateQuestion({ expertId, content: question })));
      dispatch(
        errorHandler(Strings.VALIDATION_MESSAGES.QUESTION_SUBMIT_SUCCESS, Strings.ALERT_MESSAGES.SUCCESS),
      );
    }
  }
  return (
    <View style={styles.form}>
      <Text role="heading" style={[typography.heading, typography.centred]}>
        {`${ASK_THE} ${word} ${A_QUESTION}`}
      </Text>
      <MaybeHtml text={settings.holding_question_text || introduction(word)} />
      <WritingArea
        {...written.typed("question")}
        placeholder={PLACEHOLDER_TEXT}
        maxLength={2 * longest}
        style={isTooLong && styles.longField}
      />
      <Text style={[typography.small, styles.count, isTooLong && styles.tooLong]}>
        {`${question.length}/${longest}`}
      </Text>
      <MainButton disabled={isTooLong} onPress={() => dispatch(guarded(submit))}>
        {SEND_QUESTION}
      </MainButton>
    </View>
  );
}

function introduction(word: string) {
  const { QUESTION_1, QUESTION_2, QUESTION_3, QUESTION_4, QUESTION_5 } = Strings.ASK_THE_GURU_SCREEN;
  return `${QUESTION_1} ${word}. ${QUESTION_2}${QUESTION_3} ${word}${QUESTION_4} ${word}" ${QUESTION_5}`;
}

const styles = StyleSheet.create({
  form: { gap: space.m },
  count: { textAlign: "right", marginTop: -space.s },
  longField: { borderColor: Colors.ALERT_TEXT },
  tooLong: { color: Colors.ALERT_TEXT },
});
