import { useCallback, useState } from "react";
import { Container } from "../../components";
import { useHeader, useIsHere, useParams } from "../../core/navigation";
import { getUserDetails } from "../../core/project";
import { briefly, useSingleRun } from "../../core/running";
import { type Thunk, useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { HostedForm } from "./HostedForm";
import { isSurveyDone, leaveSurvey, surveyAddress } from "./survey";

/** A survey counts as sent when the web view leaves the form's first page. */
export function SurveyTypeform() {
  useLanguage();
  const dispatch = useAppDispatch();
  const survey = useParams<"SurveyTypeform">();
  const address = useAppSelector((state) => surveyAddress(state, survey));
  const isHere = useIsHere();
  const [leave, leaving] = useSingleRun((isDone: boolean) =>
    dispatch(leaveSurvey(survey, { isDone, isHere })),
  );
  const handleBackButtonNavigation = useCallback(() => leave(false), [leave]);
  useHeader({ handleBackButtonNavigation });

  const [wasDone] = useState(useAppSelector((state) => isSurveyDone(state, survey)));
  // Answers that are sent twice may count for the next survey, which has the same URL.
  const isStillNeeded = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
    await briefly(dispatch(getUserDetails()).catch(() => undefined));
    const isSent = !wasDone && isSurveyDone(getState(), survey);
    if (isSent) leave(true);
    return !isSent;
  };
  return (
    <Container fetching={leaving}>
      <HostedForm
        address={address}
        label={survey.surveyTitle ?? Strings.HEADER_TEXTS.SURVEY_TYPEFORM}
        isStillNeeded={() => dispatch(isStillNeeded())}
        cookies="all sites"
        bounces
        isFinished={({ canGoBack }) => canGoBack}
        onFinished={() => leave(true)}
      />
    </Container>
  );
}
