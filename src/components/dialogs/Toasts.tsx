import { useEffect, useState } from "react";
import { AccessibilityInfo, Platform, StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { onToast, type Toast } from "../../core/messages";
import { TopLayer } from "../../platform/views/TopLayer";
import Colors from "../Colors";
import { radius, space, touchSize } from "../spacing";
import { typography } from "../typography";
import { Appearing } from "./Appearing";

/** What stands at the bottom of a screen stays in reach: its button, or the text box of a chat. */
const aboveButtons = touchSize + space.l;
const showsFor = ({ long }: Toast) => (long ? 3500 : 2000);

/** Draws the app's toasts at the bottom of the screen, above everything. */
export function Toasts() {
  const [toast, setToast] = useState<(Toast & { number: number }) | null>(null);
  const { bottom } = useSafeAreaInsets();

  useEffect(
    () =>
      onToast((next) => {
        setToast((last) => ({ ...next, number: (last?.number ?? 0) + 1 }));
        // iOS has no regions that speak when they change.
        if (Platform.OS === "ios") AccessibilityInfo.announceForAccessibility(next.text);
      }),
    [],
  );
  useEffect(() => {
    if (!toast) return;
    // The next one may have come in this very moment.
    const leave = () => setToast((shown) => (shown === toast ? null : shown));
    const timer = setTimeout(leave, showsFor(toast));
    return () => clearTimeout(timer);
  }, [toast]);

  // iOS draws on top what is mounted last: the layer comes with its toast. A browser reads out only what appears in
  // a place that was there before.
  if (Platform.OS === "ios" && !toast) return null;
  return (
    <TopLayer key={Platform.OS === "ios" ? toast?.number : undefined}>
      <View role="status" aria-live="polite" style={[styles.place, { paddingBottom: bottom + aboveButtons }]}>
        {toast && (
          <Appearing way="rising" style={styles.toast}>
            <Text style={[typography.small, styles.text]}>{toast.text}</Text>
          </Appearing>
        )}
      </View>
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: "center", justifyContent: "flex-end", paddingHorizontal: space.l },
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
