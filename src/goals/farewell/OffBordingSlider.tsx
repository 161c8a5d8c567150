import { Text } from "react-native";
import { Accent, flowing, Strong } from "../../components";
import Images from "../../components/Images";
import { greetingName, membership, projectRecord } from "../../core/project";
import { type RootState, useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { ExitStart } from "./ExitStart";

/** Address of the mentee's exit survey. Some projects use the same address for all their surveys. */
export function exitQuestionnaire(state: RootState) {
  const { exit_survey_link, survey_link } = membership(state)?.attributes ?? {};
  return exit_survey_link || survey_link;
}

/** Home page of a mentee whose automated programme ends soon. */
export function OffBordingSlider() {
  const name = useAppSelector(greetingName);
  const address = useAppSelector(exitQuestionnaire);
  const weeks = useAppSelector((state) => projectRecord(state)?.attributes?.exit_survey_countdown ?? 1);
  const words = Strings.OFF_BOARDING_SCREEN;
  return (
    <ExitStart
      title={Strings.formatString(words.HELLO, { name: <Accent>{name}</Accent> })}
      picture={weeks > 1 ? Images.OFF_BOARDING_SCREEN_TWO_WEEK : Images.OFF_BOARDING_SCREEN_ONE}
      lines={[
        words.YOU_HAVE_ALMOST_ARRIVED_AT_THE_END_OF_YOUR_MENTORING_JOURNEY,
        <Text key="reward">
          {flowing(words.COMPLETE_YOUR_EXIT_QUESTIONNAIRE_TO_GET_YOUR)}
          <Strong>{words.FINAL_PROGRESS}</Strong>
          {flowing(words.FINAL_PROGRESS_AND)}
          <Strong>{words.CERTIFICATE}</Strong>
        </Text>,
      ]}
      address={address}
      by="fromExit"
    />
  );
}
