import Ionicons from "@expo/vector-icons/Ionicons";
import { StyleSheet, Text } from "react-native";
import { useSingleRun } from "../../core/running";
import { Strings, useLanguage } from "../../core/texts";
import Colors from "../Colors";
import { space } from "../spacing";
import { typography } from "../typography";
import { Touchable, type TouchableProps } from "./Touchable";

interface LikeButtonProps extends Pick<TouchableProps, "style"> {
  count: number;
  liked: boolean;
  /** Asks the server for the other state. Until that settles, further presses do nothing. */
  onPress: () => unknown;
  /** What a screen reader calls it. */
  label: string;
  /** A word after the thumb. */
  children?: string;
  likedColour?: string;
  showsZero?: boolean;
}

/** Count and thumb. They change with the record that the server sends, never before. */
export function LikeButton({
  count,
  liked,
  onPress,
  label,
  children,
  likedColour = Colors.LIKE_STATUS_COLOR,
  showsZero = false,
  style,
}: LikeButtonProps) {
  useLanguage();
  const { LIKE, UNLIKE } = Strings.APP_NOTICES.SPOKEN;
  const [press] = useSingleRun(onPress);
  const color = liked ? likedColour : Colors.PAGINATION_SPINNER;
  return (
    <Touchable
      aria-label={label}
      accessibilityHint={liked ? UNLIKE : LIKE}
      onPress={() => press()}
      style={[styles.button, style]}
    >
      {(count > 0 || showsZero) && <Text style={[typography.strong, { color }]}>{count}</Text>}
      <Ionicons name={liked ? "thumbs-up" : "thumbs-up-outline"} size={20} color={color} />
      {children && <Text style={[typography.strong, { color }]}>{children}</Text>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: space.s },
});
