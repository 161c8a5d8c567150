import Ionicons from "@expo/vector-icons/Ionicons";
import { type ComponentRef, useRef, useState } from "react";
import { Modal, Pressable, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { radius, space, Touchable, typography } from "../../components";
import Colors from "../../components/Colors";
import { Strings } from "../../core/texts";

interface InfoTipProps {
  /** What the icon stands beside. */
  about: string;
  children: string;
}

const bubbleWidth = 250;

/** An icon that explains what stands beside it, in a bubble below. A press anywhere closes it. */
export function InfoTip({ about, children }: InfoTipProps) {
  const icon = useRef<ComponentRef<typeof View>>(null);
  const { width } = useWindowDimensions();
  const [place, setPlace] = useState<{ x: number; y: number } | null>(null);
  const close = () => setPlace(null);
  const open = () =>
    icon.current?.measureInWindow((x, y, iconWidth, iconHeight) =>
      setPlace({ x: x + iconWidth / 2, y: y + iconHeight }),
    );
  const left = place && Math.max(space.m, Math.min(place.x - bubbleWidth / 2, width - bubbleWidth - space.m));
  return (
    <View ref={icon}>
      <Touchable
        aria-label={Strings.formatString(Strings.APP_NOTICES.SPOKEN.INFORMATION, { topic: about })}
        onPress={open}
        style={styles.icon}
      >
        <Ionicons name="information-circle-outline" size={22} color={Colors.GRAY} />
      </Touchable>
      {place && (
        <Modal transparent statusBarTranslucent onRequestClose={close} aria-label={about}>
          <Pressable style={styles.everywhere} onPress={close} accessibilityLabel={children}>
            <View style={[styles.tip, { left: place.x - 8, top: place.y - 8 }]} />
            <View style={[styles.bubble, { left: left ?? 0, top: place.y }]}>
              <Text style={[typography.small, styles.words]}>{children}</Text>
            </View>
          </Pressable>
        </Modal>
      )}
    </View>
  );
}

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
