/*
 * Lists the mentoring topics below the programme's aim and keeps at most one of them open. Which
 * one is open is derived from the user's choice and the loaded rows, so the first topic can open
 * by itself once the rows arrive. The owner's id is the key of the inner component, so another
 * person starts without a choice.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { Container, PagedList, space } from "../../components";
import { useList, useRecord } from "../../core/lists";
import { useOnReturn } from "../../core/navigation";
import { projectRecord } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { GoalsHead } from "../GoalsHead";
import { getProgrammeGoalsDetails } from "../goals";
import { useGoalsOwner } from "../useGoalsOwner";
import { ProgrammeGoalDropDown } from "./ProgrammeGoalDropDown";

/** The programme's aim and its mentoring topics. Starts afresh for each person. */
export const ProgrammeGoals = () => <Topics key={useGoalsOwner().id} />;

function Topics() {
  useLanguage();
  const { id, mentee } = useGoalsOwner();
  const topics = useList(getProgrammeGoalsDetails, id);
  const projectId = useAppSelector(projectRecord)?.id;
  const project = useRecord("projects", projectId);

  // Undefined: the first topic is open, until the user opens or closes one.
  const [chosen, setChosen] = useState<string | null>();
  // An id opens that topic, and null keeps all closed. With the rows a and b, undefined opens a.
  const open = chosen === undefined ? topics.rows[0]?.id : chosen;
  useOnReturn(() => {
    // Turns null back into undefined, so the first topic opens again if all were closed. A chosen
    // id stays.
    setChosen((before) => before ?? undefined);
    return topics.reload();
  });
  // Closes all topics; undefined would open the first one instead. A changed task calls
  // topics.reload directly, so that its topic stays open.
  const reload = () => {
    setChosen(null);
    return topics.reload();
  };
  return (
    <Container>
      <PagedList
        list={topics}
        onReload={reload}
        extraData={open}
        emptyText={Strings.PROJECT_LIST_SCREEN.NO_RECORDS_FOUND}
        contentContainerStyle={styles.page}
        ListHeaderComponent={
          <GoalsHead
            page="programme"
            title={Strings.MENTOR_DASHBOARD_SCREEN.MENTORING_AIMS}
            note={project?.attributes?.mentoring_aim}
            mentee={mentee}
          />
        }
        renderItem={({ item }) => (
          <ProgrammeGoalDropDown
            goal={item}
            projectUserId={id}
            mentee={mentee}
            isOpen={item.id === open}
            onToggle={() => setChosen(item.id === open ? null : (item.id ?? null))}
            onUpdated={topics.reload}
          />
        )}
      />
    </Container>
  );
}

const styles = StyleSheet.create({ page: { padding: space.m } });
