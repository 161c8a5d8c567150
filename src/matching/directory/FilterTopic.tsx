import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Icon, radius, space, Touchable, touchSize, typography, useProjectColour } from "../../components";
import Colors from "../../components/Colors";
import { bilingualLabel } from "../../core/formatting";
import { isMultilingual } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { type FilterSection, topicTitles } from "./useFilterSections";

interface FilterTopicProps {
  section: FilterSection;
  picked: readonly string[];
  onPress: (label: string) => void;
}

const fewLabels = 3;

/** One question of the mentors' form with its answers as filters. Long lists are collapsible. */
export function FilterTopic({ section: { id, labels }, picked, onPress }: FilterTopicProps) {
  const [open, setOpen] = useState(true);
  const title = <Text style={[typography.strong, styles.title]}>{topicTitles()[id]}</Text>;
  return (
    <View style={styles.section}>
      {labels.length > fewLabels ? (
        <Touchable aria-expanded={open} onPress={() => setOpen(!open)} style={styles.heading}>
          {title}
          <Icon name={open ? "chevron-up" : "chevron-down"} size={20} color={Colors.GRAY} />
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
  const inBoth = useAppSelector(isMultilingual);
  return (
    <Touchable
      role="checkbox"
      aria-checked={isPicked}
      onPress={() => onPress(label)}
      style={[styles.chip, isPicked && { backgroundColor: color, borderColor: color }]}
    >
      <Text style={[typography.small, styles.label, isPicked && styles.picked]}>
        {bilingualLabel(label, inBoth)}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  section: {
    paddingVertical: space.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.SEPARATOR_COLOR,
  },
  heading: { flexDirection: "row", alignItems: "center", minHeight: touchSize },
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
});
