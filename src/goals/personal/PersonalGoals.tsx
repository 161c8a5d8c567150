/*
 * Shows one person's goal as a list of numbered steps and opens a pop-up for the step that was
 * pressed. The owner's id is the key of the inner component, so another person means a new mount
 * with no pop-up open. The same id selects the steps, the goal and the owner's record. Steps and
 * goal are separate lists, reloaded together on return, on request of the list and after a change
 * in the pop-up.
 */
import { useState } from "react";
import { StyleSheet, Text } from "react-native";
import { Accent, Container, PagedList, space, typography } from "../../components";
import { firstWord } from "../../core/formatting";
import type { Resource } from "../../core/http";
import { listOf, useList, useRecord } from "../../core/lists";
import { useOnReturn } from "../../core/navigation";
import { mayBeIgnored } from "../../core/remote";
import { Strings, useLanguage } from "../../core/texts";
import { GoalsHead } from "../GoalsHead";
import { getPersonalGoal, getPersonalGoalsDetails } from "../goals";
import type { GoalStep } from "../records";
import { GoalsPopUp } from "../step/GoalsPopUp";
import { useGoalsOwner } from "../useGoalsOwner";
import { ProgressCard } from "./ProgressCard";

/** The personal goal with its steps, which unlock one after another. Starts afresh for each person. */
export const PersonalGoals = () => <Goals key={useGoalsOwner().id} />;

function Goals() {
  useLanguage();
  const { id, mentee } = useGoalsOwner();
  const steps = useList(getPersonalGoalsDetails, id);
  // Only the first row is used. It goes to the pop-up together with this list's own reload, so the
  // goal can be fetched again from there.
  const goals = useList(getPersonalGoal, id);
  const owner = useRecord("project_users", id)?.attributes;
  // The step as it was when pressed; undefined means that no pop-up is open.
  const [opened, setOpened] = useState<Resource<GoalStep>>();

  // Both requests start side by side, and the combined promise rejects as soon as one of them
  // fails.
  const reload = () => mayBeIgnored(Promise.all([steps.reload(), goals.reload()]));
  useOnReturn(reload);
  // Closing without a change costs no request.
  const close = (isUpdated: boolean) => {
    setOpened(undefined);
    if (isUpdated) reload();
  };
  // May be missing or empty. The && below then passes it on as it is, so the head never gets a
  // bare pair of quotation marks.
  const goalNote = owner?.my_mentoring_goal;
  const { MY, PROGRESS_SO_FAR, NAME_PROGRESS_SO_FAR } = Strings.GOALS_SCREEN;
  return (
    <Container>
      <PagedList
        list={steps}
        onReload={reload}
        emptyText={Strings.PROJECT_LIST_SCREEN.NO_RECORDS_FOUND}
        contentContainerStyle={styles.page}
        ListHeaderComponent={
          <GoalsHead
            page="personal"
            title={Strings.MENTOR_DASHBOARD_SCREEN.PERSONAL_GAOL_PAGE}
            note={goalNote && `"${goalNote}"`}
            mentee={mentee}
            lastActive={owner?.last_active_at ?? ""}
          >
            <Text role="heading" style={typography.title}>
              <Accent>{mentee ? `${firstWord(mentee.mentee_name) || "User"}'s ` : MY}</Accent>
              {mentee ? NAME_PROGRESS_SO_FAR : PROGRESS_SO_FAR}
            </Text>
          </GoalsHead>
        }
        renderItem={({ item, index }) => (
          <ProgressCard
            step={item.attributes}
            place={index}
            isLast={index === steps.rows.length - 1}
            onOpen={() => setOpened(item)}
          />
        )}
      />
      {opened && (
        <GoalsPopUp
          step={opened}
          steps={listOf(getPersonalGoalsDetails, id)}
          goal={goals.rows[0]}
          loadGoal={goals.reload}
          mentee={mentee}
          onClose={close}
        />
      )}
    </Container>
  );
}

const styles = StyleSheet.create({ page: { padding: space.m } });
