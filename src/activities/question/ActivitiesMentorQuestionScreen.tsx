import { Text } from "react-native";
import { typography } from "../../components";
import { useParams } from "../../core/navigation";
import { Strings, useLanguage } from "../../core/texts";
import { AnswerFields } from "./AnswerFields";
import { inputOf } from "./answers";
import { reviewedRun } from "./page";
import { Neighbours, QuestionShell } from "./QuestionShell";
import { useQuestion } from "./useQuestion";

/**
 * A mentor reads a mentee's answers. Paging changes the run's current question, so the mentee's screen opens there too.
 */
export function ActivitiesMentorQuestionScreen() {
  useLanguage();
  // Despite its name, the parameter is the id of the run.
  const { projectUserId = "" } = useParams<"ActivitiesMentorQuestion">();
  const view = useQuestion(() => reviewedRun(String(projectUserId)), { opens: false });
  const { page, goTo } = view;
  return (
    <QuestionShell {...view}>
      {page?.attemptId ? (
        <AnswerFields {...page} input={inputOf(page)} />
      ) : (
        <Text style={typography.body}>{Strings.ACTIVITY.NOT_ANSWERED}</Text>
      )}
      <Neighbours page={page} goTo={goTo} />
    </QuestionShell>
  );
}
