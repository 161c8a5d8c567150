import { useEffect } from "react";
import { StyleSheet, Text, View } from "react-native";
import { LockedModal, ProgressBar, space, typography } from "../components";
import { formatLocalDate } from "../core/formatting";
import { useRecord } from "../core/lists";
import { useAppDispatch, useAppSelector } from "../core/state";
import { Strings, useLanguage } from "../core/texts";
import { allBadges, anyBadge } from "./badgeCatalog";
import { badgesEarned, hasEarned, loadBadges } from "./data";
import { WobblingBadge } from "./WobblingBadge";

interface EarnedModalProps {
  /** Without an id the dialog is hidden. */
  badge?: string;
  onClose: () => void;
}

/** Details of an earned badge, and the number of earned badges. Missing data is left out. */
export function EarnedModal({ badge, onClose }: EarnedModalProps) {
  useLanguage();
  const dispatch = useAppDispatch();
  const isListed = useAppSelector(hasEarned(badge));
  useEffect(() => {
    // The chat may announce a badge before the lists are reloaded.
    if (badge && !isListed) dispatch(loadBadges());
  }, [dispatch, badge, isListed]);

  const record = useRecord("badges", badge) ?? { id: badge };
  const { date, earned_percentage } = record.attributes ?? {};
  const { picture, title } = anyBadge(record);
  const day = date ? formatLocalDate(date, "D MMMM, YYYY") : "";
  const { EARNED_ON, ACHEIVED_BY, MENTEES } = Strings.ACHIEVEMENT_SCREEN.EARN_MODAL;
  return (
    <LockedModal visible={badge !== undefined} label={title} onClose={onClose} style={styles.content}>
      <Text role="heading" style={[typography.title, typography.centred]}>
        {title}
      </Text>
      <WobblingBadge
        picture={picture}
        label={Strings.formatString(Strings.BADGE_VIEWS.PICTURE, { title })}
        style={styles.picture}
      />
      <View>
        {day !== "" && <Text style={[typography.body, typography.centred]}>{EARNED_ON + day}</Text>}
        {earned_percentage != null && (
          <Text style={[typography.body, typography.centred]}>
            {ACHEIVED_BY + earned_percentage + MENTEES}
          </Text>
        )}
      </View>
      {isListed && <Progress />}
    </LockedModal>
  );
}

function Progress() {
  const count = useAppSelector(badgesEarned);
  const all = Math.max(allBadges, count);
  return (
    <View style={styles.progress}>
      <ProgressBar
        progress={count / all}
        label={Strings.formatString(Strings.BADGE_VIEWS.PROGRESS, { count, all })}
        color="#ef6c00"
        filling={5000}
        style={styles.bar}
      />
      <Text aria-hidden style={typography.strong}>{`${count}/${all}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: "center" },
  picture: { width: 100, height: 100 },
  progress: { alignSelf: "stretch", flexDirection: "row", alignItems: "center", gap: space.s },
  bar: { flex: 1, height: 19 },
});
