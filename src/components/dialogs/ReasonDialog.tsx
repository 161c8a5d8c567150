import { useState } from "react";
import { showToast } from "../../core/messages";
import { Strings, useLanguage } from "../../core/texts";
import { MainButton } from "../buttons/MainButton";
import { ReasonField } from "../fields/WritingArea";
import { BandedPopup } from "./BandedPopup";

interface ReasonDialogProps {
  title: string;
  placeholder: string;
  /** Gets the words as they were typed. The dialog is busy until its promise settles. */
  onSubmit: (reason: string) => unknown;
  onClose: () => void;
}

/** Asks for a few words of why; blanks alone are none. Mounted while it is open: each opening begins empty. */
export function ReasonDialog({ title, placeholder, onSubmit, onClose }: ReasonDialogProps) {
  useLanguage();
  const [reason, setReason] = useState("");
  const submit = () =>
    reason.trim()
      ? onSubmit(reason)
      : showToast(Strings.VALIDATION_MESSAGES.INVALID_REPORT_MESSAGE, { long: true });
  return (
    <BandedPopup
      title={title}
      onClose={onClose}
      footer={<MainButton onPress={submit}>{Strings.CODE_OF_CONDUCT.SUBMIT}</MainButton>}
    >
      <ReasonField placeholder={placeholder} value={reason} onChangeText={setReason} />
    </BandedPopup>
  );
}
