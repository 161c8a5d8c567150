import Ionicons from "@expo/vector-icons/Ionicons";
import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { space, Touchable, typography } from "../../components";
import Colors from "../../components/Colors";
import Picture from "../../components/Picture";
import type { Resource } from "../../core/http";
import { Strings, useLanguage } from "../../core/texts";
import type { NotificationAttributes } from "./notificationList";
import { textOf, timeOf } from "./rows";

interface NotificationRowProps {
  notification: Resource<NotificationAttributes>;
  onDismiss: (id: string) => void;
}

export const NotificationRow = memo(function NotificationRow({
  notification: { id = "", attributes = {} },
  onDismiss,
}: NotificationRowProps) {
  useLanguage();
  const { picture, first, second } = textOf(attributes);
  const { CLOSE } = Strings.APP_NOTICES.SPOKEN;
  return (
    <View style={styles.row}>
      <Picture of={picture} style={styles.picture} />
      <View style={styles.words}>
        {!!first && <Text style={typography.strong}>{first}</Text>}
        {!!second && <Text style={typography.small}>{second}</Text>}
        <Text style={[typography.small, styles.time]}>{timeOf(attributes.created_at ?? "")}</Text>
      </View>
      <Touchable aria-label={first ? `${CLOSE}, ${first}` : CLOSE} onPress={() => onDismiss(id)}>
        <Ionicons name="close-circle" size={22} color={Colors.GRAY} style={styles.cross} />
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.s,
    paddingVertical: space.s,
    paddingLeft: space.m,
    paddingRight: space.xs,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.SEPARATOR_COLOR,
  },
  picture: { width: 36, height: 36 },
  words: { flex: 1, gap: 2 },
  time: { color: Colors.GRAY },
  cross: { textAlign: "center" },
});
