import { Text } from "react-native";
import type { SlideRecord } from "../../components";
import Images from "../../components/Images";
import { fontMaker } from "../../core/formatting";
import { Strings } from "../../core/texts";

interface Names {
  name: string;
  projectName: string;
}

const illustrated = (slides: Omit<SlideRecord, "bannerImage">[]): SlideRecord[] =>
  slides.map((slide, place) => ({
    ...slide,
    bannerImage: Images.introSlideImages[place + 1] ?? Images.LOGO,
  }));

const welcome = (projectName: string) =>
  Strings.formatString(Strings.ONBOARDING_SCREEN.WELCOME_TO_TAVORA_MENTORING, { projectName });

export function menteeSlides({ name, projectName }: Names): SlideRecord[] {
  const texts = Strings.ONBOARDING_SCREEN;
  const support = (
    <Text>
      {texts.TO_ACHIVE} <Text style={fontMaker("bold")}>{texts.YOUR}</Text>
      {texts.PERSONAL_GAOL_AND_MENTORING_AIMS}
    </Text>
  );
  return illustrated([
    {
      title: Strings.formatString(texts.HELLO, { name }),
      welcomeQuote: welcome(projectName),
      description: [texts.THIS_IS_HOW_IT_WORKS],
    },
    { title: texts.FIRST, description: [texts.ANSWER_SOME_QUESTIONS_ABOUT_YOURSELF] },
    { title: texts.THEN, description: [texts.MATCH_WITH_AN_INSPIRATION_MENTOR] },
    { title: texts.GET_SUPPORT_FROM_YOUR_MENTOR, description: [support] },
    {
      title: texts.TRACK_YOUR_PROGRESS,
      description: [texts.ON_YOUR_DASHBOARD_AND_EARN_BADGES_ALONG_THE_WAY],
    },
  ]);
}

export function mentorSlides({ name, projectName }: Names): SlideRecord[] {
  const { FIRST, MENTOR: texts } = Strings.ONBOARDING_SCREEN;
  return illustrated([
    {
      title: Strings.formatString(texts.HELLO, { name }),
      welcomeQuote: welcome(projectName),
      description: [texts.THIS_IS_HOW_IT_WORKS],
    },
    { title: FIRST, description: [texts.CREATE_AN_INSPIRING_PROFILE_FOR_MENTEES_TO_VIEW] },
    { title: texts.THEN, description: [texts.YOULL_BE_MATCHED_TO_A_MENTEE_ONCE_THE_PROGRAMME_BEGINS] },
    { title: texts.SUPPORT_YOUR_MENTEE, description: [texts.TO_ACHIEVE_THEIR_GOALS_THROUGH_YOUR_MENTORING] },
    {
      title: texts.CELEBRATE_YOUR_MENTEES_PROGRESS,
      description: [texts.AND_DISCOVER_THE_REWARDS_OF_BEING_AN_AMAZING_MENTOR],
    },
  ]);
}
