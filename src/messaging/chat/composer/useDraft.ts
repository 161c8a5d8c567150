import { useCallback, useEffect, useRef, useState } from "react";
import { useAppDispatch, useAppSelector } from "../../../core/state";
import { watchAppState } from "../../../platform/appState";
import { keptText, preserveMessageText } from "../../keptTexts/keptTexts";
import { withArticles } from "./articleLinks";

/** The text being written. It is kept for its channel, whatever becomes of the screen or the app. */
export function useDraft(channelId: number) {
  const dispatch = useAppDispatch();
  const keptBefore = useAppSelector(keptText(channelId));
  const [text, setText] = useState(keptBefore);
  const latest = useRef(text);
  useEffect(() => {
    latest.current = text;
  });

  // The store won't do to compare with: a change of projects empties it before this screen is gone.
  const kept = useRef(text);
  const keep = useCallback(
    (message = latest.current) => {
      if (message === kept.current) return;
      kept.current = message;
      dispatch(preserveMessageText({ channelId, message }));
    },
    [dispatch, channelId],
  );
  useEffect(() => {
    const stopWatching = watchAppState((inForeground) => inForeground || keep());
    return () => {
      stopWatching();
      keep();
    };
  }, [keep]);

  const articles = useAppSelector((state) => state.orvellKnowledgeReducer.copiedLink);
  const merged = useRef(articles);
  useEffect(() => {
    const before = merged.current;
    merged.current = articles;
    // Emptied, the list has gone out with a message.
    if (articles && articles !== before) setText((written) => withArticles(written, before, articles));
  }, [articles]);

  const clear = () => {
    setText("");
    keep("");
  };
  return { text, setText, keep: () => keep(), clear };
}
