import Ionicons from "@expo/vector-icons/Ionicons";
import type { ReactNode } from "react";
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Strings, useLanguage } from "../../core/texts";
import { Touchable } from "../buttons/Touchable";
import Colors from "../Colors";
import { space, touchSize } from "../spacing";
import { Popup } from "./Popup";
import { PopupFooter } from "./PopupFooter";

interface LockedModalProps {
  visible: boolean;
  /** What a screen reader calls it: as a rule its heading. */
  label: string;
  /** Draws the close cross; without it only the content can close the modal. */
  onClose?: () => void;
  /** Something is on its way that mustn't be closed away. */
  busy?: boolean;
  /** What it shows now, where that changes while it is open: each page begins at its top. */
  page?: string;
  /** Stays in sight while the content scrolls: as a rule the main button. */
  footer?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Any content on a card over the dimmed screen. Neither a tap outside nor the back button closes it. */
export function LockedModal({ onClose, busy, page, footer, style, children, ...popup }: LockedModalProps) {
  useLanguage();
  return (
    <Popup {...popup}>
      <ScrollView
        // Reached by the tab key, so that keyboards can scroll it.
        tabIndex={0}
        key={page}
        style={[styles.scroll, onClose && styles.belowCross]}
        contentContainerStyle={[styles.content, onClose && styles.withCross, style]}
        keyboardShouldPersistTaps="handled"
      >
        {children}
      </ScrollView>
      {footer && <PopupFooter>{footer}</PopupFooter>}
      {onClose && (
        <Touchable
          aria-label={Strings.APP_NOTICES.SPOKEN.CLOSE}
          onPress={onClose}
          disabled={busy}
          style={styles.cross}
        >
          <Ionicons name="close" size={24} color={Colors.GRAY} />
        </Touchable>
      )}
    </Popup>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  content: { padding: space.l, gap: space.m },
  // What scrolls never comes to lie under the cross.
  belowCross: { marginTop: touchSize },
  withCross: { paddingTop: 0 },
  cross: { position: "absolute", top: space.xs, right: space.xs, alignItems: "center" },
});
