import { useRef } from "react";
import { errorHandler } from "../../core/messages";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { Dialog } from "./Dialog";

export interface AlertDialogProps {
  /** A text of the screen's own. Without one, the dialog shows what the store holds: only the kit's own does. */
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

/**
 * The look of all messages. One instance above all screens draws what any code may raise by `errorHandler`; a screen
 * has one of its own for its own text, and start-up and sign-out for their questions.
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
      // The dialog is gone before the screen moves.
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
