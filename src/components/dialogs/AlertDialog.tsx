import { useRef } from "react";
import { errorHandler } from "../../core/messages";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { Dialog } from "./Dialog";

export interface AlertDialogProps {
  /**
   * The screen's own text. Without it, the dialog shows the message in the store, which only the global instance does.
   */
  content?: string;
  isVisible?: boolean;
  alertTitle?: string;
  /** Default title "Success" instead of "Error". */
  showAlertSuccessTitle?: boolean;
  /** Turns the dialog into a question with two buttons. Ignores messages in the store. */
  route?: "splashScreen" | "LogOut";
  handleSubmit?: () => void;
  handleDismiss?: () => void;
  firstButtonText?: string;
  secondButtonText?: string;
  /** Dismissing the first message also calls `goBackAction`. */
  goBack?: boolean;
  goBackAction?: () => void;
  /** Called after a press outside the dialog. */
  close?: () => void;
}

/**
 * Dialog for messages. One global instance above all screens shows the messages of `errorHandler`. Other instances show
 * a screen's own text, or the questions at startup and sign-out.
 */
export function AlertDialog(props: AlertDialogProps) {
  return props.route ? <Question {...props} /> : <Message {...props} />;
}

function Question(props: AlertDialogProps) {
  const { content, isVisible = false, handleSubmit, handleDismiss } = props;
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

function Message(props: AlertDialogProps) {
  const { content, isVisible = false } = props;
  const dispatch = useAppDispatch();
  const error = useAppSelector((state) => state.errorHandler.error);
  const leaves = useRef(props.goBack);

  const press = () => {
    if (content === undefined) dispatch(errorHandler());
    props.handleSubmit?.();
    if (leaves.current && props.goBackAction) {
      leaves.current = false;
      // Wait until the dialog has closed.
      setTimeout(props.goBackAction, 100);
    }
  };
  return (
    <Dialog
      visible={content === undefined ? !!error : isVisible}
      title={useTitle(props)}
      text={content ?? error ?? undefined}
      buttons={[{ text: props.firstButtonText || Strings.ALERT_MESSAGES.DISMISS, onPress: press }]}
      onBack={isVisible ? undefined : press}
      onPressOutside={props.close}
      above
    />
  );
}

function useTitle({ content, alertTitle, route, showAlertSuccessTitle }: AlertDialogProps) {
  useLanguage();
  const stored = useAppSelector((state) => state.errorHandler.title);
  const { SIGN_OUT, SUCCESS, ERROR } = Strings.ALERT_MESSAGES;
  const own = route === "LogOut" ? SIGN_OUT : showAlertSuccessTitle ? SUCCESS : ERROR;
  return alertTitle || (content === undefined && stored) || own;
}
