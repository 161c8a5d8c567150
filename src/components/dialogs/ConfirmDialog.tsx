import type { ReactNode } from "react";
import { Strings, useLanguage } from "../../core/texts";
import { Dialog } from "./Dialog";

interface ConfirmDialogProps {
  visible: boolean;
  title: string;
  text?: string;
  confirmText: string;
  onConfirm: () => void;
  /** For what has to be filled in or ticked first. */
  confirmDisabled?: boolean;
  /** "Cancel" when not given. */
  cancelText?: string;
  onCancel: () => void;
  /** Above other pop-ups that are open already. */
  above?: boolean;
  children?: ReactNode;
}

/** Asks before something is done. The phone's back button cancels. */
export function ConfirmDialog({
  confirmText,
  onConfirm,
  confirmDisabled,
  cancelText,
  onCancel,
  ...rest
}: ConfirmDialogProps) {
  useLanguage();
  const buttons = [
    { text: cancelText ?? Strings.MESSAGE_SCREEN.CANCEL, onPress: onCancel },
    { text: confirmText, onPress: onConfirm, disabled: confirmDisabled },
  ];
  return <Dialog {...rest} buttons={buttons} onBack={onCancel} />;
}
