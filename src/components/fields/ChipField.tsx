import { ScrollView, StyleSheet, Text, View } from "react-native";
import { Strings } from "../../core/texts";
import { Touchable } from "../buttons/Touchable";
import Colors from "../Colors";
import { Icon } from "../icons/Icon";
import { radius, space } from "../spacing";
import { typography } from "../typography";
import { fieldFrame } from "./fieldFrame";

interface ChipFieldProps {
  /** The field's name. Visible only while nothing is chosen. */
  label: string;
  chosen: { id: string; name: string }[];
  /** Called when a chip is pressed. */
  onRemove: (id: string) => void;
  /** Opens the list of choices. */
  onPress: () => void;
  /** Maximum number of chips. The rest is summarised by `more`. */
  mostShown?: number;
  more?: (count: number) => string;
}

/** A field for several choices, each shown as a removable chip. */
export const ChipField = ({
  label,
  chosen,
  onRemove,
  onPress,
  mostShown = chosen.length,
  more = String,
}: ChipFieldProps) => (
  <View style={styles.field}>
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.chips}
      style={styles.scroll}
    >
      {chosen.slice(0, mostShown).map(({ id, name }) => (
        <Touchable
          key={id}
          aria-label={Strings.formatString(Strings.APP_NOTICES.SPOKEN.REMOVE, { name })}
          onPress={() => onRemove(id)}
        >
          <View style={styles.chip}>
            <Text numberOfLines={1} style={[typography.small, styles.name]}>
              {name}
            </Text>
            <Icon name="close" size={16} color={Colors.GRAY} />
          </View>
        </Touchable>
      ))}
    </ScrollView>
    <Touchable aria-label={label} onPress={onPress} style={styles.open}>
      <Text numberOfLines={1} style={[typography.body, styles.hint]}>
        {chosen.length === 0 && label}
        {chosen.length > mostShown && more(chosen.length - mostShown)}
      </Text>
      <Icon name="chevron-down" size={20} color={Colors.GRAY} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  field: {
    ...fieldFrame,
    flexDirection: "row",
    alignItems: "center",
    gap: space.s,
    paddingHorizontal: space.s,
  },
  scroll: { flexGrow: 0 },
  chips: { alignItems: "center", gap: space.s },
  chip: {
    maxWidth: 130,
    flexDirection: "row",
    alignItems: "center",
    gap: space.xs,
    minHeight: 32,
    paddingHorizontal: space.s,
    borderWidth: 1,
    borderColor: Colors.SEPARATOR_COLOR,
    borderRadius: radius.pill,
    backgroundColor: Colors.WHITE,
  },
  name: { flexShrink: 1, color: Colors.TITLE_TEXT },
  open: {
    flexGrow: 1,
    flexShrink: 0,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: space.s,
    paddingLeft: space.s,
  },
  hint: { color: Colors.PLACEHOLDER },
});
