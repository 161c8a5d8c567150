import MaterialIcons from "@expo/vector-icons/MaterialIcons";
import { type StyleProp, StyleSheet, Text, type ViewStyle } from "react-native";
import { Touchable } from "../buttons/Touchable";
import Colors from "../Colors";
import { radius, space } from "../spacing";
import { typography } from "../typography";
import { FaultText, faultStyle, spokenFault } from "./FaultText";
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
}

/** A field whose value comes out of a list. */
export const ChoiceBox = ({
  label,
  placeholder,
  chosen,
  onPress,
  inputRef,
  fault,
  style,
}: ChoiceBoxProps) => (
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
      style={[styles.box, faultStyle(fault), style]}
    >
      <Text style={[typography.small, styles.text, !chosen && styles.empty]}>{chosen || placeholder}</Text>
      {onPress && <MaterialIcons name="expand-more" size={24} color={Colors.GRAY} />}
    </Touchable>
    <FaultText>{fault}</FaultText>
  </>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 50,
    paddingLeft: space.m,
    paddingRight: space.s,
    paddingVertical: space.s,
    borderWidth: 1,
    borderColor: "#eaeaea",
    borderRadius: radius.s,
    backgroundColor: "#fafafa",
  },
  text: { flex: 1, color: "#000" },
  empty: { color: Colors.PLACEHOLDER },
});
