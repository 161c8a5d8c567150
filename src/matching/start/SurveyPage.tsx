import { StyleSheet, Text, View } from "react-native";
import { space, typography } from "../../components";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { navigationRef } from "../../core/navigation";
import { Strings } from "../../core/texts";
import { StartPage } from "./StartPage";
import { SurveyStart, sentence, You } from "./SurveyStart";

/** Home of new mentees who haven't taken the survey before mentoring. */
export function SurveyPage() {
  const { HEADER, FOOTER1, FOOTER2 } = Strings.SURVEY_LANDING_PAGE;
  return (
    <StartPage title={sentence(HEADER.PART1, <You key="you">{HEADER.PART2}</You>, HEADER.PART3)}>
      <PreviousMentees />
      <Text style={[typography.heading, typography.centred]}>
        {sentence(<You key="ready">{HEADER.PART4}</You>, HEADER.PART5)}
      </Text>
      <Text style={[typography.body, typography.centred]}>{FOOTER1}</Text>
      <SurveyStart onStart={() => navigationRef.navigate("SurveyTypeform")} whyText={FOOTER2} />
    </StartPage>
  );
}

const faces = [
  [
    { number: 1, face: Images.BOY4 },
    { number: 2, face: Images.GIRL2 },
    { number: 3, face: Images.GIRL3 },
  ],
  [
    { number: 4, face: Images.GIRL1 },
    { number: 5, face: Images.BOY5 },
  ],
];

function PreviousMentees() {
  const { OUR_PREVIOUS_MENTEES, MENTEE } = Strings.MATCHING_NOTICES.SPOKEN;
  return (
    <View role="group" aria-label={OUR_PREVIOUS_MENTEES} style={styles.faces}>
      {faces.map((row) => (
        <View key={row.length} style={styles.row}>
          {row.map(({ face, number }) => (
            <Picture
              key={number}
              of={face}
              label={Strings.formatString(MENTEE, { number })}
              style={styles.face}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  faces: { gap: space.s },
  row: { flexDirection: "row", justifyContent: "center", gap: space.m },
  face: { width: 76, height: 76, borderRadius: 38 },
});
