import type { ReactNode } from "react";
import { Strings, useLanguage } from "../../core/texts";
import { Dialog } from "./Dialog";

interface ConfirmDialogProps {
  visible: boolean;
  title: string;
  text?: string;
  confirmText: string;
  onConfirm: () => void;
  /** For required input inside the dialog. */
  confirmDisabled?: boolean;
  /** Default: "Cancel". */
  cancelText?: string;
  onCancel: () => void;
  /** Ends a running `onConfirm`. Without it, "Cancel" is disabled meanwhile. */
  onInterrupt?: () => void;
  /** Opens above other pop-ups. */
  above?: boolean;
  children?: ReactNode;
}

/** Asks for confirmation. The back button cancels. */
export function ConfirmDialog({
  confirmText,
  onConfirm,
  confirmDisabled,
  cancelText,
  onCancel,
  onInterrupt,
  ...rest
}: ConfirmDialogProps) {
  useLanguage();
  const buttons = [
    { text: cancelText ?? Strings.MESSAGE_SCREEN.CANCEL, onPress: onCancel, onInterrupt },
    { text: confirmText, onPress: onConfirm, disabled: confirmDisabled },
  ];
  return <Dialog {...rest} buttons={buttons} onBack={onCancel} />;
}
