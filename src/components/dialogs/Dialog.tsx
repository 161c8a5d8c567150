import { type ReactNode, useState } from "react";
import { ScrollView, StyleSheet, Text } from "react-native";
import { space } from "../spacing";
import { typography } from "../typography";
import { type DialogButton, DialogButtons } from "./DialogButtons";
import { Popup } from "./Popup";

interface DialogProps {
  visible: boolean;
  title: string;
  text?: string;
  buttons: DialogButton[];
  onBack?: () => void;
  onPressOutside?: () => void;
  above?: boolean;
  /** Between the text and the buttons. */
  children?: ReactNode;
}

/** Title, text and buttons, in the one look of the app's dialogs. */
export function Dialog({ title, text, buttons, children, ...popup }: DialogProps) {
  const [busy, setBusy] = useState(false);
  // Every screen has one and hardly any shows it: its parts are read when the first does.
  if (!popup.visible) return null;
  return (
    // What is being done can't be cancelled by the way back either.
    <Popup label={title} {...popup} {...(busy && { onBack: undefined, onPressOutside: undefined })}>
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        <Text role="heading" style={[typography.title, typography.centred]}>
          {title}
        </Text>
        {text ? <Text style={[typography.body, typography.centred]}>{text}</Text> : null}
        {children}
      </ScrollView>
      <DialogButtons buttons={buttons} onBusy={setBusy} />
    </Popup>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  content: { gap: space.s, padding: space.l },
});
