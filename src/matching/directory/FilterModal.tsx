import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { Icon, inFront, MainButton, space, Touchable, typography, WhenLoaded } from "../../components";
import Colors from "../../components/Colors";
import { useBackPress } from "../../core/navigation";
import { Strings } from "../../core/texts";
import { toggled } from "../../core/toggled";
import { FilterTopic } from "./FilterTopic";
import type { useFilterSections } from "./useFilterSections";

interface FilterModalProps {
  filters: ReturnType<typeof useFilterSections>;
  /** The filters that are active now. */
  applied: readonly string[];
  onApply: (labels: string[]) => void;
  onClose: () => void;
}

/** Changes apply only after "Show results". */
export function FilterModal({ filters, applied, onApply, onClose }: FilterModalProps) {
  const [picked, setPicked] = useState([...applied]);
  useBackPress(() => {
    onClose();
    return true;
  });
  const toggle = (label: string) => setPicked(toggled(picked, label));
  const clear = () => {
    setPicked([]);
    onApply([]);
  };
  const { CLEAR, SHOW_RESULTS } = Strings.MATCHING_NOTICES;
  return (
    <View style={styles.panel} {...inFront} aria-label={filtersTitle(picked)}>
      <View style={styles.bar}>
        <Text role="heading" style={[typography.heading, styles.title]}>
          {filtersTitle(picked)}
        </Text>
        {picked.length > 0 && (
          <Touchable onPress={clear} style={styles.clear}>
            <Text style={typography.small}>{CLEAR}</Text>
            <Icon name="close" size={14} color={Colors.GRAY} />
          </Touchable>
        )}
        <Touchable aria-label={Strings.APP_NOTICES.SPOKEN.CLOSE} onPress={onClose} style={styles.close}>
          <Icon name="close" size={24} color={Colors.GRAY} />
        </Touchable>
      </View>
      <WhenLoaded
        ready={filters.sections.length > 0}
        busy={filters.loading}
        failed={filters.failed}
        onRetry={filters.load}
      >
        <ScrollView tabIndex={0} contentContainerStyle={styles.sections}>
          {filters.sections.map((section) => (
            <FilterTopic key={section.id} section={section} picked={picked} onPress={toggle} />
          ))}
        </ScrollView>
      </WhenLoaded>
      {(applied.length > 0 || picked.length > 0) && (
        <MainButton
          style={styles.show}
          onPress={() => {
            onClose();
            onApply(picked);
          }}
        >
          {SHOW_RESULTS}
        </MainButton>
      )}
    </View>
  );
}

export function filtersTitle({ length }: readonly string[]) {
  const { FILTERS } = Strings.MATCHING_NOTICES;
  return length > 0 ? `${FILTERS} (${length})` : FILTERS;
}

const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, backgroundColor: Colors.WHITE },
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.m,
    paddingLeft: space.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.SEPARATOR_COLOR,
  },
  title: { flexShrink: 1 },
  clear: { flexDirection: "row", alignItems: "center", gap: space.xs },
  close: { alignItems: "center", marginLeft: "auto" },
  sections: { paddingHorizontal: space.m, paddingBottom: space.m },
  show: { alignSelf: "flex-end", margin: space.m },
});
