import { LinearGradient } from "expo-linear-gradient";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Strings, useLanguage } from "../../core/texts";
import { Touchable } from "../buttons/Touchable";
import Colors, { withAlpha } from "../Colors";
import { Icon } from "../icons/Icon";
import { space, touchSize } from "../spacing";
import { Popup } from "./Popup";
import { PopupBody, type PopupBodyProps } from "./PopupBody";

interface LockedModalProps extends Pick<PopupBodyProps, "footer" | "page" | "scroll" | "children"> {
  visible: boolean;
  /** For screen readers. Usually the heading. */
  label: string;
  /** Adds a close button. Without it, only the content can close the modal. */
  onClose?: () => void;
  /** Prevents closing while a request is running. */
  busy?: boolean;
  /** The content fades out at the foot, to show that more follows. */
  fades?: boolean;
  style?: StyleProp<ViewStyle>;
}

const fading = [
  withAlpha(Colors.WHITE, "00"),
  withAlpha(Colors.WHITE, "40"),
  Colors.WHITE,
  Colors.WHITE,
] as const;

/** A modal that neither a press outside nor the back button closes. */
export function LockedModal({
  onClose,
  busy,
  fades,
  page,
  scroll,
  footer,
  style,
  children,
  ...popup
}: LockedModalProps) {
  useLanguage();
  return (
    <Popup {...popup}>
      <PopupBody
        page={page}
        scroll={scroll}
        footer={footer}
        style={onClose && styles.belowCross}
        contentContainerStyle={[onClose && styles.withCross, fades && styles.aboveFade, style]}
      >
        {children}
      </PopupBody>
      {fades && <LinearGradient colors={fading} style={styles.fade} />}
      {onClose && (
        <Touchable
          aria-label={Strings.APP_NOTICES.SPOKEN.CLOSE}
          onPress={onClose}
          disabled={busy}
          style={styles.cross}
        >
          <Icon name="close" size={24} color={Colors.GRAY} />
        </Touchable>
      )}
    </Popup>
  );
}

const styles = StyleSheet.create({
  // Keeps the scrolling content clear of the close button.
  belowCross: { marginTop: touchSize },
  withCross: { paddingTop: 0 },
  aboveFade: { paddingBottom: space.l + 60 },
  fade: { position: "absolute", left: 0, right: 0, bottom: 0, height: 100, pointerEvents: "none" },
  cross: { position: "absolute", top: space.xs, right: space.xs, alignItems: "center" },
});
