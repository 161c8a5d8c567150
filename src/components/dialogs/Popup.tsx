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
  /** What a screen reader calls it. */
  label: string;
  /** The phone's back button, or Escape. */
  onBack?: () => void;
  onPressOutside?: () => void;
  /** Above other pop-ups that are open already. */
  above?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A white card over the dimmed screen: the ground of every dialog. It leaves with its screen, and comes back with it. */
export function Popup({ visible, label, onBack, above = false, ...card }: PopupProps) {
  const isOnScreen = useOnFocusedScreen();
  // Mounted only while open: the one opened last then lies on top.
  if (!visible || !isOnScreen) return null;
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
