/*
 * Draws a framed box around its children, with an optional title above them. Title and children
 * are built once and then put into a plain View or, if there is an `onPress`, into a Touchable.
 * The title is a heading only in the plain card, since in the other one it is part of a button.
 */
import { StyleSheet, Text, View, type ViewProps } from "react-native";
import { Touchable, type TouchableProps } from "../buttons/Touchable";
import Colors from "../Colors";
import { radius, space } from "../spacing";
import { typography } from "../typography";

interface CardProps extends Pick<ViewProps, "style" | "children"> {
  title?: string;
  centred?: boolean;
  /** Makes the whole card a button. Don't use it if the card contains other buttons. */
  onPress?: TouchableProps["onPress"];
  /** For screen readers, instead of all the text on the card. */
  label?: string;
}

export function Card({ title, centred, onPress, label, style, children }: CardProps) {
  // The caller's style comes last, so it wins over the card's own look.
  const look = [styles.card, centred && styles.centred, style];
  const content = (
    <>
      {title && (
        <Text
          role={onPress ? undefined : "heading"}
          style={[typography.heading, centred && typography.centred]}
        >
          {title}
        </Text>
      )}
      {children}
    </>
  );
  // `label` has an effect only on the pressable card below.
  if (!onPress) return <View style={look}>{content}</View>;
  return (
    <Touchable aria-label={label} onPress={onPress} style={[styles.pressable, look]}>
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: space.s,
    padding: space.m,
    borderRadius: radius.l,
    borderWidth: 1,
    borderColor: Colors.CHANNEL_SEPARATOR_COLOR,
    backgroundColor: Colors.DASHBOARD_CARDS_BG,
  },
  centred: { alignItems: "center" },
  pressable: { justifyContent: "flex-start" },
});
