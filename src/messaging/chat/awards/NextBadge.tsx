import { LinearGradient } from "expo-linear-gradient";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { allBadges, anyBadge, badgesLeft } from "../../../achievements/data";
import { Draggable, fontSize, Icon, radius, space, Touchable, typography } from "../../../components";
import Colors, { withAlpha } from "../../../components/Colors";
import { useRecord } from "../../../core/lists";
import type { RootState } from "../../../core/state";
import { useAppDispatch, useAppSelector } from "../../../core/state";
import { Strings } from "../../../core/texts";
import { earnsBadges } from "./news";
import { openAchievements } from "./openAchievements";

/** The next badge to earn. Undefined before the first award and after the last one. */
export function nextBadge(state: RootState): string | undefined {
  const left = badgesLeft(state);
  const isUnderway = left.length > 0 && left.length < allBadges;
  return isUnderway && earnsBadges(state) ? left[0] : undefined;
}

/** A reminder that floats over the messages. It can be dragged away or closed. */
export function NextBadge({ isHidden }: { isHidden: boolean }) {
  const dispatch = useAppDispatch();
  const badge = useAppSelector(nextBadge);
  const [isClosed, setClosed] = useState(false);
  const record = useRecord("badges", badge);
  if (!record || isClosed) return null;
  return (
    <View style={[styles.layer, isHidden && styles.hidden]}>
      <LinearGradient
        colors={["#ffffff", withAlpha("#ffffff", "00")]}
        locations={[0.6, 1]}
        style={styles.fade}
      />
      <Draggable style={styles.pill}>
        <Touchable onPress={() => dispatch(openAchievements())} style={styles.words}>
          <Text style={styles.text} maxFontSizeMultiplier={1.5}>
            {Strings.MESSAGE_SCREEN.NEXT_BADGE}{" "}
            <Text style={typography.strong}>{anyBadge(record).title}</Text>
          </Text>
        </Touchable>
        <Touchable
          aria-label={Strings.APP_NOTICES.SPOKEN.CLOSE}
          onPress={() => setClosed(true)}
          style={styles.close}
        >
          <Icon name="close" size={20} color={Colors.GRAY} />
        </Touchable>
      </Draggable>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" },
  // Messages fade out below the reminder instead of showing around it.
  fade: { height: 72, pointerEvents: "none" },
  pill: {
    top: space.s,
    right: space.s,
    flexDirection: "row",
    alignItems: "center",
    maxWidth: "90%",
    paddingLeft: space.m,
    borderWidth: 2,
    borderColor: Colors.CALL_END_BG,
    borderRadius: radius.pill,
    backgroundColor: Colors.WHITE,
    boxShadow: "0 2px 8px rgba(0, 0, 0, 0.15)",
  },
  hidden: { display: "none" },
  words: { flexShrink: 1 },
  text: { ...typography.small, fontSize: fontSize.s },
  close: { alignItems: "center" },
});
