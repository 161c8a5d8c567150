import { type StyleProp, StyleSheet, Text, type TextStyle, View } from "react-native";
import { markedWords, Strong, space, typography } from "../../components";
import Colors from "../../components/Colors";
import { MarkedText } from "../../components/MarkedText";
import { writtenMarks } from "../../core/markedText";
import { isMultilingual } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { Points } from "../Points";
import type { ProposedMentor } from "../records";
import { commonAnswers } from "./commonAnswers";

/** The answers that mentee and mentor have in common. Without any, a fallback text stands in their place. */
export function Compatibility({ mentor }: { mentor: ProposedMentor }) {
  const inBoth = useAppSelector(isMultilingual);
  const common = commonAnswers(mentor, inBoth);
  if (mentor.match_percentage === 0 || common.length === 0) return <OtherStrengths />;
  return common.map(({ question, answers }, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the questions are only read, and some are equal
    <View key={place} style={[styles.entry, place > 0 && styles.ruled]}>
      <Text style={typography.strong}>
        <MarkedText marks={marks}>{question}</MarkedText>
      </Text>
      <Points of={answers} />
    </View>
  ));
}

function OtherStrengths() {
  const words = Strings.GENERIC_LANDING_PAGE.MENTOR_DETAILS;
  const bold = (text: string) => [" ", <Strong key={text}>{text.trim()}</Strong>, " "];
  return (
    <Points
      of={[
        [words.TOP_LINE, bold(words.SKILLS_AND_EXP), words.LAST_LINE],
        [words.THEY_ARE, bold(words.FREINEDLY_HELPFUL), words.TO_SUPPORT],
        [
          words.SPEAKING_TO_PEOPLE,
          bold(words.DEVELOP_YOURSELF),
          words.AND_HELP,
          bold(words.DECISSION_MAKING),
        ],
      ]}
    />
  );
}

const marks = writtenMarks<StyleProp<TextStyle>>(markedWords);

const styles = StyleSheet.create({
  entry: { gap: space.xs, paddingVertical: space.s },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.SEPARATOR_COLOR },
});
