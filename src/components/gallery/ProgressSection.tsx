/*
 * Draws two progress bars and two rings from one shared value, so each button press moves all four
 * and their sizes and colours can be compared at the same progress.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Strings } from "../../core/texts";
import { OutlinedButton } from "../buttons/OutlinedButton";
import Colors from "../Colors";
import { ProgressBar } from "../controls/ProgressBar";
import { ProgressRing } from "../controls/ProgressRing";
import { space } from "../spacing";

export function ProgressSection() {
  // A fraction from 0 to 1. The button adds 0.2 while it is below 1 and otherwise starts again:
  // 0.6, 0.8, 1, then 0.
  const [progress, setProgress] = useState(0.6);
  // The same text labels all four indicators, as a bar or ring has no readable text of its own.
  const label = Strings.APP_NOTICES.LOADING;
  return (
    <View style={styles.column}>
      <ProgressBar progress={progress} label={label} />
      <ProgressBar
        progress={progress}
        label={label}
        filling={1000}
        color={Colors.BADGES_BG}
        style={styles.thick}
      />
      <View style={styles.row}>
        <ProgressRing progress={progress} label={label} />
        <ProgressRing progress={progress} label={label} size={64} />
        <OutlinedButton onPress={() => setProgress(progress < 1 ? progress + 0.2 : 0)}>More</OutlinedButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignSelf: "stretch", gap: space.m, paddingHorizontal: space.m },
  thick: { height: 19 },
  row: { flexDirection: "row", alignItems: "center", gap: space.m },
});
