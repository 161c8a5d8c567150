import { memo, type Ref, useEffect, useMemo, useState } from "react";
import { type FlatList, StyleSheet, Text, View } from "react-native";
import { PagedList, space, typography, useLive } from "../../components";
import { useList } from "../../core/lists";
import { navigationRef, useOnReturn } from "../../core/navigation";
import { membership } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import type { MentorOnList, MentorRecord } from "../records";
import { filterMentors, type RankedMentor } from "./filterMentors";
import { columns, MentorTile } from "./MentorTile";
import { getProjectMentorsData } from "./mentors";

/** Number of tiles that are animated one after the other. */
const firstScreenful = 3 * columns;

export type Row = MentorRecord & Partial<RankedMentor>;
const nobody: Partial<MentorOnList> = {};

const openMentor = (mentor: Partial<MentorOnList>) =>
  navigationRef.navigate("MentorFilterDetailsScreen", { mentor });

interface MentorResultsProps {
  ref: Ref<FlatList<Row>>;
  query: string;
  filters: readonly string[];
  /** Called after pull-to-refresh. */
  onReloaded: () => void;
}

/** Mentors that match the search and the filters. */
export const MentorResults = memo(function MentorResults({
  ref,
  query,
  filters,
  onReloaded,
}: MentorResultsProps) {
  useLanguage();
  const projectId = useAppSelector(membership)?.attributes?.project_id;
  const list = useList(getProjectMentorsData, projectId);
  useOnReturn(list.reload);
  const arriving = useArrival(list.isKnown);
  const isSearching = query !== "" || filters.length > 0;
  const rows: readonly Row[] = useMemo(
    () => (isSearching ? filterMentors(list.rows, query, filters) : list.rows),
    [isSearching, list.rows, query, filters],
  );
  const { MATCH_FOUND, MATCHES_FOUND } = Strings.MATCHING_NOTICES;
  const found = Strings.formatString(rows.length > 1 ? MATCHES_FOUND : MATCH_FOUND, { count: rows.length });
  useLive(isSearching && found);
  const nobodyLeft = Strings.TOAST_MESSAGES.ALL_THE_MENTORS_TEXT;
  return (
    <>
      {isSearching && rows.length > 0 && (
        <View role="status" aria-live="polite" style={styles.count}>
          <Text style={typography.small}>{found}</Text>
        </View>
      )}
      <PagedList
        ref={ref}
        list={{ ...list, rows }}
        onReload={() => list.reload().then(onReloaded)}
        emptyText={isSearching ? Strings.ACTIVITIES_SCREEN.NO_RECORD_FOUND : nobodyLeft}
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
    </>
  );
});

/** True while the first tiles are animated in. Tiles that mount later appear without animation. */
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
  count: { paddingTop: space.s, paddingHorizontal: space.m },
  list: { gap: space.m, padding: space.m },
  row: { gap: space.m },
});
