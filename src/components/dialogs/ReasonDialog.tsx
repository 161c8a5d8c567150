import { showToast } from "../../core/messages";
import { Strings, useLanguage } from "../../core/texts";
import { useWritten } from "../../core/written";
import { MainButton } from "../buttons/MainButton";
import { ReasonField } from "../fields/WritingArea";
import { BandedPopup } from "./BandedPopup";

interface ReasonDialogProps {
  /** Name of the saved draft. */
  name: string;
  title: string;
  placeholder: string;
  /** Resolves to whether the text was sent. The dialog is busy until then. */
  onSubmit: (reason: string) => Promise<boolean>;
  onClose: () => void;
}

/** Asks for a reason, which must not be blank. Mount it to open it. */
export function ReasonDialog({ name, title, placeholder, onSubmit, onClose }: ReasonDialogProps) {
  useLanguage();
  const written = useWritten(name, { reason: "" });
  const submit = () =>
    written.values.reason.trim()
      ? written.send(({ reason }) => onSubmit(reason))
      : showToast(Strings.VALIDATION_MESSAGES.INVALID_REPORT_MESSAGE, { long: true });
  return (
    <BandedPopup
      title={title}
      onClose={onClose}
      footer={<MainButton onPress={submit}>{Strings.CODE_OF_CONDUCT.SUBMIT}</MainButton>}
    >
      <ReasonField placeholder={placeholder} {...written.typed("reason")} />
    </BandedPopup>
  );
}
