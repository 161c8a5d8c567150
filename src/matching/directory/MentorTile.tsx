import { memo } from "react";
import { Dimensions, StyleSheet, Text, View } from "react-native";
import { Avatar, Card, OutlinedButton, radius, space, typography } from "../../components";
import Colors from "../../components/Colors";
import { bilingualLabel, fontMaker } from "../../core/formatting";
import { isMultilingual } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { MovingView, useReducedMotion } from "../../platform/views/Moving";
import type { MentorOnList } from "../records";

// Read once, at app start.
const { width: screenWidth } = Dimensions.get("window");
export const columns = screenWidth < 410 ? 1 : 2;
const width = columns === 1 ? "100%" : (screenWidth - 3 * space.m) / 2;

interface MentorTileProps {
  mentor: Partial<MentorOnList>;
  isTopMatch: boolean;
  /** Index for the staggered animation; undefined: no animation. */
  arrival?: number;
  onOpen: (mentor: Partial<MentorOnList>) => void;
}

/** Memoised: the list renders on each letter of a search, but only changed tiles do. */
export const MentorTile = memo(function MentorTile({ mentor, isTopMatch, arrival, onOpen }: MentorTileProps) {
  useLanguage();
  const inBoth = useAppSelector(isMultilingual);
  const still = useReducedMotion();
  const { display_name, avatar_id, employment_sector, mentor_type } = mentor;
  const { VIEW_PROFILE, BEST_MATCH } = Strings.MATCHING_NOTICES;
  const about = [employment_sector?.[0], mentor_type?.[0]].flatMap((label) =>
    label ? bilingualLabel(label, inBoth) : [],
  );
  return (
    <MovingView
      style={[
        { width },
        !still && arrival !== undefined && { ...arriving, animationDelay: `${(arrival + 1) * 100}ms` },
      ]}
    >
      <Card centred style={isTopMatch && styles.best}>
        <Avatar id={avatar_id} size={Math.round(screenWidth * 0.26)} />
        {!!display_name && (
          <Text role="heading" style={[typography.heading, typography.centred]}>
            {display_name}
          </Text>
        )}
        {[...new Set(about)].map((line) => (
          <Text key={line} style={[typography.small, typography.centred]}>
            {line}
          </Text>
        ))}
        <OutlinedButton
          aria-label={`${VIEW_PROFILE}: ${display_name ?? ""}`}
          onPress={() => onOpen(mentor)}
          style={styles.button}
        >
          {VIEW_PROFILE}
        </OutlinedButton>
        {isTopMatch && (
          <View style={styles.tag}>
            <Text style={[typography.small, styles.tagText]}>{BEST_MATCH}</Text>
          </View>
        )}
      </Card>
    </MovingView>
  );
});

const arriving = {
  animationName: {
    from: { opacity: 0, transform: [{ translateY: 30 }] },
    to: { opacity: 1, transform: [{ translateY: 0 }] },
  },
  animationDuration: "400ms",
  animationTimingFunction: "ease-out",
  animationFillMode: "backwards",
} as const;

const styles = StyleSheet.create({
  best: { borderColor: Colors.LOGO },
  button: { alignSelf: "stretch", marginTop: space.s },
  tag: {
    position: "absolute",
    top: 0,
    right: 0,
    paddingHorizontal: space.s,
    paddingVertical: 2,
    borderTopRightRadius: radius.l,
    borderBottomLeftRadius: radius.m,
    backgroundColor: Colors.LOGO,
  },
  tagText: { ...fontMaker("bold"), color: Colors.TITLE_TEXT },
});
