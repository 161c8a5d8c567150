import { StyleSheet, Text, View } from "react-native";
import { fontSize, radius, typography } from "../../components";
import Colors from "../../components/Colors";
import { useAppSelector } from "../../core/state";
import { unreadNotifications } from "../../messaging/data";

/** Number of unread notifications. `known` from the route's parameters is the fallback until they are loaded. */
export const useUnread = (known = 0) => useAppSelector(unreadNotifications) ?? known;

export const UnreadBadge = ({ count }: { count: number }) =>
  count > 0 ? (
    <View style={styles.badge} aria-hidden>
      <Text style={styles.count} maxFontSizeMultiplier={1.2}>
        {count}
      </Text>
    </View>
  ) : null;

const size = 18;

const styles = StyleSheet.create({
  badge: {
    position: "absolute",
    top: 4,
    right: 2,
    minWidth: size,
    height: size,
    paddingHorizontal: 4,
    borderRadius: radius.pill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: Colors.RED,
  },
  count: { ...typography.strong, color: Colors.WHITE, fontSize: fontSize.xs, lineHeight: size },
});
