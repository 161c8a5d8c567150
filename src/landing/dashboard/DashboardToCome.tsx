/*
 * Imitates the first load's layout with two cards side by side, then a button and a larger block,
 * all in grouped placeholders.
 */
import { StyleSheet, View } from "react-native";
import { Placeholder, Placeholders, radius, space } from "../../components";

/** Placeholders for the first load. */
export const DashboardToCome = () => (
  <Placeholders>
    <View style={styles.pair}>
      <View style={styles.half}>
        <Placeholder height={150} corner={radius.l} />
      </View>
      <View style={styles.half}>
        <Placeholder height={150} corner={radius.l} />
      </View>
    </View>
    <Placeholder height={50} corner={6} />
    <Placeholder height={170} corner={radius.l} />
  </Placeholders>
);

/**
 * `flex: 1` splits the width left by the gap equally between the halves.
 */
const styles = StyleSheet.create({
  pair: { alignSelf: "stretch", flexDirection: "row", gap: space.m },
  half: { flex: 1 },
});
