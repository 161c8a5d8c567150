/*
 * Draws a centred column of a small coloured tile with a white icon, a strong title and a smaller
 * text. It holds no state and takes no presses.
 */
import { StyleSheet, Text, View } from "react-native";
import Colors from "../Colors";
import { Icon } from "../icons/Icon";
import { space } from "../spacing";
import { typography } from "../typography";

interface StreakCardProps {
  icon: "flag" | "medal";
  /** Background of the icon. */
  color: string;
  /** For example "3 days". */
  title: string;
  text: string;
}

/** Shows a streak. Two cards fit in a row. */
export const StreakCard = ({ icon, color, title, text }: StreakCardProps) => (
  <View style={styles.card}>
    <View style={[styles.tile, { backgroundColor: color }]}>
      <Icon name={icon} size={14} color={Colors.WHITE} />
    </View>
    <Text style={[typography.strong, typography.centred]}>{title}</Text>
    <Text style={[typography.small, typography.centred]}>{text}</Text>
  </View>
);

/**
 * `flex: 1` gives cards in the same row equal widths. Around an icon of 14 points, the padding of
 * 3 on each side makes a tile of 20.
 */
const styles = StyleSheet.create({
  card: { flex: 1, alignItems: "center", gap: space.xs },
  tile: { padding: 3, borderRadius: 6 },
});
