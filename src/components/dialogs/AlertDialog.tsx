import { useRef } from "react";
import { errorHandler } from "../../core/messages";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { Dialog } from "./Dialog";

export interface AlertDialogProps {
  /** Shown in place of the message from the store. */
  content?: string;
  isVisible?: boolean;
  alertTitle?: string;
  /** Titles a message without a title "Success" rather than "Error". */
  showAlertSuccessTitle?: boolean;
  /** Either makes it a question with two buttons, shown by `isVisible` alone. */
  route?: "splashScreen" | "LogOut";
  handleSubmit?: () => void;
  handleDismiss?: () => void;
  firstButtonText?: string;
  secondButtonText?: string;
  /** The first message that is dismissed also leaves the screen, by `goBackAction`. */
  goBack?: boolean;
  goBackAction?: () => void;
  /** A tap outside the dialog. */
  close?: () => void;
}

/** The one dialog for messages that any code may raise, and for the questions of start-up and sign-out. */
export function AlertDialog(props: AlertDialogProps) {
  return props.route ? <Question {...props} /> : <Message {...props} />;
}

function Question({ content, isVisible = false, handleSubmit, handleDismiss, ...props }: AlertDialogProps) {
  useLanguage();
  const { SIGN_OUT, DISMISS } = Strings.ALERT_MESSAGES;
  const submit = { text: props.firstButtonText || SIGN_OUT, onPress: () => handleSubmit?.() };
  const dismiss = { text: props.secondButtonText || DISMISS, onPress: () => handleDismiss?.() };
  return (
    <Dialog
      visible={isVisible}
      title={useTitle(props)}
      text={content}
      buttons={[submit, dismiss]}
      onBack={handleDismiss}
      onPressOutside={props.close}
      above
    />
  );
}

function Message({ content, isVisible = false, ...props }: AlertDialogProps) {
  const dispatch = useAppDispatch();
  const error = useAppSelector((state) => state.errorHandler.error);
  const leaves = useRef(props.goBack);

  const press = () => {
    dispatch(errorHandler());
    props.handleSubmit?.();
    if (leaves.current && props.goBackAction) {
      leaves.current = false;
      // The dialog is gone before the screen moves.
      setTimeout(props.goBackAction, 100);
    }
  };
  return (
    <Dialog
      visible={isVisible || !!error}
      title={useTitle(props)}
      text={content || error || undefined}
      buttons={[{ text: props.firstButtonText || Strings.ALERT_MESSAGES.DISMISS, onPress: press }]}
      onBack={isVisible ? undefined : press}
      onPressOutside={props.close}
      above
    />
  );
}

function useTitle({ alertTitle, route, showAlertSuccessTitle }: AlertDialogProps) {
  useLanguage();
  const stored = useAppSelector((state) => state.errorHandler.title);
  const { SIGN_OUT, SUCCESS, ERROR } = Strings.ALERT_MESSAGES;
  const own = route === "LogOut" ? SIGN_OUT : showAlertSuccessTitle ? SUCCESS : ERROR;
  return alertTitle || stored || own;
}
