import { memo } from "react";
import { StyleSheet } from "react-native";
import { ListRow, RemoveButton } from "../../components";
import Colors from "../../components/Colors";
import Picture from "../../components/Picture";
import type { Resource } from "../../core/http";
import { Strings, useLanguage } from "../../core/texts";
import type { Notification } from "../records";
import { textOf, timeOf } from "./rows";

interface NotificationRowProps {
  notification: Resource<Notification>;
  /** Index in the list. */
  place: number;
  onDismiss: (id: string) => void;
}

export const NotificationRow = memo(function NotificationRow({
  notification: { id = "", attributes = {} },
  place,
  onDismiss,
}: NotificationRowProps) {
  useLanguage();
  const { picture, first, second } = textOf(attributes);
  const { CLOSE } = Strings.APP_NOTICES.SPOKEN;
  return (
    <ListRow
      picture={<Picture of={picture} style={styles.picture} />}
      title={first}
      text={second}
      note={timeOf(attributes.created_at ?? "")}
      end={
        <RemoveButton
          place={place}
          aria-label={first ? `${CLOSE}, ${first}` : CLOSE}
          glyph="close-circle"
          color={Colors.GRAY}
          onPress={() => onDismiss(id)}
        />
      }
    />
  );
});

const styles = StyleSheet.create({ picture: { width: 36, height: 36 } });
