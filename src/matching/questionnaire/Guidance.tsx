import { Text } from "react-native";
import { Strong, typography } from "../../components";
import { fontMaker } from "../../core/formatting";
import { Strings } from "../../core/texts";
import type { Template } from "../../core/texts/wording";
import { own } from "../mentorForm/questions";
import { Tips } from "../mentorForm/Tips";

const bold = (text: string) => <Strong>{text}</Strong>;
const italic = (text: string) => <Text style={fontMaker("italic")}>{text}</Text>;

/** Advice and an example for the two long texts, biography and introduction. */
export function Guidance({ question }: { question: string }) {
  const words = Strings.GENERIC_LANDING_PAGE;
  if (question === own.biography) {
    return Strings.formatString(
      words.AUTO_INCLUDE_A_WARM_GREETING_A_COUPLE_OF_SENTENCES_ON_YOUR_SKILLS_AND_EXPERIENCE_YOUR_HOBBIES_AND_INTERESTS_AND_HOW_YOU_CAN_HELP_YOUR_MENTEE,
      {
        exampleBioTitle: bold(words.MENTOR_BIO_MESSAGE_EXAMPLE_TITLE),
        mentorBioMessage: italic(words.MENTOR_BIO_MESSAGE_EXAMPLE),
      },
    );
  }
  return Strings.formatString(
    words.AUTO_WELCOME_YOUR_NEW_MENTEE_WITH_A_FRIENDLY_MESSAGE_LET_THEM_KNOW_HOW_YOU_CAN_SUPPORT_THEM_AND_WHAT_THEY_CAN_EXPECT_NOW_THAT_YOU_HAVE_BEEN_MATCHED_YOU_SHOULD_END_BY_POSING_A_QUESTION_TO_PROMPT_A_REPLY,
    {
      exampleTitle: bold(words.MENTOR_INTRODUCTION_MESSAGE_EXAMPLE_TITLE),
      mentorIntroMessage: italic(words.MENTOR_INTRODUCTION_MESSAGE_EXAMPLE),
    },
  );
}

type Place = "ONE" | "TWO" | "THREE" | "FOUR" | "FIVE" | "SIX";
type Advice = { readonly [place in Place as `INTRO_${place}`]: Template<"boldText"> } & {
  readonly [place in Place as `INTRO_${place}_BOLD`]: string;
};

/** Each paragraph begins with its main point in bold. */
const Paragraphs = ({ of: advice, places }: { of: Advice; places: Place[] }) =>
  places.map((place) => (
    <Text key={place} style={typography.body}>
      {Strings.formatString(advice[`INTRO_${place}`], { boldText: bold(advice[`INTRO_${place}_BOLD`]) })}
    </Text>
  ));

export function BioInfoModal() {
  const words = Strings.MENTOR_TYPEFORM_INFO.BIO_MESSAGE;
  return (
    <Tips title={words.TITLE}>
      <Text role="heading" style={typography.heading}>
        {words.TITLE}
      </Text>
      <Paragraphs of={words} places={["ONE"]} />
      <Text style={typography.body}>{words.SUB_TITLE}</Text>
      <Paragraphs of={words} places={["TWO", "THREE", "FOUR", "FIVE", "SIX"]} />
      <Text style={typography.body}>{words.FOOTER_TITLE}</Text>
    </Tips>
  );
}

export function IntroInfoModal() {
  const words = Strings.MENTOR_TYPEFORM_INFO.INTRO_MESSAGE;
  return (
    <Tips title={words.TITLE}>
      <Text role="heading" style={typography.body}>
        {words.TITLE}
      </Text>
      <Paragraphs of={words} places={["ONE", "TWO", "THREE", "FOUR", "FIVE", "SIX"]} />
    </Tips>
  );
}
