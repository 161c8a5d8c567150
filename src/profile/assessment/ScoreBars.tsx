import { StyleSheet, Text, View } from "react-native";
import { ProgressBar, RetryLine, radius, Spinner, space, typography } from "../../components";
import Colors, { withAlpha } from "../../components/Colors";
import { Strings } from "../../core/texts";
import type { SelfAssessment } from "../records";
import type { Assessments } from "./scores";

interface ScoreBarsProps {
  scores: Partial<SelfAssessment> | undefined;
  list: Assessments["list"];
  large?: boolean;
}

/** The scores of a self-assessment. A failed request shows a retry button, not zeros. */
export function ScoreBars({ scores, list: { isKnown, load, failure, reload }, large }: ScoreBarsProps) {
  const { SELF_AWARENESS, PATHWAYS_INSIGHTS, CAREER_READINESS } = Strings.RECAP_SCREEN;
  if (!isKnown && failure) return <RetryLine text={failure.words} onPress={reload} />;
  return (
    <View style={styles.bars}>
      <ScoreBar title={SELF_AWARENESS} score={scores?.self_awareness} isKnown={isKnown} large={large} />
      <ScoreBar title={PATHWAYS_INSIGHTS} score={scores?.pathway_insight} isKnown={isKnown} large={large} />
      <ScoreBar title={CAREER_READINESS} score={scores?.career_readiness} isKnown={isKnown} large={large} />
      <Spinner animating={!isKnown && !!load} />
    </View>
  );
}

interface ScoreBarProps {
  title: string;
  score: number | undefined;
  isKnown: boolean;
  large?: boolean;
}

function ScoreBar({ title, score = 0, isKnown, large }: ScoreBarProps) {
  const track = isKnown ? withAlpha(Colors.PRGOESS_BAR_BG_ONE, "30") : Colors.IMAGE_BACKGROUND_COLOR;
  return (
    <View style={styles.bar}>
      <Text style={large ? typography.heading : typography.small}>{title}</Text>
      <ProgressBar
        progress={score / 100}
        label={title}
        color={Colors.PRGOESS_BAR_BG_TWO}
        style={[styles.track, { backgroundColor: track }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bars: { gap: space.m },
  bar: { gap: space.xs },
  track: { height: 16, borderRadius: radius.s },
});
