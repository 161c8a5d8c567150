import { type AccessibilityState, ActivityIndicator, StyleSheet, Text, View } from "react-native";
import { space, Touchable, typography } from "../../components";
import Colors from "../../components/Colors";
import { Strings } from "../../core/texts";
import { spokenName } from "../../platform/views/spokenName";

export interface MenuRowProps {
  label: string;
  onPress: () => void;
  /** Highlighted as the current screen. */
  isCurrent?: boolean;
  /** With a bullet, for entries below a heading. */
  isListed?: boolean;
  /** Accessibility label of the dot for something new. */
  news?: string;
  disabled?: boolean;
  /** Loading what the row opens. */
  busy?: boolean;
}

export function MenuRow({
  label,
  onPress,
  isCurrent = false,
  isListed = true,
  news,
  disabled,
  busy,
}: MenuRowProps) {
  const state: AccessibilityState = { selected: isCurrent, disabled, busy };
  return (
    <Touchable
      aria-label={news ? `${label}, ${news}` : label}
      accessibilityState={state}
      disabled={disabled || busy}
      onPress={onPress}
      style={[styles.row, isCurrent && styles.current, disabled && styles.disabled]}
    >
      {isListed && <View style={[styles.bullet, isCurrent && styles.currentBullet]} />}
      <Text style={[typography.body, styles.text]}>{label}</Text>
      {busy && <ActivityIndicator color={Colors.WHITE} {...spokenName(Strings.APP_NOTICES.LOADING)} />}
      {news ? <View style={styles.news} /> : null}
    </Touchable>
  );
}

export const MenuHeading = ({ children }: { children: string }) => (
  <Text role="heading" style={[typography.strong, styles.heading]}>
    {children}
  </Text>
);

export const unread = (count: number | undefined) =>
  count ? Strings.formatString(Strings.APP_NOTICES.SPOKEN.UNREAD, { count }) : undefined;

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: space.s, paddingHorizontal: space.m },
  current: { backgroundColor: "rgba(255, 255, 255, 0.3)" },
  disabled: { opacity: 0.5 },
  bullet: { width: 6, height: 6, borderRadius: 3, backgroundColor: "rgba(255, 255, 255, 0.6)" },
  currentBullet: { backgroundColor: Colors.WHITE },
  text: { flex: 1, color: Colors.WHITE, paddingVertical: space.s },
  news: { width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.WHITE },
  heading: { color: Colors.WHITE, paddingHorizontal: space.m, paddingTop: space.m, paddingBottom: space.xs },
});
