/*
 * Shows one task as a row with picture, title, description and button. A locked task gets grey
 * shapes of a similar layout and the label "Locked Task" in place of its content. For an unlocked
 * task, pressing the words or the button calls the same onOpen.
 */
import { StyleSheet, Text, View } from "react-native";
import { HtmlRenderer, radius, space, typography } from "../../components";
import Colors from "../../components/Colors";
import Picture from "../../components/Picture";
import { pictureAddress } from "../../core/device";
import type { GoalStep } from "../records";
import { isLocked } from "../step/isLocked";
import { StepButton } from "../step/StepButton";
import { StepWords } from "../step/StepWords";

interface TaskRowProps {
  task: Partial<GoalStep> | undefined;
  onOpen: () => void;
}

export function TaskRow({ task, onOpen }: TaskRowProps) {
  // The defaults let a task without a definition render with an empty title.
  const { details, description_image_id } = task?.definition ?? {};
  const title = details?.title ?? "";
  // Comes before the look at is_completed, so a completed task that is locked still appears as
  // locked.
  if (isLocked(task?.unlock_date)) {
    return (
      <View style={styles.row}>
        <View style={[styles.picture, styles.hidden]} />
        <View accessible role="img" aria-label="Locked Task" style={styles.words}>
          <View style={[styles.hidden, styles.bar, styles.short]} />
          <View style={[styles.hidden, styles.bar]} />
        </View>
        <StepButton title={title} state="locked" onPress={onOpen} />
      </View>
    );
  }
  // The small text style is flattened into a plain object before it is spread into the base font.
  // Height and width are listed as ignored styles, so sizes written into the description don't
  // disturb the row.
  return (
    <View style={styles.row}>
      <Picture of={pictureAddress(description_image_id, 500)} fit="cover" style={styles.picture} />
      <StepWords onPress={onOpen}>
        <Text role="heading" style={typography.strong}>
          {title}
        </Text>
        <HtmlRenderer
          html={details?.description}
          baseFontStyle={{ ...StyleSheet.flatten(typography.small) }}
          ignoredStyles={["height", "width"]}
        />
      </StepWords>
      <StepButton title={title} state={task?.is_completed ? "completed" : "open"} onPress={onOpen} />
    </View>
  );
}

/**
 * The locked row reuses the size of the picture, so both kinds of row line up in the list.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: space.m },
  picture: { width: 80, height: 80, borderRadius: radius.m },
  words: { flex: 1, gap: space.xs },
  hidden: { backgroundColor: Colors.LOCK_TASK_CARD_BG },
  bar: { height: 16, borderRadius: radius.s },
  short: { width: "60%" },
});
