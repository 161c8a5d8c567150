import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { radius, space, Touchable, typography } from "../components";
import Colors from "../components/Colors";
import Picture from "../components/Picture";
import type { Resource } from "../core/http";
import { Strings, useLanguage } from "../core/texts";
import { anyBadge } from "./badgeCatalog";
import type { Badge } from "./records";
import { WobblingBadge } from "./WobblingBadge";

interface BadgeRowProps {
  badge: Resource<Badge>;
  /** Opens the details of an earned badge. */
  onOpen?: (badge: string) => void;
}

/** A badge with its requirement. Dimmed until it is earned. */
export const BadgeRow = memo(function BadgeRow({ badge, onOpen }: BadgeRowProps) {
  useLanguage();
  const { picture, notYetEarned, title, criterion } = anyBadge(badge);
  const label = Strings.formatString(Strings.BADGE_VIEWS.PICTURE, { title });
  const words = (
    <>
      <Text style={[typography.strong, onOpen ? styles.title : styles.pale]}>{title}</Text>
      {criterion !== "" && <Text style={typography.small}>{criterion}</Text>}
    </>
  );
  if (!onOpen) {
    return (
      <View style={[styles.row, styles.available]}>
        <Picture of={notYetEarned} label={label} style={styles.picture} />
        <View style={styles.words}>{words}</View>
      </View>
    );
  }
  return (
    <View style={[styles.row, styles.earned]}>
      <WobblingBadge picture={picture} label={label} style={styles.picture} />
      <Touchable onPress={() => onOpen(badge.id ?? "")} style={styles.words}>
        {words}
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: space.m, padding: space.m, borderRadius: radius.l },
  earned: { borderWidth: 4, borderColor: Colors.CALL_END_BG, paddingVertical: space.s },
  available: { borderWidth: 1, borderColor: Colors.QK_BACKGROUND },
  picture: { width: 60, height: 60 },
  words: { flex: 1 },
  title: { color: Colors.TITLE_TEXT },
  pale: { color: Colors.SUBTITLE_TEXT },
});
