import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, Text, type TextStyle } from "react-native";
import { space, Touchable, typography } from "../../components";
import Colors from "../../components/Colors";
import { pressed } from "../../components/MarkedText";

interface TextLinkProps {
  onPress: () => void;
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** A text button with a large enough touch target. */
export const TextLink = ({ onPress, style, children }: TextLinkProps) => (
  <Touchable {...pressed(onPress)} style={styles.room}>
    <Text style={[typography.body, styles.words, style]}>{children}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  room: { paddingHorizontal: space.m },
  words: { color: Colors.LINK, textAlign: "center", textDecorationLine: "underline" },
});
