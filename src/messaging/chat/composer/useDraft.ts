import { useCallback, useEffect } from "react";
import { useAppDispatch, useAppSelector } from "../../../core/state";
import { watchAppState } from "../../../platform/appState";
import { keptText, preserveMessageText, savePreservedMessageText } from "../../keptTexts/keptTexts";

/** The draft of a channel. It survives leaving the screen and restarting the app. */
export function useDraft(channelId: number) {
  const dispatch = useAppDispatch();
  const text = useAppSelector(keptText(channelId));
  const setText = (message: string) => dispatch(preserveMessageText({ channelId, message }));

  const keep = useCallback(() => void dispatch(savePreservedMessageText()), [dispatch]);
  useEffect(() => {
    const stopWatching = watchAppState((inForeground) => inForeground || keep());
    return () => {
      stopWatching();
      keep();
    };
  }, [keep]);
  // Debounced save while typing, in case the app crashes.
  useEffect(() => {
    const timer = text ? setTimeout(keep, 500) : undefined;
    return () => clearTimeout(timer);
  }, [text, keep]);

  const clear = () => {
    setText("");
    keep();
  };
  return { text, setText, keep, clear };
}
