import { useCallback } from "react";
import { Container } from "../../components";
import { useHeader, useIsHere, useParams } from "../../core/navigation";
import { useSingleRun } from "../../core/running";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { HostedForm } from "./HostedForm";
import { leaveSurvey, surveyAddress } from "./survey";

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
  return (
    <Container fetching={leaving}>
      <HostedForm
        address={address}
        label={survey.surveyTitle ?? Strings.HEADER_TEXTS.SURVEY_TYPEFORM}
        cookies="all sites"
        bounces
        isFinished={({ canGoBack }) => canGoBack}
        onFinished={() => leave(true)}
      />
    </Container>
  );
}
