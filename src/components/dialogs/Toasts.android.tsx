import { useEffect, useState } from "react";
import { ToastAndroid } from "react-native";
import { onToast } from "../../core/messages";
import { Strings, useLanguage } from "../../core/texts";
import { Dialog } from "./Dialog";

/** In characters: two lines on a small phone. Android cuts off longer toasts. */
const longestToast = 70;

/** Uses Android's native toasts. Longer texts appear in a dialog. */
export function Toasts() {
  useLanguage();
  const [notice, setNotice] = useState("");
  useEffect(
    () =>
      onToast(({ text, long }) => {
        if (text.length > longestToast) setNotice((unread) => (unread ? `${unread}\n\n${text}` : text));
        else ToastAndroid.show(text, long ? ToastAndroid.LONG : ToastAndroid.SHORT);
      }),
    [],
  );
  const close = () => setNotice("");
  return (
    <Dialog
      visible={notice !== ""}
      title={Strings.PROFILE_SCREEN.INFORMATION}
      text={notice}
      buttons={[{ text: Strings.ALERT_MESSAGES.DISMISS, onPress: close }]}
      onBack={close}
      above
    />
  );
}
