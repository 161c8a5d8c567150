import MaterialIcons from "@expo/vector-icons/MaterialIcons";
import { useState } from "react";
import { type StyleProp, StyleSheet, Text, type ViewStyle } from "react-native";
import Colors from "../Colors";
import { type Choice, ChoiceList, type ChoiceSection } from "../dialogs/ChoiceList";
import { radius, space } from "../spacing";
import { typography } from "../typography";
import { FaultText, faultStyle, spokenFault } from "./FaultText";
import { Touchable } from "./Touchable";
import type { FieldOfForm } from "./useFields";

interface ChoiceFieldProps<Id> {
  /** What is chosen here: the title of the list, and what a screen reader calls the field. */
  label: string;
  placeholder: string;
  /** The name of the choice, once there is one. */
  chosen?: string;
  sections: ChoiceSection<Id>[];
  onChoose: (choice: Choice<Id>) => void;
  inputRef?: FieldOfForm["inputRef"];
  /** What is wrong with the choice. */
  fault?: string;
  style?: StyleProp<ViewStyle>;
}

/** A box that opens a list of which one entry can be chosen. */
export function ChoiceField<Id extends string | number | null>({
  label,
  placeholder,
  chosen,
  inputRef,
  fault,
  style,
  ...list
}: ChoiceFieldProps<Id>) {
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <Touchable
        ref={inputRef}
        role="combobox"
        // The list covers the field, so that nobody meets it expanded.
        aria-expanded={false}
        aria-label={`${label}: ${chosen || placeholder}`}
        {...spokenFault(fault)}
        onPress={() => setOpen(true)}
        style={[styles.box, faultStyle(fault), style]}
      >
        <Text style={[typography.small, styles.text, !chosen && styles.empty]}>{chosen || placeholder}</Text>
        <MaterialIcons name="expand-more" size={24} color={Colors.GRAY} />
      </Touchable>
      <FaultText>{fault}</FaultText>
      {open && <ChoiceList title={label} chosen={chosen} {...list} close={close} />}
    </>
  );
}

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
