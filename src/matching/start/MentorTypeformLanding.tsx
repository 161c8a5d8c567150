import { Text } from "react-native";
import { flowing, Strong } from "../../components";
import Images from "../../components/Images";
import { navigationRef } from "../../core/navigation";
import { greetingName } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { typeformMentorData } from "../mentorForm/mentorProfile";
import { StartButton } from "./StartButton";
import { StartPage } from "./StartPage";

/** Home of mentors in automated programmes who haven't submitted their profile yet. */
export function MentorTypeformLanding() {
  const name = useAppSelector(greetingName);
  const words = Strings.ONBOARDING_SCREEN.MENTOR;
  return (
    <StartPage
      title={Strings.formatString(words.WELCOME_NAME, { name: name && `${name}!` })}
      lead={[
        words.WERE_THRILLED_TO_HAVE_YOU_ON_BOARD_READY_TO_MAKE_A_POSITIVE_DIFFERENCE_IN_THE_LIVES_OF_YOUNG_PEOPLE,
      ]}
      picture={Images.MMT}
      lines={[
        <Text key="invitation">
          {words.NOW_CREATE_AN}
          <Strong>{flowing(words.INSPIRING_PROFILE)}</Strong>
          {words.AND_GET_READY_TO_BE_MATCHED}
        </Text>,
      ]}
      load={typeformMentorData}
      atOnce
    >
      <StartButton
        onPress={() => navigationRef.navigate("MentorQuestionScreenAutomation", { fromLandingPage: true })}
      >
        {words.LETS_GET_STARTED}
      </StartButton>
    </StartPage>
  );
}
