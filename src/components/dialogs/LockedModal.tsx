import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Strings, useLanguage } from "../../core/texts";
import { Touchable } from "../buttons/Touchable";
import Colors from "../Colors";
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
  style?: StyleProp<ViewStyle>;
}

/** A modal that neither a press outside nor the back button closes. */
export function LockedModal({
  onClose,
  busy,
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
        contentContainerStyle={[onClose && styles.withCross, style]}
      >
        {children}
      </PopupBody>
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
  cross: { position: "absolute", top: space.xs, right: space.xs, alignItems: "center" },
});
