import type { ReactNode } from "react";
import { ScrollView, StyleSheet, Text } from "react-native";
import { space } from "../spacing";
import { typography } from "../typography";
import { type DialogButton, DialogButtons, useSteps } from "./DialogButtons";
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

/** Base of the app's dialogs: title, text and buttons. */
export const Dialog = ({ visible, ...dialog }: DialogProps) =>
  // Lazy rendering: most screens contain a dialog but rarely show it.
  visible ? <OpenDialog {...dialog} /> : null;

function OpenDialog({
  title,
  text,
  buttons,
  children,
  onBack,
  onPressOutside,
  above,
}: Omit<DialogProps, "visible">) {
  // The back button must not close the dialog while an action is running.
  const { run, busy } = useSteps();
  return (
    <Popup
      visible
      label={title}
      above={above}
      onBack={() => run(onBack)}
      onPressOutside={onPressOutside && (() => run(onPressOutside))}
    >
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
      <DialogButtons buttons={buttons} run={run} busy={busy} />
    </Popup>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  content: { gap: space.s, padding: space.l },
});
