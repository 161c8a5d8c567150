import { useCallback, useEffect, useState } from "react";
import { emitter } from "../../../core/events";
import { navigationRef, useBackPress } from "../../../core/navigation";
import { userId } from "../../../core/project";
import { type Thunk, useAppDispatch } from "../../../core/state";
import { currentChannel } from "../../messages/channelMessage";
import type { ChatMessage } from "../../records";
import { isReportable, type Press, withPressed } from "./reportable";

const none: readonly ChatMessage[] = [];

const mayReport =
  (message: ChatMessage): Thunk<boolean> =>
  (_, getState) => {
    const channel = currentChannel(getState());
    return !!channel && isReportable(message, channel, userId(getState()));
  };

const openReport = (messagePayload: ChatMessage | undefined) =>
  navigationRef.navigate("ReportMessageScreen", { messagePayload });

export function useReportChoice() {
  const dispatch = useAppDispatch();
  const [chosen, setChosen] = useState(none);
  const clear = useCallback(() => setChosen(none), []);

  const press = useCallback(
    (kind: Press, message: ChatMessage) => {
      if (dispatch(mayReport(message))) setChosen((before) => withPressed(before, kind, message));
    },
    [dispatch],
  );
  const onPress = useCallback(
    (message: ChatMessage, byKey: boolean) => press(byKey ? "key" : "singlePress", message),
    [press],
  );
  const onLongPress = useCallback((message: ChatMessage) => press("longPress", message), [press]);

  const [first] = chosen;
  const report = useCallback(() => openReport(first), [first]);
  const onReport = useCallback(
    (message: ChatMessage) => void (dispatch(mayReport(message)) && openReport(message)),
    [dispatch],
  );
  useEffect(() => emitter.on("resetReportModeration", clear), [clear]);
  // The back button clears the selection and never leaves the chat: only the menu does.
  useBackPress(() => {
    clear();
    return true;
  });
  return { chosen, clear, report, onPress, onLongPress, onReport };
}
