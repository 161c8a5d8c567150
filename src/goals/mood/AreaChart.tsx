import { LinearGradient } from "expo-linear-gradient";
import { useMemo, useState } from "react";
import { type GestureResponderEvent, StyleSheet, Text, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { Icon, radius, space, typography } from "../../components";
import Colors, { withAlpha } from "../../components/Colors";
import { Strings, useLanguage } from "../../core/texts";
import { MovingView, useReducedMotion } from "../../platform/views/Moving";
import { DashedBorder } from "../DashedBorder";
import type { Moods } from "../records";
import { curveThrough, type Mood, moodDay, newestMoods, type Point, pointsOf } from "./moods";

interface AreaChartProps {
  moods: Moods | null | undefined;
  /** First and last day of the goal. */
  start?: string | null;
  end?: string | null;
}

const height = 170;
/** Padding, so that the first and last marks aren't cut off. */
const inset = 10;

/** Chart of the moods about a goal, from confused to happy. Fills the available width. */
export function AreaChart({ moods, start, end }: AreaChartProps) {
  useLanguage();
  const shown = useMemo(() => newestMoods(moods), [moods]);
  const [width, setWidth] = useState(0);
  return (
    <View accessible role="img" aria-label={spoken(shown)} style={styles.row}>
      <View style={styles.faces}>
        <Face name="emoticon-happy-outline" />
        <Face name="emoticon-confused-outline" />
      </View>
      <View style={styles.area}>
        <LinearGradient
          colors={[ground("20"), ground("10"), ground("02")]}
          style={styles.ground}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width - 2 * inset)}
        >
          {shown.length === 0 ? (
            <Text style={[typography.small, typography.centred]}>{Strings.MOODS.NONE}</Text>
          ) : (
            width > 0 && <Line moods={shown} width={width} />
          )}
        </LinearGradient>
        {start && end ? (
          <View style={styles.days}>
            <Text style={typography.small}>{moodDay(start)}</Text>
            <Text style={typography.small}>{moodDay(end)}</Text>
          </View>
        ) : null}
      </View>
    </View>
  );
}

const ground = (alpha: string) => withAlpha(Colors.ACTION_BUTTON, alpha);

const Face = ({ name }: { name: "emoticon-happy-outline" | "emoticon-confused-outline" }) => (
  <Icon set="materialCommunity" name={name} size={24} color={Colors.SUBTITLE_TEXT} />
);

function spoken(moods: readonly Mood[]): string {
  const [first, last] = [moods[0], moods.at(-1)];
  const { NONE, CHART, CHART_OF_ONE } = Strings.MOODS;
  if (!first || !last) return NONE;
  return Strings.formatString(moods.length > 1 ? CHART : CHART_OF_ONE, {
    count: moods.length,
    first: moodDay(first.time),
    last: moodDay(last.time),
    value: last.value,
    before: first.value,
  });
}

function Line({ moods, width }: { moods: readonly Mood[]; width: number }) {
  const still = useReducedMotion();
  const [touched, setTouched] = useState<number>();
  const points = pointsOf(moods, width, height);
  const touch = ({ nativeEvent }: GestureResponderEvent) => {
    const place = Math.round(((nativeEvent.locationX - inset) / width) * (moods.length - 1));
    setTouched(Math.min(Math.max(place, 0), moods.length - 1));
  };
  const last = points.at(-1);
  return (
    <View
      style={styles.line}
      onStartShouldSetResponder={() => true}
      onResponderGrant={touch}
      onResponderMove={touch}
      onResponderRelease={() => setTouched(undefined)}
      onResponderTerminate={() => setTouched(undefined)}
    >
      {/* The marks must not receive touches: touch positions are relative to the touched element. */}
      <View style={styles.drawing}>
        <MovingView style={[styles.revealed, !still && reveal]}>
          <Svg width={width} height={height} style={styles.svg}>
            <Path d={curveThrough(points)} stroke={Colors.DASHBOARD_BTN} strokeWidth={2} fill="none" />
          </Svg>
        </MovingView>
        {last && <MovingView style={[styles.halo, at(last, 20), !still && blink]} />}
        {last && <View style={[styles.dot, at(last, 10)]} />}
        {touched !== undefined && (
          <Pointer point={points[touched]} mood={moods[touched]} isRight={touched > moods.length / 2} />
        )}
      </View>
    </View>
  );
}

interface PointerProps {
  point?: Point;
  mood?: Mood;
  /** Which side of the mark has room for the text. */
  isRight: boolean;
}

/** The mood nearest to the finger. */
const Pointer = ({ point, mood, isRight }: PointerProps) =>
  point && mood ? (
    <>
      <DashedBorder
        width={2}
        dashes={[2, 5]}
        color={Colors.GRAY}
        style={[styles.strip, { left: point.x + inset - 1 }]}
      />
      <View style={[styles.pointer, at(point, 8)]} />
      <View style={[styles.label, isRight ? styles.atLeft : styles.atRight]}>
        <Text style={typography.small}>{moodDay(mood.time)}</Text>
        <Text style={[typography.strong, typography.centred]}>{mood.value}</Text>
      </View>
    </>
  ) : null;

/** Position of a round mark with its centre on the point. */
const at = ({ x, y }: Point, size: number) =>
  ({
    position: "absolute",
    left: x + inset - size / 2,
    top: y - size / 2,
    width: size,
    height: size,
    borderRadius: size / 2,
  }) as const;

const reveal = {
  animationName: { from: { width: "0%" }, to: { width: "100%" } },
  animationDuration: "200ms",
} as const;
const blink = {
  animationName: { "0%": { opacity: 0 }, "50%": { opacity: 1 }, "100%": { opacity: 0 } },
  animationDuration: "2000ms",
  animationIterationCount: "infinite",
} as const;

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: space.s, alignSelf: "stretch" },
  faces: { height, justifyContent: "space-between", alignItems: "center" },
  area: { flex: 1 },
  ground: { height, justifyContent: "center" },
  line: { height },
  drawing: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  revealed: { width: "100%", overflow: "hidden" },
  svg: { marginLeft: inset },
  dot: { backgroundColor: Colors.DASHBOARD_BTN },
  halo: { backgroundColor: withAlpha(Colors.DASHBOARD_BTN, "40") },
  strip: { position: "absolute", top: 0, height },
  pointer: { backgroundColor: Colors.BLACK },
  label: {
    position: "absolute",
    top: space.xs,
    paddingHorizontal: space.s,
    paddingVertical: space.xs,
    borderRadius: radius.m,
    backgroundColor: Colors.WHITE,
  },
  atLeft: { left: space.xs },
  atRight: { right: space.xs },
  days: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    columnGap: space.m,
    paddingTop: space.xs,
  },
});
