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

/** Route parameters. Without any it is the entry survey. */
export interface SurveyParams {
  /** Used as it is for exit surveys of automated programmes. */
  surveyUrl: string;
  /** A mentee's exit survey in an automated programme. */
  fromExit: boolean;
  fromMentorExit: boolean;
  surveyTitle: string;
  /** "survey" means an exit survey. */
  screenKey: string;
}
type Survey = Partial<SurveyParams>;

/** The survey's URL, in the user's language if there are two versions. */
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

export const isSurveyDone = (state: RootState, survey: Survey) =>
  membership(state)?.attributes?.[markOf(survey)] === "completed";

/**
 * The next screen after a survey in an automated programme, finished or not. Undefined for staff, who have no surveys.
 */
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

interface Leaving {
  isDone: boolean;
  /** Whether the survey is still open: see `useIsHere`. */
  isHere: () => boolean;
}

/** Leaves a survey that was finished or cancelled. */
export const leaveSurvey =
  (survey: Survey, { isDone, isHere }: Leaving): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { stay } = getState();
    // Home shows its thanks only after the entry survey.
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
    // The project was switched or lost meanwhile: the next one has a survey of its own.
    if (getState().stay !== stay) return;
    // After the reload: the server may learn of the answers later than the app.
    mark();
    // A link or notification has led elsewhere meanwhile.
    if (!isHere()) return;
    if (!isFresh && !isDone) return home();
    const road = roadFrom(getState(), survey, wasMatched) ?? (isDone ? "home" : undefined);
    if (road === "home") home();
    else if (road) resetStackAndNavigate(road);
  };
