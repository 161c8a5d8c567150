import { useCallback, useDeferredValue, useRef, useState } from "react";
import { type FlatList, Keyboard, StyleSheet, Text, View } from "react-native";
import { Behind, Container, Icon, SearchField, space, Touchable, typography } from "../../components";
import Colors from "../../components/Colors";
import { Strings, useLanguage } from "../../core/texts";
import { FilterModal, filtersTitle } from "./FilterModal";
import { MentorResults, type Row } from "./MentorResults";
import { useFilterSections } from "./useFilterSections";

/** All available mentors of an automated programme, with search and filters. */
export function MentorListScreen() {
  useLanguage();
  const filters = useFilterSections();
  const [query, setQuery] = useState("");
  // Deferred: typing stays responsive while the list is filtered.
  const searched = useDeferredValue(query);
  const [applied, setApplied] = useState<string[]>([]);
  const [open, setOpen] = useState(false);
  const list = useRef<FlatList<Row>>(null);
  const show = (isOpen: boolean) => {
    Keyboard.dismiss();
    setOpen(isOpen);
    list.current?.scrollToOffset({ offset: 0 });
  };
  const showAll = useCallback(() => {
    setQuery("");
    setApplied([]);
  }, []);

  const { CHOOSE_MY_MENTOR, SEARCH_KEY_WORDS } = Strings.MATCHING_NOTICES;
  return (
    <Container>
      <Behind covered={open}>
        <View style={styles.head}>
          <Text role="heading" style={typography.title}>
            {CHOOSE_MY_MENTOR}
          </Text>
          <View style={styles.tools}>
            <SearchField
              text={query}
              onChangeText={setQuery}
              placeholder={SEARCH_KEY_WORDS}
              style={styles.search}
            />
            <Touchable onPress={() => show(true)} style={styles.filters}>
              <Text style={typography.strong}>{filtersTitle(applied)}</Text>
              <Icon name="chevron-down" size={18} color={Colors.GRAY} />
            </Touchable>
          </View>
        </View>
        <MentorResults ref={list} query={searched} filters={applied} onReloaded={showAll} />
      </Behind>
      {open && (
        <FilterModal filters={filters} applied={applied} onApply={setApplied} onClose={() => show(false)} />
      )}
    </Container>
  );
}

const styles = StyleSheet.create({
  head: { gap: space.s, paddingTop: space.m, paddingHorizontal: space.m },
  tools: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: space.m },
  search: { flexGrow: 1, flexBasis: 180 },
  filters: { flexDirection: "row", alignItems: "center", gap: space.xs },
});
