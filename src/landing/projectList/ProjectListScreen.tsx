import { StyleSheet, View } from "react-native";
import { Container, PagedList, Tabs } from "../../components";
import { useList } from "../../core/lists";
import { getActiveProjects, getArchivedProjects } from "../../core/project";
import { useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { ProjectRow } from "./ProjectRow";

const lists = { active: getActiveProjects, archived: getArchivedProjects };

export function ProjectListScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const { ACTIVE, ARCHIVED } = Strings.HEADER_TEXTS;
  return (
    <Container>
      <View style={styles.whole}>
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

const styles = StyleSheet.create({ whole: { flex: 1 } });
