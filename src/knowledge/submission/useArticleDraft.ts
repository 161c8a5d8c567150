import { useCallback, useEffect, useRef, useState } from "react";
import { confirm } from "../../core/messages";
import { useParams } from "../../core/navigation";
import { useAppDispatch } from "../../core/state";
import { Strings } from "../../core/texts";
import { type Draft, draftOf, emptyDraft, isWritten } from "./draft";
import { getMyPostedArticle } from "./ownArticles";

export interface SubmitArticleParams {
  /** The article to be reworked; a new record for each time that it is asked for. */
  edited: { id: string };
}

/** What stands in the form: a new article, or one of the user's own once it has been loaded. */
export function useArticleDraft() {
  const dispatch = useAppDispatch();
  const { edited } = useParams<SubmitArticleParams>();
  const [draft, change] = useState(emptyDraft);
  const [loading, setLoading] = useState<{ id: string; failed: boolean } | null>(null);
  const latest = useRef(draft);
  useEffect(() => {
    latest.current = draft;
  });

  const load = useCallback(
    async (id: string) => {
      setLoading({ id, failed: false });
      try {
        change(draftOf(await dispatch(getMyPostedArticle(id))));
        setLoading(null);
      } catch {
        setLoading({ id, failed: true });
      }
    },
    [dispatch],
  );
  useEffect(() => {
    if (!edited) return;
    mayBeLost(latest.current).then((may) => void (may && load(edited.id)));
  }, [edited, load]);

  const clear = () => {
    change(emptyDraft());
    setLoading(null);
  };
  return { draft, change, clear, loading, load };
}

/** Nothing unfinished gives way to another article unasked. */
async function mayBeLost(draft: Draft): Promise<boolean> {
  const { LOSE_DRAFT, LOSE_DRAFT_TEXT, LOSE_DRAFT_BUTTON } = Strings.KNOWLEDGE;
  return (
    !isWritten(draft) || confirm({ title: LOSE_DRAFT, text: LOSE_DRAFT_TEXT, confirmText: LOSE_DRAFT_BUTTON })
  );
}
