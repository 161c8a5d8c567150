/*
 * Shows a topic's title, description and progress, and lists its tasks while it is open. The
 * parent owns the open state and gets each press through onToggle. The tasks are mounted only
 * while the topic is open, so closing it also discards the pop-up state. After a task has changed,
 * the task list reloads itself and onUpdated tells the parent, whose topic record holds the counts
 * in the head.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Icon, PaginationSpinner, RetryLine, space, Touchable, typography } from "../../components";
import Colors from "../../components/Colors";
import type { Resource } from "../../core/http";
import { listOf, useList } from "../../core/lists";
import { useOnReturn } from "../../core/navigation";
import { Strings } from "../../core/texts";
import { getGoalSteps } from "../goals";
import type { Goal, GoalStep, Mentee } from "../records";
import { GoalsPopUp } from "../step/GoalsPopUp";
import { TaskRow } from "./TaskRow";

interface ProgrammeGoalDropDownProps {
  goal: Resource<Goal>;
  projectUserId: string;
  /** Set when a mentor views a mentee's topic. */
  mentee: Partial<Mentee> | undefined;
  /**
   * Kept by the parent, which can so make sure that just one topic is open.
   */
  isOpen: boolean;
  onToggle: () => void;
  /** Called after a task has changed on the server. */
  onUpdated: () => void;
}

/** A mentoring topic that expands to show its tasks. */
export function ProgrammeGoalDropDown({ isOpen, onToggle, ...tasks }: ProgrammeGoalDropDownProps) {
  // The counts come from the topic, not from the loaded tasks, so they are there while it is
  // closed. Missing counts show as 0/0.
  const { definition, completed_goal_action_count, total_goal_action_count } = tasks.goal.attributes ?? {};
  const { title, descrption } = definition?.details ?? {};
  return (
    <View style={styles.topic}>
      <Touchable aria-expanded={isOpen} onPress={onToggle} style={styles.head}>
        <View style={styles.line}>
          <Text style={[typography.strong, styles.words]}>{title}</Text>
          <Icon name={isOpen ? "chevron-up" : "chevron-down"} size={20} color={Colors.TITLE_TEXT} />
        </View>
        <View style={styles.line}>
          <Text style={[typography.small, styles.words]}>{descrption}</Text>
          <Text style={typography.strong}>
            {completed_goal_action_count ?? 0}/{total_goal_action_count ?? 0}
          </Text>
        </View>
      </Touchable>
      {isOpen && <Tasks {...tasks} />}
    </View>
  );
}

/**
 * Takes the props of the drop-down without the two for opening, since it exists only while the
 * topic is open.
 */
function Tasks({
  goal,
  projectUserId,
  mentee,
  onUpdated,
}: Omit<ProgrammeGoalDropDownProps, "isOpen" | "onToggle">) {
  // The steps are looked up by the attribute goal_id, not by the id of the goal resource. The same
  // list goes to the pop-up.
  const steps = listOf(getGoalSteps, { projectUserId, goalId: String(goal.attributes?.goal_id) });
  const tasks = useList(steps);
  useOnReturn(tasks.reload);
  const [opened, setOpened] = useState<Resource<GoalStep>>();
  const close = (isUpdated: boolean) => {
    setOpened(undefined);
    // Closing without a change leaves both the tasks and the topics as they are.
    if (!isUpdated) return;
    tasks.reload();
    onUpdated();
  };
  // The text for an empty list waits for isKnown; otherwise it would flash up before the first
  // answer has arrived.
  return (
    <>
      {tasks.failure && <RetryLine text={tasks.failure.words} onPress={tasks.reload} />}
      <PaginationSpinner animating={!tasks.isKnown && !!tasks.load} />
      {tasks.isKnown && tasks.rows.length === 0 && (
        <Text style={typography.small}>{Strings.PROJECT_LIST_SCREEN.NO_RECORDS_FOUND}</Text>
      )}
      {tasks.rows.map((task) => (
        <TaskRow key={task.id} task={task.attributes} onOpen={() => setOpened(task)} />
      ))}
      {opened && <GoalsPopUp step={opened} steps={steps} goal={goal} mentee={mentee} onClose={close} />}
    </>
  );
}

const styles = StyleSheet.create({
  topic: {
    gap: space.m,
    paddingVertical: space.m,
    borderTopWidth: 1,
    borderTopColor: Colors.CHANNEL_SEPARATOR_COLOR,
  },
  head: { gap: space.xs },
  line: { flexDirection: "row", alignItems: "center", gap: space.s },
  words: { flex: 1 },
});
