import { type ComponentRef, useRef } from "react";
import { type GestureResponderEvent, StyleSheet, View } from "react-native";
import { Icon, type IconName, radius, space, Touchable } from "../../components";
import Colors from "../../components/Colors";
import { Strings } from "../../core/texts";

interface MoodChoiceProps {
  label: string;
  /** From 1 to 5. Undefined if nothing was chosen. */
  mood: number | undefined;
  onChoose: (mood: number) => void;
}

const moods = [1, 2, 3, 4, 5];

/** A slider with five values from confused to happy, for taps and drags. */
export function MoodChoice({ label, mood, onChoose }: MoodChoiceProps) {
  const track = useRef<ComponentRef<typeof View>>(null);
  const place = useRef({ left: 0, width: 1 });
  const start = useRef({ pageX: 0, pageY: 0 });
  const touch = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    start.current = { pageX, pageY };
    return false;
  };
  // A vertical drag scrolls the page and must not change the value.
  const isSlide = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
    Math.abs(pageX - start.current.pageX) > Math.abs(pageY - start.current.pageY);
  const begin = () =>
    track.current?.measureInWindow((left, _, width) => {
      place.current = { left, width };
    });
  const slide = ({ nativeEvent }: GestureResponderEvent) => {
    const { left, width } = place.current;
    const under = Math.ceil(((nativeEvent.pageX - left) / width) * moods.length);
    const slidTo = Math.min(Math.max(under, 1), moods.length);
    if (width > 1 && slidTo !== mood) onChoose(slidTo);
  };
  return (
    <View>
      <View style={styles.faces}>
        <Face name="emoticon-confused-outline" label="emoticon confused" />
        <Face name="emoticon-happy-outline" label="emoticon happy" />
      </View>
      <View
        ref={track}
        role="radiogroup"
        aria-label={label}
        style={styles.stops}
        onStartShouldSetResponderCapture={touch}
        onMoveShouldSetResponder={isSlide}
        onResponderGrant={begin}
        onResponderMove={slide}
      >
        {moods.map((each) => (
          <Touchable
            key={each}
            role="radio"
            aria-checked={each === mood}
            aria-label={Strings.formatString(Strings.MOODS.CHOICE, { value: each })}
            onPress={() => onChoose(each)}
            style={styles.stop}
          >
            {each > 1 && <View style={[styles.before, lineUpTo(each, mood)]} />}
            {each < 5 && <View style={[styles.after, lineUpTo(each + 1, mood)]} />}
            <View style={[styles.mark, each === mood && styles.thumb]} />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const lineUpTo = (place: number, mood = 0) => place <= mood && styles.covered;

const Face = ({ name, label }: { name: IconName<"materialCommunity">; label: string }) => (
  <Icon
    set="materialCommunity"
    name={name}
    size={28}
    color={Colors.TITLE_TEXT}
    aria-label={label}
    role="img"
  />
);

const line = { position: "absolute", height: 4, backgroundColor: Colors.BLACK } as const;

const styles = StyleSheet.create({
  faces: { flexDirection: "row", justifyContent: "space-between", paddingHorizontal: space.s },
  stops: { flexDirection: "row" },
  stop: { flex: 1, minWidth: 0, alignItems: "center" },
  before: { ...line, left: 0, right: "50%" },
  after: { ...line, left: "50%", right: 0 },
  covered: { backgroundColor: Colors.SLIDER_COLOR },
  mark: { width: 12, height: 12, borderRadius: radius.pill, backgroundColor: Colors.BLACK },
  thumb: { width: 26, height: 26, backgroundColor: Colors.LOGO },
});
