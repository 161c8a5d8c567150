import { useEffect, useState } from "react";
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Draggable, radius, space, typography } from "../../components";
import Colors from "../../components/Colors";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { Strings } from "../../core/texts";
import { type TypingPlace, watchTyping } from "../../platform/views/typing";
import { EndButton, MicrophoneButton, RoundButton } from "./controls";
import { roomFor } from "./roomFor";
import { otherPicture, type ShownCall } from "./shownCall";
import { useControls } from "./useControls";
import { statusWords } from "./words";

interface SmallCallProps extends ShownCall {
  /** In the upper corner instead of the lower one. */
  isAbove: boolean;
  onMove: () => void;
  onRestore: () => void;
}

/** A call in a floating window, while the user goes on using the app. */
export function SmallCall({ isAbove, onMove, onRestore, ...props }: SmallCallProps) {
  const { call, view, channel, provider } = props;
  const { isControlled, onTap } = useControls(view);
  const { height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const [typing, setTyping] = useState<TypingPlace>();
  useEffect(() => watchTyping(setTyping), []);
  const { FULL_SCREEN, MOVE } = Strings.CALL_NOTICES.SPOKEN;
  const room = roomFor({ top: insets.top, bottom: height - insets.bottom }, typing);
  const size = typing ? sizes.typing : sizes.usual;
  const own = { call, view, size: size.button };
  const words = statusWords(view, channel);
  return (
    <View style={[styles.room, { top: room.top, height: room.bottom - room.top }]} pointerEvents="box-none">
      <Draggable
        key={String(isAbove)}
        style={[
          styles.window,
          { width: size.width, height: Math.min(size.height, room.bottom - room.top - 2 * space.xs) },
          isAbove ? styles.above : typing ? styles.besideTyping : styles.below,
        ]}
      >
        <Pressable
          accessible={false}
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={provider === "twilio" ? onTap : undefined}
        >
          {otherPicture(props) ?? (
            <View style={styles.words} aria-live="polite">
              <Picture of={Images.ANONYMOUS_USER} style={styles.anonymous} />
              <Text numberOfLines={2} style={[typography.small, typography.centred]}>
                {words}
              </Text>
            </View>
          )}
        </Pressable>
        {!typing && (
          <RoundButton
            label={MOVE}
            icon="arrow-top-left-bottom-right"
            size={44}
            onPress={onMove}
            style={styles.move}
          />
        )}
        {isControlled && (
          <View style={styles.bar}>
            <MicrophoneButton {...own} />
            <EndButton {...own} />
            <RoundButton label={FULL_SCREEN} icon="arrow-expand" size={size.button} onPress={onRestore} />
          </View>
        )}
      </Draggable>
    </View>
  );
}

const sizes = {
  usual: { width: 200, height: 270, button: 44 },
  typing: { width: 152, height: 176, button: 44 },
};

const styles = StyleSheet.create({
  room: { position: "absolute", left: 0, right: 0 },
  window: {
    borderRadius: radius.m,
    borderWidth: 1,
    borderColor: Colors.LIGHT_GRAY,
    backgroundColor: Colors.WHITE,
    overflow: "hidden",
    boxShadow: "0 6px 20px rgba(0, 0, 0, 0.25)",
  },
  above: { top: 100, left: 20 },
  below: { bottom: 100, right: 20 },
  besideTyping: { top: space.s, right: space.s },
  words: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: space.s,
    padding: space.s,
    paddingBottom: 56,
  },
  anonymous: { width: "45%", aspectRatio: 1 },
  move: { position: "absolute", top: space.xs, left: space.xs },
  bar: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: space.xs,
    flexDirection: "row",
    justifyContent: "space-evenly",
  },
});
