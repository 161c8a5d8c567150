import { StyleSheet, Text } from "react-native";
import { useSingleRun } from "../../core/running";
import { Strings, useLanguage } from "../../core/texts";
import Colors from "../Colors";
import { Icon, type IconName } from "../icons/Icon";
import { space } from "../spacing";
import { typography } from "../typography";
import { Touchable, type TouchableProps } from "./Touchable";

type Outlined = Extract<IconName, `${string}-outline`>;

interface LikeButtonProps extends Pick<TouchableProps, "style"> {
  count: number;
  liked: boolean;
  /** Sends the change. Presses are ignored until the promise settles. */
  onPress: () => unknown;
  /** For screen readers. By default the number of likes. */
  label?: string;
  /** Text after the icon. */
  children?: string;
  /** For other toggles: the icon, which is filled while on, and what a press does. */
  sign?: Outlined extends `${infer Name}-outline` ? Name : never;
  hint?: string;
  likedColour?: string;
  showsZero?: boolean;
}

/** A count with an icon. Not optimistic: it changes only when the server's record arrives. */
export function LikeButton({
  count,
  liked,
  onPress,
  label,
  children,
  sign = "thumbs-up",
  hint,
  likedColour = Colors.LIKE_STATUS_COLOR,
  showsZero = false,
  style,
}: LikeButtonProps) {
  useLanguage();
  const { LIKE, UNLIKE, LIKES_ONE, LIKES_MANY } = Strings.APP_NOTICES.SPOKEN;
  const [press] = useSingleRun(onPress);
  const color = liked ? likedColour : Colors.PAGINATION_SPINNER;
  return (
    <Touchable
      aria-label={label ?? Strings.formatString(count > 1 ? LIKES_MANY : LIKES_ONE, { count })}
      accessibilityHint={hint ?? (liked ? UNLIKE : LIKE)}
      onPress={() => press()}
      style={[styles.button, style]}
    >
      {(count > 0 || showsZero) && <Text style={[typography.strong, { color }]}>{count}</Text>}
      <Icon name={liked ? sign : `${sign}-outline`} size={20} color={color} />
      {children && <Text style={[typography.strong, { color }]}>{children}</Text>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: space.s,
  },
});
