import Images from "../../components/Images";
import { navigationRef } from "../../core/navigation";
import { greetingName } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { StartButton } from "./StartButton";
import { StartPage } from "./StartPage";

/** Home of new mentees in automated programmes: the entry survey builds their profile. */
export function EntrySurveyLandingPage() {
  const name = useAppSelector(greetingName);
  const { READY_TO_BEGIN, GREAT_ANSWER_THESE_QUESTIONS_TO_BUILD_YOUR_PROFILE, LETS_GO } =
    Strings.ONBOARDING_SCREEN;
  const surveyTitle = Strings.HEADER_TEXTS.PROFILE_BUILDER;
  return (
    <StartPage
      title={`${READY_TO_BEGIN}${name}?`}
      picture={Images.introSlideImages[6]}
      lines={[GREAT_ANSWER_THESE_QUESTIONS_TO_BUILD_YOUR_PROFILE]}
      load={null}
      atOnce
    >
      <StartButton onPress={() => navigationRef.navigate("SurveyTypeform", { surveyTitle })}>
        {LETS_GO}
      </StartButton>
    </StartPage>
  );
}
