import { StyleSheet, Text, View } from "react-native";
import { LockedModal, typography, useColumnWidth } from "../../components";
import Colors from "../../components/Colors";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { Strings, useLanguage } from "../../core/texts";
import { Shield } from "./Shield";

interface EarnedBadgeCardProps {
  /** The week of the badge. Without it the card is hidden. */
  badgeCount?: number;
  onClose: () => void;
}

/** Congratulates on a weekly badge. Can only be dismissed with its close button. */
export function EarnedBadgeCard({ badgeCount, onClose }: EarnedBadgeCardProps) {
  useLanguage();
  const width = useColumnWidth(0.35);
  const title = Strings.BADGES.YOU_HAVE_EARNED_A_BADGE;
  const { WEEK_BADGE, BADGE } = Strings.STREAKS;
  const label = badgeCount ? Strings.formatString(WEEK_BADGE, { week: badgeCount }) : BADGE;
  return (
    <LockedModal visible={badgeCount !== undefined} label={title} onClose={onClose} style={styles.content}>
      <Text role="heading" style={[typography.title, typography.centred]}>
        {title}
      </Text>
      <View accessible role="img" aria-label={label} style={styles.badge}>
        <Picture of={Images.STARS_FALLING} fit="cover" style={StyleSheet.absoluteFill} />
        <Picture of={Images.EARNED_BADGE_BG} style={StyleSheet.absoluteFill} />
        <Shield week={badgeCount ?? 0} size={width} color={Colors.DASHBOARD_BTN} />
      </View>
    </LockedModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: "center" },
  badge: { alignSelf: "stretch", aspectRatio: 1, alignItems: "center", justifyContent: "center" },
});
