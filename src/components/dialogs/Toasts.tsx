import { useEffect, useState } from "react";
import { Keyboard, Platform, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { onToast, type Toast } from "../../core/messages";
import { TopLayer } from "../../platform/views/TopLayer";
import Colors from "../Colors";
import { radius, space } from "../spacing";
import { typography } from "../typography";
import { readOut } from "../useReadOut";
import { Appearing } from "./Appearing";
import { clearPlace } from "./clearPlace";
import { areasKeptClear } from "./keptClear";

/** In milliseconds. Slow readers need about 60 ms per character. */
const showsFor = ({ text, long }: Toast) => Math.max(long ? 3500 : 2000, text.length * 60);

/** Shows toasts above everything else, including pop-ups. */
export function Toasts() {
  const [toast, setToast] = useState<(Toast & { number: number }) | null>(null);
  useEffect(
    () =>
      onToast((next) => {
        setToast((last) => ({ ...next, number: (last?.number ?? 0) + 1 }));
        // iOS has no live regions.
        if (Platform.OS === "ios") readOut(next.text);
      }),
    [],
  );
  useEffect(() => {
    if (!toast) return;
    // Don't remove a newer toast.
    const leave = () => setToast((shown) => (shown === toast ? null : shown));
    const timer = setTimeout(leave, showsFor(toast));
    return () => clearTimeout(timer);
  }, [toast]);

  // iOS shows the layer mounted last on top, so mount it with each toast. Browsers announce only changes in a live
  // region that already exists, so keep it mounted there.
  if (Platform.OS === "ios" && !toast) return null;
  return (
    <TopLayer key={Platform.OS === "ios" ? toast?.number : undefined}>
      <View role="status" aria-live="polite" style={styles.screen}>
        {toast && <Shown key={toast.number} text={toast.text} />}
      </View>
    </TopLayer>
  );
}

function Shown({ text }: { text: string }) {
  const [height, setHeight] = useState(0);
  const place = useClearPlace(height);
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.place, place ?? styles.unplaced]}
    >
      <Appearing way="rising" style={styles.toast}>
        <Text style={[typography.small, styles.text]}>{text}</Text>
      </Appearing>
    </View>
  );
}

/** Position that covers no important control. Polls, because toasts often appear during a screen transition. */
function useClearPlace(height: number) {
  const window = useWindowDimensions();
  const inset = useSafeAreaInsets().bottom;
  const [bottom, setBottom] = useState<number>();
  const [right, setRight] = useState(0);
  useEffect(() => {
    if (height === 0) return;
    const find = async () => {
      // In browsers the window height already excludes the keyboard.
      const end = Keyboard.metrics?.()?.screenY ?? window.height - inset;
      const place = clearPlace(
        height,
        { width: window.width, lowest: end - space.m },
        await areasKeptClear(),
      );
      setBottom(window.height - place.bottom);
      setRight(window.width - place.right);
    };
    find();
    const timer = setInterval(find, 250);
    return () => clearInterval(timer);
  }, [height, inset, window]);
  return bottom === undefined ? undefined : { bottom, right };
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  place: { position: "absolute", left: space.m, right: space.m, alignItems: "center" },
  unplaced: { bottom: 0, opacity: 0 },
  toast: {
    maxWidth: 480,
    paddingHorizontal: space.l,
    paddingVertical: space.m,
    borderRadius: radius.l,
    backgroundColor: Colors.TITLE_TEXT,
    boxShadow: "0 4px 16px rgba(0, 0, 0, 0.25)",
  },
  text: { color: Colors.WHITE, textAlign: "center" },
});
