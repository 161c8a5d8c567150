import { StyleSheet, Text } from "react-native";
import {
  fontSize,
  radius,
  space,
  Touchable,
  type TouchableProps,
  typography,
  useKeptClear,
} from "../../components";
import Colors from "../../components/Colors";
import { useColumnWidth } from "../../components/columnWidth";

export function PillButton({ disabled, children, ...rest }: TouchableProps) {
  const width = useColumnWidth(0.8);
  return (
    <Touchable
      ref={useKeptClear()}
      {...rest}
      disabled={disabled}
      style={[styles.bar, { width }, disabled && styles.disabled]}
    >
      <Text style={[typography.strong, styles.label]}>{children}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 50,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
    borderRadius: radius.pill,
    backgroundColor: Colors.LOGO,
  },
  disabled: { backgroundColor: "#fad8a5" },
  label: { color: Colors.WHITE, fontSize: fontSize.l, textAlign: "center" },
});
