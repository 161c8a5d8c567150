import { useCallback, useEffect, useState } from "react";
import { isOnline } from "../../core/connectivity";
import { useSingleRun } from "../../core/running";
import { type Thunk, useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { useToday } from "../../core/useToday";
import { useHomeReload } from "./useHomeReload";

/**
 * Loads the content of a home screen: at first, when the phone comes online, when the language or the date changes, and
 * on each reload. `failed` matters only if no earlier content is cached.
 */
export function useHomeContent(load: () => Thunk<Promise<unknown>>, options: { offersMatch?: boolean } = {}) {
  const dispatch = useAppDispatch();
  const online = useAppSelector(isOnline);
  const language = useLanguage();
  const day = useToday();
  const [outcome, setOutcome] = useState<"loaded" | "failed">();
  const watched = useCallback(
    (): Thunk<Promise<void>> => async (dispatch) => {
      const spoken = Strings.getLanguage();
      const outcome = await dispatch(load()).then(
        () => "loaded" as const,
        () => "failed" as const,
      );
      // Stale response: the language was changed during the request.
      if (Strings.getLanguage() !== spoken) return dispatch(watched());
      setOutcome(outcome);
    },
    [load],
  );
  const [open] = useSingleRun(() => dispatch(watched()));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the content depends on the language and the date
  useEffect(() => {
    if (online) open();
  }, [online, language, day, open]);
  const reload = useHomeReload({ load: watched, ...options });
  // Reloads the project, too: without it, every request for content fails.
  const [retry] = useSingleRun(reload.onReload);
  const isLoaded = outcome === "loaded";
  const failed = outcome === "failed" || (!online && !isLoaded);
  return { reload, isLoaded, failed, retry };
}
export type HomeContent = ReturnType<typeof useHomeContent>;
