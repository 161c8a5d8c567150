import { useState } from "react";
import { Text } from "react-native";
import { BottomSteps, Container, flowing, MomentPage, Strong } from "../../components";
import Images from "../../components/Images";
import { useBackPress } from "../../core/navigation";
import { goHome } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { openExitQuestionnaire } from "./ExitStart";
import { exitQuestionnaire } from "./OffBordingSlider";

/** Explains to a mentee what leaving early means, then opens the exit survey. */
export function EarlyRelease() {
  useLanguage();
  const dispatch = useAppDispatch();
  const address = useAppSelector(exitQuestionnaire);
  const [isSure, setSure] = useState(false);
  useBackPress(() => {
    setSure(false);
    return isSure;
  });
  const words = Strings.OFF_BOARDING_SCREEN;
  const stay = () => dispatch(goHome({}, { anew: true }));
  const { next, ...page } = isSure
    ? {
        title: words.SORRY_TO_SEE_YOU_GO,
        picture: Images.offBoardingScreen[3],
        lines: [
          <Text key="reward">
            {flowing(words.PLEASE_COMPLETE_YOUR_EXIT_QUESTIONNAIRE_TO_GET_YOUR_FINAL)}
            <Strong>{words.PROGRESS_UPDATE}</Strong>
            {words.AND}
            <Strong>{words.CERTIFICATE}</Strong>
          </Text>,
        ],
        next: {
          title: words.EXIT_QUESTIONNAIRE,
          onPress: () => openExitQuestionnaire(address, "fromExit"),
        },
      }
    : {
        title: words.THINKING_OF_LEAVING,
        picture: Images.offBoardingScreen[2],
        lines: [
          <Text key="help">
            {flowing(words.REMEMBER_YOUR_MENTOR_IS_HERE_TO_HELP)}
            <Strong>{words.YOU}</Strong>
          </Text>,
          words.ONCE_YOU_EXIT_THE_PROGRAMME_YOU_WILL_NO_LONGER_HAVE_ACCESS_TO_YOUR_MENTOR,
        ],
        next: { title: words.CONFIRM_EXIT_AND_END_MENTORING_RELATIONSHIP, onPress: () => setSure(true) },
      };
  return (
    <Container>
      <MomentPage
        // Remount, so that each page starts scrolled to the top.
        key={page.title}
        {...page}
        foot={<BottomSteps back={{ title: words.ID_LIKE_TO_STAY, onPress: stay }} next={next} />}
      />
    </Container>
  );
}
