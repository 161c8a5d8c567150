import { useCallback, useEffect, useRef, useState } from "react";
import { projectRecord } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { useWritten } from "../../core/written";
import { draftOf, emptyDraft } from "./draft";
import { getMyPostedArticle } from "./ownArticles";

/** What stands in the form of a new article, or of one of the user's own: of `id`, which is loaded first. */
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
    /** Not once the user has gone on to another article, which has a form of its own. */
    isHere: () => isHere.current,
    /** Makes room for the next article. */
    begin: () => setInitial(emptyDraft()),
    /** Another one for each article: its form begins at the top. */
    key: initial.sections[0]?.key,
  };
}
export type OpenArticle = ReturnType<typeof useArticleDraft>;
