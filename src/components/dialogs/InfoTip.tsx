/*
 * Shows an icon that measures its own position in the window when pressed and then opens a bubble
 * beside it in a modal. The stored position doubles as the open state: setting it opens the modal,
 * null closes it. `besides` and `within` turn it into styles that keep the bubble on the screen.
 */
import { type ComponentRef, useRef, useState } from "react";
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { Strings } from "../../core/texts";
import { Touchable } from "../buttons/Touchable";
import { usePress } from "../buttons/usePress";
import Colors from "../Colors";
import { Icon } from "../icons/Icon";
import { radius, space } from "../spacing";
import { typography } from "../typography";
import { ScreenModal } from "./ScreenModal";

interface InfoTipProps {
  /** What the tip explains, for screen readers. */
  about: string;
  children: string;
}

/**
 * Used by both the bubble's style and `within`, which must agree. In a window 320 wide, an icon
 * centred at 20 would put the left edge at 20 - 125 = -105, so `space.m` applies instead.
 */
const bubbleWidth = 250;
/**
 * Height assumed for the bubble, which isn't measured. In a window 800 high, an icon ending at 590
 * gets it below (790 < 800), one ending at 600 above.
 */
const roomForBubble = 200;

/** An icon that opens an explanation. A press anywhere closes it. */
export function InfoTip({ about, children }: InfoTipProps) {
  // Its view needs `collapsable={false}`: Android may otherwise flatten it away, leaving nothing
  // to measure.
  const icon = useRef<ComponentRef<typeof View>>(null);
  const window = useWindowDimensions();
  const [place, setPlace] = useState<{ x: number; top: number; bottom: number } | null>(null);
  const close = usePress(() => setPlace(null), place);
  // Measured at each press, since scrolling may have moved the icon. `x` becomes its centre: left
  // 100 and width 44 give 122.
  const open = () =>
    icon.current?.measureInWindow((x, top, width, height) =>
      setPlace({ x: x + width / 2, top, bottom: top + height }),
    );
  return (
    <View ref={icon} collapsable={false}>
      <Touchable
        aria-label={Strings.formatString(Strings.APP_NOTICES.SPOKEN.INFORMATION, { topic: about })}
        onPress={open}
        style={styles.icon}
      >
        <Icon name="information-circle-outline" size={22} color={Colors.GRAY} />
      </Touchable>
      {place && (
        <ScreenModal onRequestClose={() => setPlace(null)} aria-label={about}>
          <Pressable role="button" style={styles.everywhere} onPress={close} aria-label={children}>
            <View style={[styles.tip, { left: place.x - 8 }, besides(place, window.height, -8)]} />
            <View
              style={[styles.bubble, { left: within(place.x, window.width) }, besides(place, window.height)]}
            >
              <Text style={[typography.small, styles.words]}>{children}</Text>
            </View>
          </Pressable>
        </ScreenModal>
      )}
    </View>
  );
}

/** Vertical position: below the icon, or above it near the bottom of the screen. */
const besides = ({ top, bottom }: { top: number; bottom: number }, height: number, distance = 0) =>
  bottom + roomForBubble < height ? { top: bottom + distance } : { bottom: height - top + distance };

/** Horizontal position: centred on the icon, but within the screen. */
const within = (x: number, width: number) =>
  Math.max(space.m, Math.min(x - bubbleWidth / 2, width - bubbleWidth - space.m));

const styles = StyleSheet.create({
  icon: { alignItems: "center" },
  everywhere: { flex: 1 },
  tip: {
    position: "absolute",
    width: 16,
    height: 16,
    backgroundColor: Colors.TITLE_TEXT,
    transform: [{ rotate: "45deg" }],
  },
  bubble: {
    position: "absolute",
    width: bubbleWidth,
    padding: space.m,
    borderRadius: radius.m,
    backgroundColor: Colors.TITLE_TEXT,
  },
  words: { color: Colors.WHITE },
});
