import { type StyleProp, StyleSheet, Text, type TextStyle } from "react-native";
import { Touchable, type TouchableProps } from "../buttons/Touchable";
import Colors from "../Colors";
import { Icon, type IconName } from "../icons/Icon";
import { space } from "../spacing";
import { typography } from "../typography";

interface CheckBoxProps extends TouchableProps {
  children: string;
  checked: boolean;
  emptyColour?: string;
  tickColour?: string;
  textStyle?: StyleProp<TextStyle>;
}

/** A controlled checkbox with a label. */
export const CheckBox = (props: CheckBoxProps) => (
  <Tick role="checkbox" marked="checkbox-marked" blank="checkbox-blank-outline" {...props} />
);

export const RadioButton = (props: CheckBoxProps) => (
  <Tick role="radio" marked="radiobox-marked" blank="radiobox-blank" {...props} />
);

type Mark = IconName<"materialCommunity">;

function Tick({
  checked,
  marked,
  blank,
  emptyColour = Colors.SEPARATOR_COLOR,
  tickColour = Colors.LIKE_STATUS_COLOR,
  textStyle,
  style,
  children,
  ...rest
}: CheckBoxProps & { marked: Mark; blank: Mark }) {
  return (
    <Touchable aria-checked={checked} {...rest} style={[styles.row, rest.disabled && styles.disabled, style]}>
      <Icon
        set="materialCommunity"
        name={checked ? marked : blank}
        size={24}
        color={checked ? tickColour : emptyColour}
      />
      <Text style={[typography.body, styles.words, textStyle]}>{children}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-start",
    gap: space.s,
    paddingVertical: space.xs,
  },
  words: { flexShrink: 1 },
  disabled: { opacity: 0.5 },
});
