import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Icon, space, typography } from "../components";
import Colors from "../components/Colors";
import { fontMaker } from "../core/formatting";

interface FactProps {
  title: string;
  children: ReactNode;
}

/** A heading with its content. */
export const Fact = ({ title, children }: FactProps) => (
  <View style={styles.fact}>
    <Text role="heading" style={[typography.small, styles.title]}>
      {title}
    </Text>
    {children}
  </View>
);

/** A list with check marks, or with plain bullets if the entries weren't compared with the mentee's answers. */
export const Points = ({ of: entries, plain }: { of: readonly ReactNode[]; plain?: boolean }) => (
  <View role="list" style={styles.list}>
    {entries.map((entry, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the entries are only read, and some are equal
      <View key={place} role="listitem" style={styles.point}>
        <Icon
          name={plain ? "ellipse" : "checkmark-circle"}
          size={plain ? 8 : 20}
          color={Colors.LOGO}
          style={[styles.mark, plain && styles.dot]}
        />
        <Text style={[typography.body, styles.words]}>{entry}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  fact: { alignSelf: "stretch", gap: space.xs },
  title: { ...fontMaker("semibold"), letterSpacing: 0.5 },
  list: { gap: space.xs },
  point: { flexDirection: "row", gap: space.s },
  mark: { width: 20, marginTop: 2 },
  dot: { marginTop: 8 },
  words: { flex: 1 },
});
