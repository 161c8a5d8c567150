import Ionicons from "@expo/vector-icons/Ionicons";
import { useCallback, useEffect, useMemo, useRef, useState } from "react";
import { type FlatList, Keyboard, StyleSheet, Text, View } from "react-native";
import { Container, PagedList, SearchField, space, Touchable, typography } from "../../components";
import Colors from "../../components/Colors";
import { useList } from "../../core/lists";
import { navigationRef } from "../../core/navigation";
import { membership } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import type { MentorOnList, MentorRecord } from "../records";
import { FilterModal, filtersTitle } from "./FilterModal";
import { filterMentors, type RankedMentor } from "./filterMentors";
import { columns, MentorTile } from "./MentorTile";
import { getProjectMentorsData } from "./mentors";
import { useFilterSections } from "./useFilterSections";

/** So many tiles may come in one after the other. */
const firstScreenful = 3 * columns;

type Row = MentorRecord & Partial<RankedMentor>;
const nobody: Partial<MentorOnList> = {};

const openMentor = (mentor: Partial<MentorOnList>) =>
  navigationRef.navigate("MentorFilterDetailsScreen", { mentor });

/** The mentors of an automated programme, to search, to filter and to choose from. */
export function MentorListScreen() {
  useLanguage();
  const projectId = useAppSelector(membership)?.attributes?.project_id;
  const list = useList(getProjectMentorsData, projectId);
  const filters = useFilterSections();
  const [query, setQuery] = useState("");
  const [applied, setApplied] = useState<string[]>([]);
  const [open, setOpen] = useState(false);
  const arriving = useArrival(list.isKnown);

  const isSearching = query !== "" || applied.length > 0;
  const rows: readonly Row[] = useMemo(
    () => (isSearching ? filterMentors(list.rows, query, applied) : list.rows),
    [isSearching, list.rows, query, applied],
  );
  const view = useRef<FlatList<Row>>(null);
  const show = (isOpen: boolean) => {
    Keyboard.dismiss();
    setOpen(isOpen);
    view.current?.scrollToOffset({ offset: 0 });
  };
  const reload = useCallback(async () => {
    await list.reload();
    setQuery("");
    setApplied([]);
  }, [list.reload]);

  const words = Strings.MATCHING_NOTICES;
  return (
    <Container>
      <View style={styles.head}>
        <Text role="heading" style={typography.title}>
          {words.CHOOSE_MY_MENTOR}
        </Text>
        <View style={styles.tools}>
          <SearchField
            text={query}
            onChangeText={setQuery}
            placeholder={words.SEARCH_KEY_WORDS}
            style={styles.search}
          />
          <Touchable onPress={() => show(true)} style={styles.filters}>
            <Text style={typography.strong}>{filtersTitle(applied)}</Text>
            <Ionicons name="chevron-down" size={18} color={Colors.GRAY} />
          </Touchable>
        </View>
        {isSearching && rows.length > 0 && (
          <Text role="status" style={typography.small}>
            {Strings.formatString(rows.length > 1 ? words.MATCHES_FOUND : words.MATCH_FOUND, {
              count: rows.length,
            })}
          </Text>
        )}
      </View>
      <PagedList
        ref={view}
        list={{ ...list, rows }}
        onReload={reload}
        emptyText={
          isSearching
            ? Strings.ACTIVITIES_SCREEN.NO_RECORD_FOUND
            : Strings.TOAST_MESSAGES.ALL_THE_MENTORS_TEXT
        }
        keyExtractor={({ id }, place) => id ?? `${place}`}
        numColumns={columns}
        columnWrapperStyle={columns > 1 && styles.row}
        contentContainerStyle={styles.list}
        initialNumToRender={firstScreenful}
        renderItem={({ item, index }) => (
          <MentorTile
            mentor={item.attributes ?? nobody}
            isTopMatch={item.isTopMatch === true}
            arrival={arriving && index < firstScreenful ? index : undefined}
            onOpen={openMentor}
          />
        )}
      />
      {open && (
        <FilterModal filters={filters} applied={applied} onApply={setApplied} onClose={() => show(false)} />
      )}
    </Container>
  );
}

/** True until the first tiles have come in; whatever appears later is there at once. */
function useArrival(isKnown: boolean) {
  const [arriving, setArriving] = useState(true);
  useEffect(() => {
    if (!isKnown) return;
    const timer = setTimeout(() => setArriving(false), 400 + firstScreenful * 100);
    return () => clearTimeout(timer);
  }, [isKnown]);
  return arriving;
}

const styles = StyleSheet.create({
  head: { gap: space.s, paddingTop: space.m, paddingHorizontal: space.m },
  tools: { flexDirection: "row", alignItems: "center", gap: space.m },
  search: { flex: 1 },
  filters: { flexDirection: "row", alignItems: "center", gap: space.xs },
  list: { gap: space.m, padding: space.m },
  row: { gap: space.m },
});
