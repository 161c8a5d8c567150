/*
 * Puts a card over a dimmed backdrop and picks the way to present it. Ordinary pop-ups use a
 * `Modal` and wait their turn in `InTurn`; those marked `above` skip that queue, on iOS through a
 * `TopLayer` instead of a modal. `Card` is the same in each case.
 */
import type { ReactNode } from "react";
import { Modal, Platform, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { useOnFocusedScreen } from "../../core/navigation";
import { KeyboardAvoidingView } from "../../platform/views/keyboard";
import { TopLayer } from "../../platform/views/TopLayer";
import Colors from "../Colors";
import { useColumnWidth } from "../columnWidth";
import { radius, space } from "../spacing";
import { Appearing } from "./Appearing";
import { Backdrop } from "./Backdrop";
import { InTurn } from "./InTurn";

interface PopupProps {
  visible: boolean;
  /** For screen readers. */
  label: string;
  /** Called by the back button or Escape. */
  onBack?: () => void;
  onPressOutside?: () => void;
  /** Opens above other pop-ups. */
  above?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Base of all dialogs: a card over the dimmed screen. Hidden while its screen isn't focused. */
export function Popup({ visible, label, onBack, above = false, ...card }: PopupProps) {
  // Must stay before the early return, because hooks have to run in the same order on each render.
  const isOnScreen = useOnFocusedScreen();
  // Unmounted while closed: the modal mounted last is on top.
  if (!visible || !isOnScreen) return null;
  // iOS can't present a second modal beside one that is already open, so the card goes into its
  // own layer.
  if (above && Platform.OS === "ios") {
    return (
      <TopLayer modal>
        <Card {...card} />
      </TopLayer>
    );
  }
  const popup = (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={label}
      onRequestClose={onBack}
    >
      <Card {...card} />
    </Modal>
  );
  // In the queue, an `above` pop-up would stay hidden until the ones it should cover are gone.
  return above ? popup : <InTurn>{popup}</InTurn>;
}

function Card({
  onPressOutside,
  style,
  children,
}: Pick<PopupProps, "onPressOutside" | "style" | "children">) {
  const width = useColumnWidth(0.85);
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <Backdrop onPress={onPressOutside} style={styles.outside} />
      <Appearing way="growing" style={[styles.card, { width }, style]}>
        {children}
      </Appearing>
    </KeyboardAvoidingView>
  );
}

/**
 * The card clips whatever exceeds 90% of the height, so long content has to bring its own scroll
 * view.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "center", justifyContent: "center", padding: space.m },
  outside: { ...StyleSheet.absoluteFill, backgroundColor: Colors.OVERLAY },
  card: {
    maxHeight: "90%",
    borderRadius: radius.l,
    backgroundColor: Colors.WHITE,
    overflow: "hidden",
    boxShadow: "0 12px 32px rgba(0, 0, 0, 0.2)",
  },
});
