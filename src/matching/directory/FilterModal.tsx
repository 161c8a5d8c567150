import Ionicons from "@expo/vector-icons/Ionicons";
import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import {
  bottomActionHeight,
  MainButton,
  radius,
  space,
  Touchable,
  typography,
  useProjectColour,
  WhenLoaded,
} from "../../components";
import Colors from "../../components/Colors";
import { bilingualLabel } from "../../core/formatting";
import { useBackPress } from "../../core/navigation";
import { Strings } from "../../core/texts";
import { type FilterSection, topicTitles, type useFilterSections } from "./useFilterSections";

interface FilterModalProps {
  filters: ReturnType<typeof useFilterSections>;
  /** What the list is filtered by now. */
  applied: readonly string[];
  onApply: (labels: string[]) => void;
  onClose: () => void;
}

/** Chooses what to filter by. Only "Show results" makes it count. */
export function FilterModal({ filters, applied, onApply, onClose }: FilterModalProps) {
  const [picked, setPicked] = useState([...applied]);
  useBackPress(() => {
    onClose();
    return true;
  });
  const toggle = (label: string) =>
    setPicked(picked.includes(label) ? picked.filter((each) => each !== label) : [...picked, label]);
  const clear = () => {
    setPicked([]);
    onApply([]);
  };
  const { CLEAR, SHOW_RESULTS } = Strings.MATCHING_NOTICES;
  return (
    <View style={styles.panel} role="dialog" aria-label={filtersTitle(picked)}>
      <View style={styles.bar}>
        <Text role="heading" style={typography.heading}>
          {filtersTitle(picked)}
        </Text>
        {picked.length > 0 && (
          <Touchable onPress={clear} style={styles.clear}>
            <Text style={typography.small}>{CLEAR}</Text>
            <Ionicons name="close" size={14} color={Colors.GRAY} />
          </Touchable>
        )}
        <Touchable aria-label={Strings.APP_NOTICES.SPOKEN.CLOSE} onPress={onClose} style={styles.close}>
          <Ionicons name="close" size={24} color={Colors.GRAY} />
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
            <Section key={section.id} section={section} picked={picked} onPress={toggle} />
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

interface SectionProps {
  section: FilterSection;
  picked: readonly string[];
  onPress: (label: string) => void;
}

const fewLabels = 3;

function Section({ section: { id, labels }, picked, onPress }: SectionProps) {
  const [open, setOpen] = useState(true);
  const title = <Text style={[typography.strong, styles.title]}>{topicTitles()[id]}</Text>;
  return (
    <View style={styles.section}>
      {labels.length > fewLabels ? (
        <Touchable aria-expanded={open} onPress={() => setOpen(!open)} style={styles.heading}>
          {title}
          <Ionicons name={open ? "chevron-up" : "chevron-down"} size={20} color={Colors.GRAY} />
        </Touchable>
      ) : (
        <View style={styles.heading}>{title}</View>
      )}
      {open && (
        <View style={styles.chips}>
          {[...new Set(labels)].map((label) => (
            <Chip key={label} label={label} isPicked={picked.includes(label)} onPress={onPress} />
          ))}
        </View>
      )}
    </View>
  );
}

interface ChipProps {
  label: string;
  isPicked: boolean;
  onPress: (label: string) => void;
}

function Chip({ label, isPicked, onPress }: ChipProps) {
  const color = useProjectColour();
  return (
    <Touchable
      role="checkbox"
      aria-checked={isPicked}
      onPress={() => onPress(label)}
      style={[styles.chip, isPicked && { backgroundColor: color, borderColor: color }]}
    >
      <Text style={[typography.small, styles.label, isPicked && styles.picked]}>{bilingualLabel(label)}</Text>
    </Touchable>
  );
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
  clear: { flexDirection: "row", alignItems: "center", gap: space.xs },
  close: { alignItems: "center", marginLeft: "auto" },
  sections: { paddingHorizontal: space.m, paddingBottom: bottomActionHeight },
  section: {
    paddingVertical: space.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.SEPARATOR_COLOR,
  },
  heading: { flexDirection: "row", alignItems: "center", minHeight: 44 },
  title: { flex: 1 },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: space.s, paddingBottom: space.s },
  chip: {
    paddingHorizontal: space.m,
    borderWidth: 1,
    borderColor: Colors.SEPARATOR_COLOR,
    borderRadius: radius.pill,
  },
  label: { color: Colors.TITLE_TEXT },
  picked: { color: Colors.WHITE },
  show: { position: "absolute", right: space.m, bottom: space.l },
});
