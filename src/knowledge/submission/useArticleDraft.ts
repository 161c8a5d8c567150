import { useCallback, useEffect, useRef, useState } from "react";
import { projectRecord } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { useWritten } from "../../core/written";
import { draftOf, emptyDraft } from "./draft";
import { getMyPostedArticle } from "./ownArticles";

/** The draft of a new article or, with `id`, of one of the user's own, which is loaded first. */
export function useArticleDraft(id: string | undefined) {
  const dispatch = useAppDispatch();
  const project = useAppSelector(projectRecord)?.id;
  const [initial, setInitial] = useState(emptyDraft);
  const name = id ? `article ${id}` : `article in ${project}`;
  const written = useWritten(name, initial);
  const [state, setState] = useState<"loading" | "failed" | "ready">(
    id && !written.isChanged ? "loading" : "ready",
  );
  const load = useCallback(async () => {
    if (!id) return;
    setState("loading");
    const loaded = await dispatch(getMyPostedArticle(id)).catch(() => null);
    if (loaded) setInitial(draftOf(loaded));
    setState(loaded ? "ready" : "failed");
  }, [dispatch, id]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what has been changed here already needs nothing else
  useEffect(() => {
    if (state === "loading") load();
  }, []);

  const isHere = useRef(true);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);
  return {
    ...written,
    state,
    load,
    /** False once the user has left or opened another article. */
    isHere: () => isHere.current,
    /** Resets the form for the next article. */
    begin: () => setInitial(emptyDraft()),
    /** React key: another article remounts the form, which then starts at the top. */
    key: initial.sections[0]?.key,
  };
}
export type OpenArticle = ReturnType<typeof useArticleDraft>;
