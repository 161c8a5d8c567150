import { StyleSheet, Text } from "react-native";
import { shallowEqual } from "react-redux";
import { Container, ListRow, PagedList, space, typography } from "../../components";
import { useList } from "../../core/lists";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { reloadProject } from "../../messaging/data";
import { getProjectMaterials, materialsAt, openMaterial } from "./materials";

/** Documents and web pages recommended by the project's staff. */
export function ProjectResourcesScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const list = useList(getProjectMaterials);
  const materials = useAppSelector((state) => materialsAt(state, list.rows), shallowEqual);
  const { NO_DATA_PROJECT_MATERIAL_TITLE, NO_DATA_PROJECT_MATERIAL_DESCRIPTION } =
    Strings.VALIDATION_MESSAGES;
  return (
    <Container>
      <PagedList
        list={{ ...list, rows: materials }}
        // Not the id: a material can be attached twice.
        keyExtractor={(_, place) => `${place}`}
        onReload={async () => {
          await dispatch(reloadProject());
          await list.reload();
        }}
        emptyTitle={NO_DATA_PROJECT_MATERIAL_TITLE}
        emptyText={NO_DATA_PROJECT_MATERIAL_DESCRIPTION}
        ListHeaderComponent={materials.length > 0 ? <Heading /> : undefined}
        renderItem={({ item }) => (
          <ListRow
            title={item.attributes?.title}
            text={item.attributes?.intro}
            onPress={() => dispatch(openMaterial(item.attributes ?? {}))}
          />
        )}
      />
    </Container>
  );
}

const Heading = () => (
  <Text style={[typography.body, typography.centred, styles.heading]}>
    {Strings.PROJECT_RESOURCES_SCREEN.TITLE_TEXT}
  </Text>
);

const styles = StyleSheet.create({ heading: { padding: space.m } });
