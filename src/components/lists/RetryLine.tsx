import { StyleSheet, Text } from "react-native";
import { Strings, useLanguage } from "../../core/texts";
import { Touchable } from "../buttons/Touchable";
import Colors from "../Colors";
import { radius, space } from "../spacing";
import { typography } from "../typography";

interface RetryLineProps {
  text?: string;
  onPress: () => void;
  /** Adds side margins, if the parent has none. */
  inset?: boolean;
}

/** Error message inside a list. A press retries. */
export function RetryLine({ text, onPress, inset }: RetryLineProps) {
  useLanguage();
  return (
    <Touchable onPress={onPress} style={[styles.line, inset && styles.inset]}>
      <Text style={[typography.small, typography.centred]}>
        {text ?? Strings.APP_NOTICES.SOMETHING_WENT_WRONG}
      </Text>
      <Text style={[typography.strong, typography.centred]}>{Strings.RETRY}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  line: {
    alignSelf: "stretch",
    padding: space.m,
    borderRadius: radius.m,
    backgroundColor: Colors.DASHBOARD_CARDS_BG,
  },
  inset: { marginHorizontal: space.m, marginVertical: space.s },
});
