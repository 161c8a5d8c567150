import { Strong } from "../../components";
import Images from "../../components/Images";
import { greetingName, membership } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { ExitStart } from "./ExitStart";

/** Home page of a mentor whose automated programme ends soon. */
export function ExitSurveyLandingPageMentor() {
  const name = useAppSelector(greetingName);
  const address = useAppSelector((state) => membership(state)?.attributes?.mentor_exit_survey_link);
  const words = Strings.LANDING_PAGE.MENTOR.OFF_BOARDING_SCREEN;
  return (
    <ExitStart
      title={Strings.formatString(Strings.OFF_BOARDING_SCREEN.HELLO, { name })}
      picture={Images.OFF_BOARDING_SCREEN_MENTOR}
      lines={[
        words.YOU_HAVE_ALMOST_ARRIVED_AT_THE_END_OF_YOUR_MENTORING_JOURNEY,
        Strings.formatString(
          words.COMPLETE_YOUR_EXIT_QUESTIONNAIRE_TO_GET_YOUR_FINAL_PROGRESS_UPDATE_AND_CERTIFICATE,
          {
            finalProgress: <Strong>{Strings.RECAP_SCREEN.MENTORING_JOURNEY_RESULTS_SMALL.trim()}</Strong>,
            certificate: <Strong>{words.CERTIFICATE}</Strong>,
          },
        ),
      ]}
      address={address}
      by="fromMentorExit"
      atOnce
    />
  );
}
