import { StyleSheet, Text, View } from "react-native";
import { space, typography } from "../../components";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import type { GoalStep } from "../records";

export function PromptCards({ step }: { step: Partial<GoalStep> | undefined }) {
  const details = step?.definition?.details;
  return (
    <View style={styles.cards}>
      <Prompt
        picture={Images.TAVORA_BOT_CIRCLE_TRANSPARENT}
        title="Talk it over with your mentor:"
        text={details?.["reflection-question-1"]}
      />
      <Prompt
        picture={Images.ASK_MENTOR_TRANSPARENT_ICON}
        title="Ask your mentor:"
        text={details?.["reflection-question-2"]}
      />
    </View>
  );
}

const Prompt = ({ picture, title, text }: { picture: number; title: string; text: string | undefined }) =>
  text ? (
    <View style={styles.card}>
      <Picture of={picture} style={styles.icon} />
      <View style={styles.words}>
        <Text style={typography.strong}>{title}</Text>
        <Text style={typography.body}>{text}</Text>
      </View>
    </View>
  ) : null;

const styles = StyleSheet.create({
  cards: { alignSelf: "stretch", gap: space.m },
  card: { flexDirection: "row", gap: space.s },
  icon: { width: 30, height: 30 },
  words: { flex: 1 },
});
