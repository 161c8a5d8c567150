import { useNavigation } from "@react-navigation/native";
import { type RefObject, useEffect, useRef } from "react";
import { MainButton, useFields } from "../../components";
import { firstRecord, type Resource } from "../../core/http";
import { showToast } from "../../core/messages";
import { useParams } from "../../core/navigation";
import { type Thunk, useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { useWritten } from "../../core/written";
import { reloadActivities } from "../list/activities";
import type { Run } from "../records";
import { AnswerFields } from "./AnswerFields";
import { answerOf, blank, faultOf, inputOf } from "./answers";
import { finishRun, moveTo, type QuestionPage, sendAnswer } from "./page";
import { Neighbours, QuestionShell } from "./QuestionShell";
import { getProjectUserActivitiesQuestion, isGone } from "./questions";
import { submissionEnded, submitting } from "./submissions";
import { type QuestionView, useQuestion } from "./useQuestion";

const ownRun =
  (activityId: number): Thunk<Promise<Resource<Run>>> =>
  async (dispatch) =>
    firstRecord(await dispatch(getProjectUserActivitiesQuestion(activityId))) ?? {};

/** A mentee answers an activity's questions one by one, or reads their earlier answers. */
export function ActivitiesQuestionScreen() {
  useLanguage();
  const { activityId = 0 } = useParams<"ActivitiesQuestion">();
  // Race: an activity that is opened again would load the question whose answer is still on its way.
  const view = useQuestion(() => ownRun(activityId), { opens: true, after: submissionEnded(activityId) });
  const { page, busy } = view;
  const isAnswered = useRef(false);
  useReloadOnLeaving(busy, isAnswered);
  return (
    <QuestionShell {...view}>
      {page && (
        <OwnAnswer
          key={page.attemptId}
          {...view}
          activityId={activityId}
          page={page}
          isAnswered={isAnswered}
        />
      )}
    </QuestionShell>
  );
}

/** Reloads the list of activities on leaving, as it shows the progress. */
function useReloadOnLeaving(busy: boolean, isAnswered: RefObject<boolean>) {
  const dispatch = useAppDispatch();
  const isBusy = useRef(busy);
  useEffect(() => {
    isBusy.current = busy;
  });
  useEffect(
    () => () => {
      if (isAnswered.current || isBusy.current) dispatch(reloadActivities());
    },
    [dispatch, isAnswered],
  );
}

interface OwnAnswerProps extends QuestionView {
  activityId: number;
  page: QuestionPage;
  isAnswered: RefObject<boolean>;
}

/** Remounted for each question, so that no state is left from the previous one. */
function OwnAnswer({ activityId, page, setPage, busy, step, load, goTo, isAnswered }: OwnAnswerProps) {
  const dispatch = useAppDispatch();
  const { goBack, isFocused } = useNavigation();
  // The user may have navigated away while the request was pending.
  const leave = () => isFocused() && goBack();
  const isOpen = page.attempt.state !== "completed";
  const written = useWritten(`answer to ${page.attemptId}`, inputOf(page));
  const input = isOpen ? written.values : inputOf(page);
  const { field, refuse } = useFields(input);
  const latest = useRef({ isOpen, discard: written.discard });
  /** The answer that the server has accepted. A retry after a later step failed doesn't send it again. */
  const taken = useRef("");
  useEffect(() => {
    latest.current = { isOpen, discard: written.discard };
  });
  // An accepted answer is no draft any more, even if a later step failed: signing out would warn of its loss.
  useEffect(
    () => () => {
      if (!latest.current.isOpen || taken.current) latest.current.discard();
    },
    [],
  );

  const send = async () => {
    const answer = answerOf(page, input);
    if (taken.current === JSON.stringify(answer)) return true;
    isAnswered.current = true;
    const refused = await dispatch(sendAnswer(page, answer)).catch((reason) => {
      if (isGone(reason)) {
        showToast(Strings.ACTIVITIES_SCREEN.ERROR_MESSAGE_5, { long: true });
        leave();
      }
      throw reason;
    });
    if (refused) setPage(refused);
    else taken.current = JSON.stringify(answer);
    return !refused;
  };
  const answerAndGoOn = async () => {
    const fault = faultOf(page, input);
    if (fault) {
      if (page.question.type_of !== "multiple") return refuse({ field: "text", text: fault });
      const { ticked } = blank;
      written.change({ ticked });
      return refuse({ field: "ticked", text: fault }, ticked);
    }
    if (!(await send())) return;
    const next = page.run.next_question_id;
    if (next) {
      await dispatch(moveTo(page, next));
      await load();
      return written.discard();
    }
    const isComplete = await dispatch(finishRun(page));
    isAnswered.current = false;
    leave();
    written.discard();
    if (isComplete) showToast(Strings.ACTIVITIES_SCREEN.TOAST_MESSAGE, { long: true });
  };
  const submit = () => step(() => dispatch(submitting(activityId, answerAndGoOn())));

  return (
    <>
      <AnswerFields
        {...page}
        input={input}
        onChange={isOpen && !busy ? written.change : undefined}
        field={field}
      />
      {isOpen ? (
        <MainButton onPress={submit}>{Strings.ACTIVITIES_SCREEN.SUBMIT}</MainButton>
      ) : (
        <Neighbours page={page} goTo={goTo} />
      )}
    </>
  );
}
