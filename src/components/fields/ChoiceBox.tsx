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
  /** What is chosen here, for screen readers. */
  label: string;
  placeholder: string;
  /** The name of the choice, once there is one. */
  chosen?: string;
  /** Opens what can be chosen from. Without it the choice stands. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Makes it a line, for forms whose other fields are lines with an icon. */
  icon?: LineIcon;
}

/** A field whose value comes out of a list. */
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
      // The list covers the field, so that nobody meets it expanded.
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
