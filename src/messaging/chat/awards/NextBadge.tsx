import Ionicons from "@expo/vector-icons/Ionicons";
import { useRef, useState } from "react";
import { Animated, type LayoutRectangle, PanResponder, StyleSheet, Text } from "react-native";
import { badgeOf } from "../../../achievements/data";
import { fontSize, radius, space, Touchable, typography } from "../../../components";
import Colors from "../../../components/Colors";
import type { RootState } from "../../../core/state";
import { useAppDispatch, useAppSelector } from "../../../core/state";
import { Strings } from "../../../core/texts";
import { earnsBadges } from "./news";
import { openAchievements } from "./openAchievements";

const allBadges = 10;

/** The badge to aim at next; none before the first award and after the last one. */
function nextBadge(state: RootState): string | undefined {
  const left = state.achievementReducer.availableBatchDataPayload?.data ?? [];
  const isUnderway = left.length > 0 && left.length < allBadges;
  return isUnderway && earnsBadges(state) ? left[0]?.id : undefined;
}

/** A reminder over the conversation, which can be dragged out of the way or closed. */
export function NextBadge() {
  const dispatch = useAppDispatch();
  const badge = useAppSelector(nextBadge);
  const [isClosed, setClosed] = useState(false);
  const { place, ...drag } = useDragging();
  if (!badge || isClosed) return null;
  return (
    <Animated.View {...drag} style={[styles.pill, { transform: place.getTranslateTransform() }]}>
      <Touchable onPress={() => dispatch(openAchievements())}>
        <Text style={styles.text} maxFontSizeMultiplier={1.5}>
          {Strings.MESSAGE_SCREEN.NEXT_BADGE} <Text style={typography.strong}>{badgeOf(badge)?.title}</Text>
        </Text>
      </Touchable>
      <Touchable
        aria-label={Strings.APP_NOTICES.SPOKEN.CLOSE}
        onPress={() => setClosed(true)}
        style={styles.close}
      >
        <Ionicons name="close" size={20} color={Colors.GRAY} />
      </Touchable>
    </Animated.View>
  );
}

const dragFrom = 6;
const heightOfRoom = 400;

/** Moves with the finger; the presses inside stay presses. */
function useDragging() {
  const place = useRef(new Animated.ValueXY()).current;
  const rest = useRef({ x: 0, y: 0 });
  const layout = useRef<LayoutRectangle>(undefined);
  const within = (x: number, y: number) => ({
    x: Math.min(0, Math.max(x, space.s - (layout.current?.x ?? 0))),
    y: Math.min(heightOfRoom, Math.max(y, 0)),
  });
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.hypot(dx, dy) > dragFrom,
      onPanResponderMove: (_, { dx, dy }) => place.setValue(within(rest.current.x + dx, rest.current.y + dy)),
      onPanResponderRelease: (_, { dx, dy }) => {
        rest.current = within(rest.current.x + dx, rest.current.y + dy);
      },
    }),
  );
  return {
    place,
    ...responder.panHandlers,
    onLayout: ({ nativeEvent }: { nativeEvent: { layout: LayoutRectangle } }) => {
      layout.current = nativeEvent.layout;
    },
  };
}

const styles = StyleSheet.create({
  pill: {
    position: "absolute",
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
  text: { ...typography.small, fontSize: fontSize.s },
  close: { alignItems: "center" },
});
