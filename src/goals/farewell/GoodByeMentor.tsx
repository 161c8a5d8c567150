import { Text } from "react-native";
import { Accent, BottomAction, Container, MomentPage, Strong } from "../../components";
import Images from "../../components/Images";
import { confirm } from "../../core/messages";
import { resetStackAndNavigate, useIsHere } from "../../core/navigation";
import { greetingName } from "../../core/project";
import { briefly } from "../../core/running";
import { type Thunk, useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { sayGoodbye } from "../../landing/data";
import { CertificateLine } from "./CertificateLine";
import { endDay, maybeWithDay, projectEnd } from "./endDay";

export function GoodByeMentorLandingScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const isHere = useIsHere();
  const name = useAppSelector(greetingName);
  const day = endDay(useAppSelector(projectEnd));
  const words = Strings.OFF_BOARDING_SCREEN;
  const until = maybeWithDay(words.YOU_HAVE_UNTIL_THIS_PROGRAMME_ENDS_ON_DATE_TO_MENTOR, day);
  return (
    <Container>
      <MomentPage
        title={Strings.formatString(words.THANK_YOU, { name: <Accent>{name}</Accent> })}
        lead={[words.WE_HOPE_YOU_HAVE_ENJOYED_YOUR_MENTORING_EXPERIENCE_WITH_US]}
        picture={Images.offBoardingScreen[4]}
        lines={[
          <Text key="thanks">
            {words.WE_APPRECIATE_YOU_BEING_PART_OF_THIS_MENTORING_PROGRAMME}
            <Strong>{words.YOUR_IMPACT_LASTS_FAR_BEYOND_THE_MENTORING_JOURNEY}</Strong>
          </Text>,
          words.YOUR_TIME_GUIDANCE_AND_SUPPORT_HAVE_HELPED_SHAPE_A_YOUNG_PERSONS_FUTURE,
          <Text key="until">
            {Strings.formatString(until, { endDate: <Strong>{day}</Strong> })}
            {words.TO_CONTINUE_MESSAGING_YOUR_MENTEE_AND_SAY_GOODBYE}
          </Text>,
          <CertificateLine key="certificate" />,
        ]}
        foot={
          <BottomAction onPress={() => dispatch(backToDashboard(isHere))}>
            {words.BACK_TO_DASHBOARD}
          </BottomAction>
        }
      />
    </Container>
  );
}

/** Remember that the page was seen, so that the dashboard doesn't open it again. */
const backToDashboard =
  (isHere: () => boolean): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await briefly(dispatch(sayGoodbye()));
    } catch {
      if (!isHere()) return;
      const { NOT_SAVED_TITLE, NOT_SAVED, LATER } = Strings.FAREWELL;
      const question = { title: NOT_SAVED_TITLE, text: NOT_SAVED, confirmText: Strings.RETRY };
      if (await confirm({ ...question, cancelText: LATER })) return dispatch(backToDashboard(isHere));
    }
    if (isHere()) resetStackAndNavigate("DrawerNavigator");
  };
