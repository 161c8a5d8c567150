import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Touchable } from "../buttons/Touchable";
import Colors from "../Colors";
import { space } from "../spacing";
import { typography } from "../typography";

interface ListRowProps {
  /** 36 to 48 points wide. */
  picture?: ReactNode;
  title?: string;
  text?: string;
  /** A last line in a paler colour, for example the date. */
  note?: string;
  onPress?: () => void;
  /** For screen readers, instead of the row's text. */
  label?: string;
  /** Additional lines. */
  children?: ReactNode;
  /** At the end of the row, outside the pressable area: a button, a count or an arrow. */
  end?: ReactNode;
}

/** A row of a list. Everything except `end` is one button. */
export function ListRow({ picture, title, text, note, onPress, label, children, end }: ListRowProps) {
  const content = (
    <>
      {picture}
      <View style={styles.words}>
        {!!title && <Text style={typography.strong}>{title}</Text>}
        {!!text && <Text style={typography.small}>{text}</Text>}
        {children}
        {!!note && <Text style={[typography.small, styles.note]}>{note}</Text>}
      </View>
    </>
  );
  return (
    <View style={[styles.row, !!end && styles.rowWithEnd]}>
      {onPress ? (
        <Touchable aria-label={label} onPress={onPress} style={styles.content}>
          {content}
        </Touchable>
      ) : (
        <View style={styles.content}>{content}</View>
      )}
      {end}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    paddingRight: space.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.SEPARATOR_COLOR,
  },
  rowWithEnd: { paddingRight: space.xs },
  content: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-start",
    gap: space.m,
    paddingVertical: space.s,
    paddingLeft: space.m,
    paddingRight: space.s,
  },
  words: { flex: 1, gap: 2 },
  note: { color: Colors.GRAY },
});
