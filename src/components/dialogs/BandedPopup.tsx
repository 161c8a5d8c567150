import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { useProjectColour } from "../projectColour";
import { space } from "../spacing";
import { Popup } from "./Popup";
import { PopupFooter } from "./PopupFooter";
import { PopupHeader } from "./PopupHeader";

interface BandedPopupProps {
  visible?: boolean;
  title: string;
  /** The cross. The phone's back button and a tap outside leave the pop-up open. */
  onClose: () => void;
  /** Below the content, also while that scrolls: as a rule the main button. */
  footer?: ReactNode;
  children: ReactNode;
}

/** A card over the dimmed screen, with its title on a band in the project's colour. */
export function BandedPopup({ visible = true, title, onClose, footer, children }: BandedPopupProps) {
  const color = useProjectColour();
  return (
    <Popup visible={visible} label={title}>
      <PopupHeader title={title} onClose={onClose} color={color} />
      <ScrollView
        // Reached by the tab key, so that keyboards can scroll it.
        tabIndex={0}
        style={styles.scroll}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        {children}
      </ScrollView>
      {footer && <PopupFooter>{footer}</PopupFooter>}
    </Popup>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  content: { gap: space.m, padding: space.l },
});
