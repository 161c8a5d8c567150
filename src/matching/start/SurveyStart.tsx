import { type ReactNode, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Icon, LockedModal, space, Touchable, typography } from "../../components";
import Colors from "../../components/Colors";
import { Strings } from "../../core/texts";
import { StartButton } from "./StartButton";

const accent = Colors.CALL_END_BG;
export const You = ({ children }: { children: string }) => <Text style={{ color: accent }}>{children}</Text>;

interface SurveyStartProps {
  onStart: () => void;
  /** Text of the link that explains why the survey is needed. */
  whyText: string;
}

export function SurveyStart({ onStart, whyText }: SurveyStartProps) {
  const [open, setOpen] = useState(false);
  const { START, TAKES_5_MIN } = Strings.SURVEY_LANDING_PAGE;
  return (
    <>
      <StartButton color={accent} onPress={onStart}>
        {START}
      </StartButton>
      <View style={styles.time}>
        <Icon name="time-outline" size={20} color={Colors.GRAY} />
        <Text style={typography.small}>{TAKES_5_MIN}</Text>
      </View>
      <Touchable onPress={() => setOpen(true)}>
        <Text style={[typography.small, typography.centred, styles.why]}>{whyText}</Text>
      </Touchable>
      <LockedModal visible={open} label={whyText} onClose={() => setOpen(false)}>
        <Reasons />
      </LockedModal>
    </>
  );
}

function Reasons() {
  const { PART1, PART2, PART3, PART4, THANKYOU } = Strings.SURVEY_LANDING_PAGE.POP_UP;
  const paragraphs: [words: string, isBold: boolean][] = [
    [PART1, false],
    [PART2, true],
    [PART3, false],
    [PART4, false],
    [THANKYOU, true],
  ];
  return paragraphs.map(([words, isBold]) => (
    <Text key={words} style={[isBold ? typography.strong : typography.body, typography.centred]}>
      {words}
    </Text>
  ));
}

/** Joins the pieces with single spaces; translated fragments may begin or end with one. */
export const sentence = (...pieces: ReactNode[]) =>
  pieces.flatMap((piece, place) => {
    const words = typeof piece === "string" ? piece.trim() : piece;
    return place === 0 ? [words] : [" ", words];
  });

const styles = StyleSheet.create({
  time: { flexDirection: "row", alignItems: "center", gap: space.xs },
  why: { color: Colors.LINK, textDecorationLine: "underline" },
});
