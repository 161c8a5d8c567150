/*
 * Shows two cards, each with the finished and total steps of one kind of goal and a text on what
 * is left. `TaskCards` works out the remainders and passes the finished counts on, while
 * `TaskCard` picks its width by the screen and font size. A press hands the name of the route to
 * the caller, which does the navigation.
 */
import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { Card, ProgressRing, space, typography } from "../../components";
import { Strings } from "../../core/texts";
import type { DashboardDetails } from "../records";

interface TaskCardProps {
  title: string;
  /** The remaining tasks. */
  description: string;
  /** Number of finished steps, despite its name. */
  stepsLeft?: number;
  totalSteps?: number;
  handleOnPressCard: () => void;
}

/** Progress on one kind of goal, with a link to it. */
function TaskCard({ title, description, stepsLeft = 0, totalSteps = 0, handleOnPressCard }: TaskCardProps) {
  // A larger font needs more room, so the width is divided by its scale. A screen of 390 gives 390
  // at scale 1 and keeps the cards side by side, but about 244 at scale 1.6, which is below 260
  // and stacks them.
  const { width, fontScale } = useWindowDimensions();
  const { STEPS_REMAINING_OF_TOTAL_STEPS } = Strings.DASHBOARD_SCREEN;
  // The finished count is capped: 5 of 3 reads as 3 of 3. The key `remainig` has to match the
  // placeholder in the text, letter for letter.
  const count = Strings.formatString(STEPS_REMAINING_OF_TOTAL_STEPS, {
    remainig: Math.min(stepsLeft, totalSteps),
    totalSteps,
  });
  return (
    <Card
      onPress={handleOnPressCard}
      label={`${title}: ${count}. ${description}`}
      style={[styles.card, width / fontScale < narrowest ? styles.whole : styles.half]}
    >
      <Text style={typography.strong}>{title}</Text>
      <Text style={[typography.small, styles.description]}>{description}</Text>
      <View style={styles.progress}>
        <Text style={typography.strong}>{count}</Text>
        <ProgressRing progress={stepsLeft / totalSteps} label={title} size={28} />
      </View>
    </Card>
  );
}

/**
 * Never negative: 5 and 2 give 3, 2 and 3 give 0. Missing numbers count as 0.
 */
const leftOf = (total = 0, completed = 0) => Math.max(total - completed, 0);

interface TaskCardsProps {
  details: Partial<DashboardDetails>;
  onOpen: (route: "PersonalGoals" | "ProgrammeGoals") => void;
}

/** The personal goal and the programme goals, side by side. */
export function TaskCards({ details, onOpen }: TaskCardsProps) {
  const { total_personal_goals, personal_goals_completed, total_goal_actions, goal_actions_completed } =
    details;
  const texts = Strings.DASHBOARD_SCREEN;
  // Only exactly 1 takes the singular, so 0 reads with the plural.
  const steps = leftOf(total_personal_goals, personal_goals_completed);
  const tasks = leftOf(total_goal_actions, goal_actions_completed);
  return (
    <View style={styles.pair}>
      <TaskCard
        title={texts.PERSONAL_GAOL}
        description={`${steps}${steps === 1 ? texts.STEP : texts.STEPS}${texts.TO_HELP_YOU_REACH_YOUR_GOAL}`}
        stepsLeft={personal_goals_completed}
        totalSteps={total_personal_goals}
        handleOnPressCard={() => onOpen("PersonalGoals")}
      />
      <TaskCard
        title={texts.MENTORING_AIMS}
        description={`${tasks}${tasks === 1 ? texts.TASK : texts.TASKS}${texts.LEFT_TO_COMPLETE}`}
        stepsLeft={goal_actions_completed}
        totalSteps={total_goal_actions}
        handleOnPressCard={() => onOpen("ProgrammeGoals")}
      />
    </View>
  );
}

/** Minimum width in points, adjusted for the font size. Below it, the cards are stacked. */
const narrowest = 260;

/**
 * `whole` fills a row of the wrapping pair and so pushes the second card below the first. The
 * growing description keeps the counts at the bottom, level with each other when one text is
 * longer.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: "row", flexWrap: "wrap", gap: space.m },
  card: { borderWidth: 0 },
  half: { flex: 1 },
  whole: { width: "100%" },
  description: { flexGrow: 1 },
  progress: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
