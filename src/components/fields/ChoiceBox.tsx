import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from "react-native";
import { Touchable } from "../buttons/Touchable";
import Colors from "../Colors";
import { Icon } from "../icons/Icon";
import { space } from "../spacing";
import { typography } from "../typography";
import { FaultText, faultStyle, spokenFault } from "./FaultText";
import { fieldFrame } from "./fieldFrame";
import { IconLine, type LineIcon } from "./IconLine";
import type { FieldOfForm } from "./useFields";

export interface ChoiceBoxProps extends Partial<FieldOfForm> {
  /** The field's name, for screen readers. */
  label: string;
  placeholder: string;
  /** Name of the current choice. */
  chosen?: string;
  /** Opens the list of choices. Without it the field is read-only. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Look: a line with an icon instead of a box. */
  icon?: LineIcon;
}

/** A field whose value is chosen from a list. */
export function ChoiceBox({ icon, ...field }: ChoiceBoxProps) {
  if (!icon) return <Field {...field} />;
  return (
    <IconLine icon={icon}>
      <Field {...field} style={styles.line} textStyle={typography.body} />
    </IconLine>
  );
}

const Field = ({
  label,
  placeholder,
  chosen,
  onPress,
  inputRef,
  fault,
  style,
  textStyle = typography.small,
}: Omit<ChoiceBoxProps, "icon"> & { textStyle?: TextStyle }) => (
  <>
    <Touchable
      ref={inputRef}
      role="combobox"
      // Always false: the open list covers the field.
      aria-expanded={false}
      aria-label={`${label}: ${chosen || placeholder}`}
      {...spokenFault(fault)}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.box, style, faultStyle(fault)]}
    >
      <Text style={[textStyle, styles.text, !chosen && styles.empty]}>{chosen || placeholder}</Text>
      {onPress && <Icon name="chevron-down" size={20} color={Colors.GRAY} />}
    </Touchable>
    <FaultText>{fault}</FaultText>
  </>
);

const styles = StyleSheet.create({
  box: {
    ...fieldFrame,
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: space.m,
    paddingRight: space.s,
    paddingVertical: space.s,
  },
  line: {
    paddingLeft: space.s,
    borderWidth: 0,
    borderBottomWidth: 1,
    borderBottomColor: Colors.SEPARATOR_COLOR,
    borderRadius: 0,
    backgroundColor: "transparent",
  },
  text: { flex: 1, color: "#000" },
  empty: { color: Colors.PLACEHOLDER },
});
