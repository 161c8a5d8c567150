import { StyleSheet, Text } from "react-native";
import Colors from "../Colors";
import { space } from "../spacing";
import { typography } from "../typography";

/**
 * Says below a field what is wrong with it. Where a gap parts the fields, each wants a View of its own, so that the
 * words stay close.
 */
export const FaultText = ({ children }: { children: string | undefined }) =>
  children ? <Text style={[typography.small, styles.words]}>{children}</Text> : null;

/** What marks the field itself, in its properties and in its style. */
export const spokenFault = (fault: string | undefined) =>
  fault ? { "aria-invalid": true, accessibilityHint: fault } : undefined;
export const faultStyle = (fault: string | undefined) => fault !== undefined && styles.field;

const styles = StyleSheet.create({
  words: { marginTop: space.xs, color: Colors.ALERT_TEXT },
  field: { borderWidth: 1, borderColor: Colors.ALERT_TEXT, outlineColor: Colors.ALERT_TEXT },
});
