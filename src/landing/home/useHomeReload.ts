import { useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useLayoutEffect } from "react";
import { useParams } from "../../core/navigation";
import { chosenProjectId } from "../../core/project";
import { useSingleRun } from "../../core/running";
import { type Thunk, useAppDispatch } from "../../core/state";
import { isProfileSubmitted, needsMentorProfile, typeformMentorData } from "../../matching/data";
import { reloadProject } from "../../messaging/data";
import { getHomePage } from "../project/homePage";

/** Whether a mentor has a profile to write decides about the home. It may have been impossible to learn at first. */
const learnMentorProfile: Thunk<Promise<unknown>> = async (dispatch, getState) => {
  const isMissing = needsMentorProfile(getState()) && isProfileSubmitted(getState()) === undefined;
  if (isMissing) await dispatch(typeformMentorData());
};

interface HomeReload {
  /** What the home itself shows, where that isn't the project's page. Keep it stable. */
  load?: (() => Thunk<Promise<unknown>>) | null;
  /** Whoever has turned down all mentors is asked again. */
  offersMatch?: boolean;
  /** Loads as soon as the home appears, too. */
  atOnce?: boolean;
}

/**
 * How every home is loaded anew: `<ScrollPage {...useHomeReload()}>`, or `MomentPage`. A pull starts it, and
 * `const` 1 in the route's parameters, once; it goes on when another home takes the place meanwhile.
 */
export function useHomeReload({ load = getHomePage, offersMatch = false, atOnce = false }: HomeReload = {}) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const params = useParams<"LandingPage">();
  const onReload = useCallback(async () => {
    if (offersMatch && (await chosenProjectId())) navigation.setParams({ match: null } as never);
    // Each load tells of its failure by itself.
    await dispatch(reloadProject(learnMentorProfile, ...(load ? [load()] : []))).catch(() => undefined);
  }, [dispatch, navigation, load, offersMatch]);
  const [run, reloading] = useSingleRun(onReload);

  const isAsked = params.const === 1;
  // Before anything is drawn: the surveys that were passed over may come back at once.
  useLayoutEffect(() => {
    if (!isAsked) return;
    navigation.setParams({ const: 0 } as never);
    run();
  }, [isAsked, navigation, run]);
  useEffect(() => {
    if (atOnce) run();
  }, [atOnce, run]);
  return { onReload, reloading };
}
