import { StyleSheet, Text, View, type ViewProps } from "react-native";
import { Touchable, type TouchableProps } from "../buttons/Touchable";
import Colors from "../Colors";
import { radius, space } from "../spacing";
import { typography } from "../typography";

interface CardProps extends Pick<ViewProps, "style" | "children"> {
  title?: string;
  centred?: boolean;
  /** Makes the whole card one button; leave it out where something on the card can be pressed. */
  onPress?: TouchableProps["onPress"];
  /** What a screen reader calls the button, in place of all the words on the card. */
  label?: string;
}

/** One matter on a soft ground: what it is, a few words, at most one action. */
export function Card({ title, centred, onPress, label, style, children }: CardProps) {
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
