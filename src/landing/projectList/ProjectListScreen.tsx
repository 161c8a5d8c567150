import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Container, PagedList, Tabs } from "../../components";
import { useList } from "../../core/lists";
import { getActiveProjects, getArchivedProjects } from "../../core/project";
import { useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { ProjectRow } from "./ProjectRow";

// The second press on the button that led here must not choose a project.
const doublePress = 400;

const lists = { active: getActiveProjects, archived: getArchivedProjects };

/** The projects from which the user chooses another one. */
export function ProjectListScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const { ACTIVE, ARCHIVED } = Strings.HEADER_TEXTS;
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setReady(true), doublePress);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Container>
      <View style={[styles.whole, !isReady && styles.untouched]}>
        <Tabs
          onOpen={(tab) => void dispatch(lists[tab].open()).catch(() => undefined)}
          tabs={[
            { key: "active", title: ACTIVE, page: <Projects list={getActiveProjects} /> },
            { key: "archived", title: ARCHIVED, page: <Projects list={getArchivedProjects} /> },
          ]}
        />
      </View>
    </Container>
  );
}

const Projects = ({ list }: { list: typeof getActiveProjects }) => (
  <PagedList
    list={useList(list)}
    emptyText={Strings.PROJECT_LIST_SCREEN.NO_RECORDS_FOUND}
    renderItem={({ item }) => <ProjectRow project={item} />}
  />
);

const styles = StyleSheet.create({ whole: { flex: 1 }, untouched: { pointerEvents: "none" } });
