import { Text } from "react-native";
import { typography } from "../../components";
import Images from "../../components/Images";
import { navigationRef } from "../../core/navigation";
import { Strings } from "../../core/texts";
import { StartPage } from "./StartPage";
import { SurveyStart, sentence, You } from "./SurveyStart";

/** Home of mentees whose programme is ending, with the exit survey. */
export function ExitSurveyPage() {
  const { EXIT_HEADER, EXIT_FOOTER1: words, EXIT_FOOTER2 } = Strings.SURVEY_LANDING_PAGE;
  return (
    <StartPage
      title={[...sentence(EXIT_HEADER.PART1, <You key="you">{EXIT_HEADER.PART2}</You>), "?"]}
      picture={Images.ExitSurveyIcon}
      pictureLabel={Strings.formatString(Strings.MATCHING_NOTICES.SPOKEN.MENTEE, { number: 1 })}
      lines={[
        words.PART1,
        <Text key="questions" style={typography.strong}>
          {sentence(words.PART2, <You key="you">{words.PART3}</You>, words.PART4)}
        </Text>,
        words.PART5,
      ]}
    >
      <SurveyStart
        onStart={() => navigationRef.navigate("SurveyTypeform", { screenKey: "survey" })}
        whyText={EXIT_FOOTER2}
      />
    </StartPage>
  );
}
