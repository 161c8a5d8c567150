import type { ReactNode } from "react";
import { Text } from "react-native";
import { Container, OnboardingScreen } from "../../components";
import Images from "../../components/Images";
import { fontMaker } from "../../core/formatting";
import { resetStackAndNavigate } from "../../core/navigation";
import { clearFlag, greetingName } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";

interface SlidesProps {
  /** For each slide, its paragraphs. */
  descriptions: ReactNode[][];
  /** Route to open after the last slide. */
  next: "DrawerNavigator" | "SplashScreen";
}

/** Introduces the dashboard. Shown once. */
function Slides({ descriptions, next }: SlidesProps) {
  const dispatch = useAppDispatch();
  const leave = () => {
    dispatch(clearFlag("automation_dashboard_slides"));
    resetStackAndNavigate(next);
  };
  return (
    <Container>
      <OnboardingScreen
        onboardingData={descriptions.map((description, place) => ({
          description,
          bannerImage: Images.dashboardIntroSlideImages[place + 1] ?? Images.LOGO,
        }))}
        endSlideTitle={Strings.DASHBOARD_SCREEN.ONBOARDING_SCREEN.GO_TO_DASHBOARD}
        handleEndPress={leave}
      />
    </Container>
  );
}

const Bold = ({ text }: { text: string }) => <Text style={fontMaker("bold")}>{text}</Text>;

/** For mentees, after their first message. */
export function DashboardIntroSlides() {
  useLanguage();
  const name = useAppSelector(greetingName);
  const {
    WELL_DONE,
    FOR_SENDING_YOUR_FIRST_MESSAGE: forMessage,
    NOW_ITS_OVER_TO_YOUR_MENTOR_TO_GET_BACK_TO_YOU: mentorsTurn,
    THIS_IS_THE_PERFECT_TIME_TO_CHECK_OUT_YOUR_DASHBOARD_AND_SEE_WHAT_YOUR: lookAtDashboard,
    NEXT_STEPS,
    ARE,
    CHECK_IN_TWICE_A_WEEK_TO: checkIn,
    KEEP_YOUR_STREAK,
    UPDATE_YOUR_DASHBOARD_TO_TRACK_PROGRESS_TOWARDS_YOUR_GOAL: update,
    COLLECT_BADGES_ALONG_THE_WAY_AND_GAIN_A_CERTIFICATE_AT_THE_END_OF_THE_PROGRAMME: collect,
  } = Strings.DASHBOARD_SCREEN.ONBOARDING_SCREEN;
  const wellDone = (
    <Text>
      <Bold text={Strings.formatString(WELL_DONE, { name }).trim()} />
      {forMessage}
    </Text>
  );
  const nextSteps = (
    <Text>
      {lookAtDashboard}
      <Bold text={NEXT_STEPS} />
      {ARE}
    </Text>
  );
  const streak = (
    <Text>
      {checkIn}
      <Bold text={KEEP_YOUR_STREAK} />
    </Text>
  );
  return (
    <Slides
      descriptions={[[wellDone, mentorsTurn], [nextSteps], [streak, update], [collect]]}
      next="DrawerNavigator"
    />
  );
}

/** For mentors, after their matching profile. */
export function DashboardIntroSlidesMentor() {
  useLanguage();
  const texts = Strings.DASHBOARD_SCREEN.MENTOR_ONBOARDING;
  const descriptions = [
    texts.NOW_SIT_BACK_AND_RELAX_WE_WILL_LET_YOU_KNOW_WHEN_YOU_HAVE_BEEN_MATCHED_TO_A_MENTEE,
    texts.ONCE_MATCHED_YOU_WILL_BE_ABLE_TO_ACCESS_YOUR_MENTEES_DASHBOARD_WHICH_CONTAINS_ALL_THE_INFORMATION_YOU_NEED_TO_SUPPORT_YOUR_MENTEE,
    texts.YOU_WILL_RECEIVE_NOTIFICATIONS_WHEN_YOUR_MENTEE_COMPLETES_A_TASK_OR_WHEN_THEY_MIGHT_NEED_YOUR_SUPPORT,
    texts.KEEP_THE_CONVERSATION_FLOWING_ENJOY_THE_JOURNEY_AND_REMEMBER_EVERY_MESSAGE_IS_A_STEP_FORWARD,
  ].map((text) => [text]);
  return <Slides descriptions={descriptions} next="SplashScreen" />;
}
