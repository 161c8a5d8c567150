import { useCallback, useEffect, useRef } from "react";
import { useAppDispatch, useAppSelector } from "../../../core/state";
import { pickedArticles } from "../../../knowledge/data";
import { watchAppState } from "../../../platform/appState";
import { keptText, preserveMessageText, savePreservedMessageText } from "../../keptTexts/keptTexts";
import { articlesPicked } from "./articleLinks";

/** The text being written. It is kept for its channel, whatever becomes of the screen or the app. */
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

  const articles = useAppSelector(pickedArticles);
  const merged = useRef(articles);
  useEffect(() => {
    dispatch(articlesPicked(channelId, merged.current, articles));
    merged.current = articles;
  }, [dispatch, channelId, articles]);

  const clear = () => {
    setText("");
    keep();
  };
  return { text, setText, keep, clear };
}
