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

/** Title, text and buttons, in the one look of the app's dialogs. */
export const Dialog = ({ visible, ...dialog }: DialogProps) =>
  // Every screen has one and hardly any shows it: its parts are read when the first does.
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
  // What is being done can't be cancelled by the way back either.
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
