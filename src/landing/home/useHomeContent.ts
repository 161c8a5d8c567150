import { useCallback, useEffect, useState } from "react";
import { isOnline } from "../../core/connectivity";
import { useSingleRun } from "../../core/running";
import { type Thunk, useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { useToday } from "../../core/useToday";
import { useHomeReload } from "./useHomeReload";

/**
 * What a home shows of its own. It is loaded when the home comes up, when the phone is online again or speaks
 * another language, on another day, and with every reload. `failed` matters only where nothing is known from before.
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
      // The user may have chosen another language while it was on its way.
      if (Strings.getLanguage() !== spoken) return dispatch(watched());
      setOutcome(outcome);
    },
    [load],
  );
  const [retry] = useSingleRun(() => dispatch(watched()));
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is written in the user's language, and for the day
  useEffect(() => {
    if (online) retry();
  }, [online, language, day, retry]);
  const isLoaded = outcome === "loaded";
  const failed = outcome === "failed" || (!online && !isLoaded);
  return { reload: useHomeReload({ load: watched, ...options }), isLoaded, failed, retry };
}
export type HomeContent = ReturnType<typeof useHomeContent>;
