import { useCallback, useEffect, useLayoutEffect } from "react";
import { useParams, useSetParams } from "../../core/navigation";
import { chosenProjectId } from "../../core/project";
import { useSingleRun } from "../../core/running";
import { type Thunk, useAppDispatch } from "../../core/state";
import { isProfileSubmitted, needsMentorProfile, typeformMentorData } from "../../matching/data";
import { reloadProject } from "../../messaging/data";
import { getHomePage } from "../project/homePage";

/** Retries if the first attempt failed: the choice of the home screen depends on it. */
const learnMentorProfile: Thunk<Promise<unknown>> = async (dispatch, getState) => {
  const isMissing = needsMentorProfile(getState()) && isProfileSubmitted(getState()) === undefined;
  if (isMissing) await dispatch(typeformMentorData());
};

interface HomeReload {
  /** Loads the screen's own content. By default the project's page. Must be memoised. */
  load?: (() => Thunk<Promise<unknown>>) | null;
  /** Offer a match again to users who have declined all mentors. */
  offersMatch?: boolean;
  /** Also reload when the screen opens. */
  atOnce?: boolean;
}

/**
 * Pull to refresh for all home screens: `<ScrollPage {...useHomeReload()}>` or `MomentPage`. The route parameter
 * `const: 1` starts one reload. A reload continues if another home screen replaces this one.
 */
export function useHomeReload({ load = getHomePage, offersMatch = false, atOnce = false }: HomeReload = {}) {
  const dispatch = useAppDispatch();
  const setParams = useSetParams<"LandingPage">();
  const params = useParams<"LandingPage">();
  const onReload = useCallback(async () => {
    if (offersMatch && (await chosenProjectId())) setParams({ match: null });
    // Each request reports its own errors.
    await dispatch(reloadProject(learnMentorProfile, ...(load ? [load()] : []))).catch(() => undefined);
  }, [dispatch, setParams, load, offersMatch]);
  const [run, reloading] = useSingleRun(onReload);

  const isAsked = params.const === 1;
  // Layout effect, to avoid a flicker: resetting the parameter may bring back a skipped survey at once.
  useLayoutEffect(() => {
    if (!isAsked) return;
    setParams({ const: 0 });
    run();
  }, [isAsked, setParams, run]);
  useEffect(() => {
    if (atOnce) run();
  }, [atOnce, run]);
  return { onReload, reloading };
}
