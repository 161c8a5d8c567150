/*
 * Asks how the user feels about the goal today and charts the earlier moods. A choice is marked at
 * once and handed to tellMood, which saves it after a delay; onSaved runs only when that resolves
 * to true. Without a goal there is nothing to attach a mood to, so the pane shows just its header
 * and a retry line. The chart reads its moods from the goal passed in, not from the choice held
 * here.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Card, MainButton, RetryLine, space, typography } from "../../components";
import type { Resource } from "../../core/http";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { PaneHeader } from "../message/PaneHeader";
import type { Goal } from "../records";
import { AreaChart } from "./AreaChart";
import { MoodChoice } from "./MoodChoice";
import { tellMood } from "./tellMood";

interface TrackerPaneProps {
  goal: Resource<Goal> | undefined;
  loadGoal?: () => unknown;
  stepId: string | undefined;
  onBack: () => void;
  onSaved: () => void;
  onChat: () => void;
}

/** Today's mood about the goal, with a chart of earlier moods. */
export function TrackerPane({ goal, loadGoal, stepId, onBack, onSaved, onChat }: TrackerPaneProps) {
  // The hooks stay above the early return, so that they run in the same order with and without a
  // goal.
  const dispatch = useAppDispatch();
  const [mood, setMood] = useState<number>();
  const words = Strings.GOALS_SCREEN.POP_UP;
  const head = <PaneHeader title={words.UPDATE_TRACKER_SINGLE} onBack={onBack} />;
  if (!goal) {
    return (
      <>
        {head}
        <RetryLine onPress={() => loadGoal?.()} />
      </>
    );
  }
  // The empty default keeps a goal without attributes from throwing; the chart then gets undefined
  // values.
  const { id: goalId = "", attributes: { goal_tracker, start_date, end_date } = {} } = goal;
  const choose = async (chosen: number) => {
    setMood(chosen);
    // False means that a later choice replaced this one or that saving failed. Tapping 5 and then
    // 2 within the delay calls onSaved once, for the 2.
    if (await dispatch(tellMood({ goalId, stepId, mood: chosen }))) onSaved();
  };
  return (
    <>
      {head}
      <Card style={styles.question}>
        <Text style={[typography.strong, typography.centred]}>
          {words.HOW_ARE_YOU_FEELING_ABOUT_PERSONAL_GOAL_TODAY}
        </Text>
        <MoodChoice
          label={words.HOW_ARE_YOU_FEELING_ABOUT_PERSONAL_GOAL_TODAY}
          mood={mood}
          onChoose={choose}
        />
      </Card>
      <View style={styles.history}>
        <Text role="heading" style={typography.heading}>
          {words.MY_PERSONAL_GOAL_TRACKER}
        </Text>
        <Text style={typography.body}>
          {words.EVERY_STEP_IS_PROGRESS_KEEP_TALKING_TO_YOUR_MENTOR_AND_MAKE_EVEN_MORE_PROGRESS}
        </Text>
        <AreaChart moods={goal_tracker} start={start_date} end={end_date} />
      </View>
      <MainButton onPress={onChat}>Chat to mentor</MainButton>
    </>
  );
}

const styles = StyleSheet.create({ question: { paddingHorizontal: space.xs }, history: { gap: space.s } });
