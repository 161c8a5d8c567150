import { useMemo } from "react";
import { StyleSheet, Text } from "react-native";
import {
  Container,
  IsOnItsWay,
  MainButton,
  OutlinedButton,
  PullToRefresh,
  Strong,
  space,
  typography,
  useFields,
  WhenLoaded,
} from "../../components";
import { showToast } from "../../core/messages";
import { useIsHere, useParams } from "../../core/navigation";
import { goHome } from "../../core/project";
import { useSingleRun } from "../../core/running";
import { useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { KeyboardAwareScrollView } from "../../platform/views/keyboard";
import { faultIn } from "./answers";
import { QuestionCard } from "./QuestionCard";
import { own, type Question } from "./questions";
import { useMentorForm } from "./useMentorForm";

/** The dialog's text for a missing or invalid answer. */
function refusalOf({ kind }: Question) {
  const words = Strings.VALIDATION_MESSAGES;
  if (kind === "topics") return words.PLEASE_SELECT_FOU_TASKS;
  return kind === "skills" ? words.PLEASE_ENTER_SKILLS : words.PLEASE_SELECT_ONE_OPTION;
}

function withPlaceholder(question: Question): Question {
  const { BIOGRAPHY_INFO, TOP_SKILLS } = Strings.GENERIC_LANDING_PAGE;
  const placeholders: Record<string, string | undefined> = {
    [own.biography]: BIOGRAPHY_INFO,
    [own.skills]: TOP_SKILLS,
  };
  return { ...question, placeholder: placeholders[question.id] ?? question.placeholder };
}

/** The mentor's matching profile as a single-page form. */
export function MentorQuestionScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const { channelData } = useParams<"MentorQuestionScreen">();
  const isHere = useIsHere();
  const form = useMentorForm({ isPaged: false });
  const { questions, answers, isSubmitted } = form;
  const { field, refuse } = useFields(answers);

  const [submit] = useSingleRun(async (forReview: boolean) => {
    const wanting = questions.find((question) => faultIn(question, answers));
    if (wanting) return refuse({ field: wanting.id, text: refusalOf(wanting) });
    if (!(await form.save({ forReview }))) return;
    const { MENTOR_MATCHING_PROFILE, MENTOR_PROFILE_UPDATED } = Strings.TOAST_MESSAGES;
    showToast(forReview || isSubmitted ? MENTOR_MATCHING_PROFILE : MENTOR_PROFILE_UPDATED, { long: true });
    // Opened from the invitation at home: go back there, as it is done.
    if (forReview && channelData === false && isHere()) dispatch(goHome());
  });

  const words = Strings.GENERIC_LANDING_PAGE;
  const cards = useMemo(() => questions.map(withPlaceholder), [questions]);
  return (
    <Container fetching={form.isSaving}>
      <WhenLoaded ready={form.isReady} busy={form.loading} failed={form.failed} onRetry={form.load}>
        <KeyboardAwareScrollView
          keyboardShouldPersistTaps="handled"
          bottomOffset={space.l}
          refreshControl={<PullToRefresh onReload={form.reload} />}
          contentContainerStyle={styles.page}
        >
          <Text style={typography.body}>
            <Strong>{words.CREATE_PROFILE_1}</Strong> {words.CREATE_PROFILE_2}
          </Text>
          <IsOnItsWay value={form.isSaving}>
            {cards.map((question) => (
              <QuestionCard
                key={question.id}
                question={question}
                answers={answers}
                onChange={form.change}
                {...field(question.id)}
              />
            ))}
          </IsOnItsWay>
          {!isSubmitted && <MainButton onPress={() => submit(true)}>{words.SUBMIT_FOR_REVIEW}</MainButton>}
          <OutlinedButton onPress={() => submit(false)}>{words.UPDATE_PROFILE_INFO}</OutlinedButton>
        </KeyboardAwareScrollView>
      </WhenLoaded>
    </Container>
  );
}

const styles = StyleSheet.create({ page: { gap: space.m, padding: space.m } });
