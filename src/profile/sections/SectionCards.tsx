import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { Icon, radius, space, Touchable, typography } from "../../components";
import Colors from "../../components/Colors";
import { useAppSelector } from "../../core/state";
import { type SectionId, sections } from "./sectionTable";

interface SectionCardsProps {
  open: SectionId;
  onOpen: (section: SectionId) => void;
}

/** The profile's sections, in two columns if the labels fit. */
export function SectionCards({ open, onOpen }: SectionCardsProps) {
  const shown = useAppSelector((state) =>
    sections
      .filter(({ isShown }) => isShown(state))
      .map(({ id }) => id)
      .join(),
  ).split(",");
  const { width, fontScale } = useWindowDimensions();
  const isNarrow = width / fontScale < narrowest;
  return (
    <View role="tablist" style={styles.cards}>
      {sections.map(
        ({ id, icon, color }) =>
          shown.includes(id) && (
            <Touchable
              key={id}
              role="tab"
              aria-selected={id === open}
              onPress={() => onOpen(id)}
              style={[styles.card, isNarrow && styles.line, id === open && { borderColor: color }]}
            >
              <Text style={[id === open ? typography.strong : typography.body, styles.title]}>{id}</Text>
              <View style={[styles.tile, { backgroundColor: color }]}>
                <Icon name={icon} size={18} color={Colors.WHITE} />
              </View>
            </Touchable>
          ),
      )}
    </View>
  );
}

/** Minimum width for two columns, at the default font size. */
const narrowest = 300;

const styles = StyleSheet.create({
  cards: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", rowGap: 10 },
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.xs,
    width: "48.5%",
    minHeight: 60,
    padding: space.s,
    borderWidth: 1,
    borderColor: Colors.DASHBOARD_CARDS_BG,
    borderRadius: radius.m,
    backgroundColor: Colors.DASHBOARD_CARDS_BG,
  },
  line: { width: "100%" },
  title: { flex: 1, fontSize: 14, lineHeight: 20 },
  tile: { padding: space.xs, borderRadius: radius.s },
});
