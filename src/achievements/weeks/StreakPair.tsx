import { StyleSheet, View } from "react-native";
import { StreakCard, space } from "../../components";
import Colors from "../../components/Colors";
import { Strings } from "../../core/texts";

interface StreakPairProps {
  /** "3 days" */
  current: string;
  record: string;
  colors: readonly [flag: string, medal: string];
}

/** The current streak and the longest one. */
export function StreakPair({ current, record, colors: [flag, medal] }: StreakPairProps) {
  const { CURRENT_STREAK, RECORD_STREAK } = Strings.DASHBOARD_SCREEN;
  return (
    <View style={styles.row}>
      <StreakCard icon="flag" color={flag} title={current} text={CURRENT_STREAK} />
      <View style={styles.between} />
      <StreakCard icon="medal" color={medal} title={record} text={RECORD_STREAK} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: space.s },
  between: { width: 1, backgroundColor: Colors.SEPARATOR_COLOR },
});
