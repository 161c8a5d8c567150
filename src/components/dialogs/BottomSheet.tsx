import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import Colors from "../Colors";
import { radius, space } from "../spacing";
import { Appearing } from "./Appearing";
import { Backdrop } from "./Backdrop";
import { ScreenModal } from "./ScreenModal";

interface BottomSheetProps {
  visible: boolean;
  /** What a screen reader calls it. */
  label: string;
  /** A tap outside, or the phone's back button. */
  onClose: () => void;
  /** Its height, where the content shouldn't decide. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A panel that rises from the bottom edge over the dimmed screen. */
export function BottomSheet({ visible, label, onClose, style, children }: BottomSheetProps) {
  const { bottom } = useSafeAreaInsets();
  // Mounted only while open: each opening begins anew.
  if (!visible) return null;
  return (
    <ScreenModal statusBarTranslucent navigationBarTranslucent aria-label={label} onRequestClose={onClose}>
      <Backdrop onPress={onClose} style={styles.outside} />
      <Appearing way="rising" style={[styles.sheet, { paddingBottom: bottom + space.s }, style]}>
        {children}
      </Appearing>
    </ScreenModal>
  );
}

const styles = StyleSheet.create({
  outside: { flex: 1, backgroundColor: Colors.OVERLAY },
  sheet: {
    position: "absolute",
    right: 0,
    bottom: 0,
    left: 0,
    maxHeight: "90%",
    paddingTop: space.m,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    backgroundColor: Colors.WHITE,
    overflow: "hidden",
  },
});
