import { useCallback, useEffect, useRef, useState } from "react";
import { agreesToLose } from "../../core/messages";
import { useAskBeforeLeaving, useParams } from "../../core/navigation";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { type Draft, draftOf, emptyDraft, isWritten } from "./draft";
import { getMyPostedArticle } from "./ownArticles";

/** What stands in the form: a new article, or one of the user's own once it has been loaded. */
export function useArticleDraft() {
  const dispatch = useAppDispatch();
  const { edited } = useParams<"SubmitArticle">();
  const [draft, change] = useState(emptyDraft);
  const [loading, setLoading] = useState<{ id: string; failed: boolean } | null>(null);
  const [start, setStart] = useState(draft);
  const isUnsaved = draft !== start && isWritten(draft);
  const mayLose = useRef(isUnsaved);
  useEffect(() => {
    mayLose.current = isUnsaved;
  });
  useAskBeforeLeaving(isUnsaved, askToLeaveDraft);

  const begin = useCallback((fresh: Draft) => {
    setStart(fresh);
    change(fresh);
    setLoading(null);
  }, []);
  const asked = useRef<object>(undefined);
  const load = useCallback(
    async (id: string) => {
      const request = { id, failed: false };
      asked.current = request;
      setLoading(request);
      const loaded = await dispatch(getMyPostedArticle(id)).catch(() => null);
      // Another one may have been asked for meanwhile.
      if (asked.current !== request) return;
      if (loaded) begin(draftOf(loaded));
      else setLoading({ id, failed: true });
    },
    [dispatch, begin],
  );
  useEffect(() => {
    if (!edited) return;
    const may = mayLose.current ? askToLeaveDraft() : Promise.resolve(true);
    may.then((isFree) => void (isFree && load(edited.id)));
  }, [edited, load]);

  return {
    draft,
    change,
    clear: () => begin(emptyDraft()),
    loading,
    load,
    /** Another one for each article: its form begins at the top. */
    key: start.sections[0]?.key ?? start.id,
  };
}

const askToLeaveDraft = () => agreesToLose(Strings.KNOWLEDGE.LOSE_DRAFT);
