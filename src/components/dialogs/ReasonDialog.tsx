import { useState } from "react";
import { StyleSheet } from "react-native";
import CommonStyles from "../CommonStyles";
import { TextArea } from "../controls/TextArea";
import { radius } from "../spacing";
import { ConfirmDialog } from "./ConfirmDialog";

interface ReasonDialogProps {
  visible: boolean;
  title: string;
  text?: string;
  placeholder: string;
  submitText: string;
  onSubmit: (reason: string) => void;
  onCancel: () => void;
  maxLength?: number;
}

/** Asks for a few words of why; blanks alone are none. */
export const ReasonDialog = (props: ReasonDialogProps) =>
  // Each opening begins with an empty text.
  props.visible ? <Reason {...props} /> : null;

function Reason({ placeholder, submitText, onSubmit, maxLength, ...rest }: ReasonDialogProps) {
  const [reason, setReason] = useState("");
  return (
    <ConfirmDialog
      {...rest}
      confirmText={submitText}
      confirmDisabled={!reason.trim()}
      onConfirm={() => onSubmit(reason.trim())}
    >
      <TextArea
        placeholder={placeholder}
        value={reason}
        onChangeText={setReason}
        maxLength={maxLength}
        style={styles.field}
      />
    </ConfirmDialog>
  );
}

const styles = StyleSheet.create({
  field: {
    ...StyleSheet.flatten(CommonStyles.textAreaStyle),
    minHeight: 96,
    borderWidth: 1,
    borderColor: "#E5E5E5",
    borderRadius: radius.s,
  },
});
