/*
 * Draws a category's title on one line in a thin frame, with text and frame in the same colour.
 */
import { StyleSheet, Text } from "react-native";
import Colors from "../Colors";
import { inkOf } from "../projectColour";
import { radius, space } from "../spacing";
import { typography } from "../typography";

/** An article's category. Renders nothing until the category is loaded. */
export const CategoryTag = ({ title, color }: { title?: string; color?: string }) => {
  if (!title) return null;
  // Only a six-digit hex colour reaches `inkOf`: "#1a2B3c" passes, while "#abc", a colour name or
  // a missing value gives the subtitle colour.
  const ink = /^#[0-9a-f]{6}$/i.test(color ?? "") ? inkOf(color as string) : Colors.SUBTITLE_TEXT;
  return (
    <Text numberOfLines={1} style={[typography.small, styles.tag, { color: ink, borderColor: ink }]}>
      {title}
    </Text>
  );
};

const styles = StyleSheet.create({
  tag: {
    flexShrink: 1,
    alignSelf: "flex-start",
    paddingHorizontal: space.s,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: radius.s,
    overflow: "hidden",
  },
});
