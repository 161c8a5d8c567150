import { useState } from "react";
import { errorHandler, showToast } from "../../core/messages";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { Button } from "../controls/Button";
import { AlertDialog } from "../dialogs/AlertDialog";

export function DialogSection() {
  const dispatch = useAppDispatch();
  const [asking, setAsking] = useState(false);
  const close = () => setAsking(false);
  return (
    <>
      <Button onPress={() => dispatch(errorHandler(Strings.NETWORK_ERROR))}>Message</Button>
      <Button onPress={() => setAsking(true)}>Question</Button>
      <Button onPress={() => showToast(Strings.APP_NOTICES.STORAGE_FULL, { long: true })}>Toast</Button>
      <AlertDialog />
      <AlertDialog
        route="LogOut"
        content={Strings.ALERT_MESSAGES.LOGOUT_CONFIRMATION}
        isVisible={asking}
        handleSubmit={close}
        handleDismiss={close}
      />
    </>
  );
}
