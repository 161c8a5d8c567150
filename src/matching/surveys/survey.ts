import { relatedId } from "../../core/http";
import { showToast } from "../../core/messages";
import { resetStackAndNavigate } from "../../core/navigation";
import {
  getUserDetails,
  goHome,
  isAutomated,
  isMentee,
  isMentor,
  membership,
  projectRecord,
  refreshProject,
  updateState,
} from "../../core/project";
import { briefly } from "../../core/running";
import type { RootState, Thunk } from "../../core/state";
import { Strings } from "../../core/texts";

/** What a survey's opener says of it; nothing stands for the entry survey. */
export interface SurveyParams {
  /** Taken as it is for exit questionnaires of automated programmes. */
  surveyUrl: string;
  /** A mentee's exit questionnaire in an automated programme. */
  fromExit: boolean;
  fromMentorExit: boolean;
  surveyTitle: string;
  /** "survey": an exit survey. */
  screenKey: string;
}
type Survey = Partial<SurveyParams>;

/** The page of the survey, in the user's language where the survey has both. */
export function surveyAddress(state: RootState, { fromExit, fromMentorExit, surveyUrl }: Survey) {
  if (fromExit || fromMentorExit) return surveyUrl;
  const link = membership(state)?.attributes?.survey_link;
  const language = Strings.getLanguage() === "en" ? "english" : "welsh";
  return link && `${link}&language_preference=${language}`;
}

function markOf({ fromExit, fromMentorExit, screenKey }: Survey) {
  if (fromMentorExit) return "mentor_survey_state";
  return fromExit || screenKey === "survey" ? "exit_survey_state" : "survey_state";
}

/** Where a user of an automated programme belongs after a survey, finished or not. Staff have no survey to leave. */
export function roadFrom(state: RootState, { fromExit }: Survey, wasMatched: boolean) {
  const member = membership(state)?.attributes ?? {};
  const project = projectRecord(state);
  if (isMentee(state) && fromExit && member.exit_survey_state === "completed") {
    return wasMatched ? "RecapScreenStack" : "home";
  }
  const ownState = isMentor(state) ? member.mentor_survey_state : isMentee(state) && member.survey_state;
  if (member["has_survey?"] && ownState === "unstarted") return "home";
  if (isMentor(state)) return ownState === "completed" ? "GoodByeMentor" : "home";
  if (!isMentee(state)) return undefined;
  if (fromExit) return "EarlyRelease";
  const isEntry = relatedId(project, "current_survey") === relatedId(project, "entry_survey");
  return member.survey_state === "completed" && isEntry ? "BuilderSummaryResultsSlider" : "home";
}

/** The user is done with a survey, or has had enough of it. */
export const leaveSurvey =
  (survey: Survey, { isDone = false } = {}): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Home thanks for the entry survey alone.
    const backPress = markOf(survey) === "survey_state";
    const home = () => void dispatch(goHome(isDone ? undefined : { const: 1, backPress }));
    const mark = () => isDone && dispatch(updateState({ [markOf(survey)]: "completed" }));
    if (isDone) showToast(Strings.TOAST_MESSAGES.SURVEY_TYPEFORM_TOAST_MESSAGE);
    if (!isAutomated(getState())) {
      mark();
      return home();
    }

    const wasMatched = membership(getState())?.attributes?.state === "matched";
    const loads = [dispatch(refreshProject()), dispatch(getUserDetails())];
    const isFresh = await briefly(
      Promise.all(loads).then(
        () => true,
        () => false,
      ),
    );
    // The server may hear of the answers later than the app.
    mark();
    if (!isFresh && !isDone) return home();
    const road = roadFrom(getState(), survey, wasMatched) ?? (isDone ? "home" : undefined);
    if (road === "home") home();
    else if (road) resetStackAndNavigate(road);
  };
