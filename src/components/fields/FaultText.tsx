import { StyleSheet, Text } from "react-native";
import Colors from "../Colors";
import { space } from "../spacing";
import { typography } from "../typography";

/**
 * Error message below a field. In a parent with `gap`, wrap the field and its message in a View to keep them together.
 */
export const FaultText = ({ children }: { children: string | undefined }) =>
  children ? <Text style={[typography.small, styles.words]}>{children}</Text> : null;

/** Marks the field itself as invalid, for screen readers and visually. */
export const spokenFault = (fault: string | undefined) =>
  fault ? { "aria-invalid": true, accessibilityHint: fault } : undefined;
export const faultStyle = (fault: string | undefined) => fault !== undefined && styles.field;

const styles = StyleSheet.create({
  words: { marginTop: space.xs, color: Colors.ALERT_TEXT },
  field: { borderWidth: 1, borderColor: Colors.ALERT_TEXT, outlineColor: Colors.ALERT_TEXT },
});
