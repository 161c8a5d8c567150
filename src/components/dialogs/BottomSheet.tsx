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
  /** For screen readers. */
  label: string;
  /** Called by a press outside and by the back button. */
  onClose: () => void;
  /** For a fixed height. By default the content determines it. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A panel that slides up from the bottom. */
export function BottomSheet({ visible, label, onClose, style, children }: BottomSheetProps) {
  const { bottom } = useSafeAreaInsets();
  // Unmounted while closed, so that each opening starts with fresh state.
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
