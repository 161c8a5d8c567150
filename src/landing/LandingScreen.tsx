import { useCallback, useEffect, useRef, useState } from "react";
import { Container, Later, WhenLoaded } from "../components";
import { isOnline } from "../core/connectivity";
import { connectionData } from "../core/menteeMentor";
import { showToast } from "../core/messages";
import { useOnVisit, useParams, useSetParams } from "../core/navigation";
import { getProfileDetail, getProjectUser, type HomeParams, membership } from "../core/project";
import { useAppDispatch, useAppSelector } from "../core/state";
import { Strings, useLanguage } from "../core/texts";
import { isProfileSubmitted, needsMentorProfile, typeformMentorData } from "../matching/data";
import { channelsUser, countLive } from "../messaging/data";
import { chooseHome } from "./home/chooseHome";
import { homes } from "./home/homes";
import { useFarewell } from "./home/useFarewell";

/** Home screen. `chooseHome` picks one of `homes` again whenever the state changes. */
export function LandingScreen() {
  useLanguage();
  const [startsOnline] = useState(useAppSelector(isOnline));
  useFarewell();
  const profile = useMentorProfile();
  const params = useParams<"LandingPage">();
  useThanksForSurvey(params);
  const Home = homes[useAppSelector((state) => chooseHome(state, params))]();
  return (
    <>
      {profile ? (
        <Container>
          <WhenLoaded ready={false} {...profile} />
        </Container>
      ) : (
        <Home />
      )}
      <Later>{() => <Background startsOnline={startsOnline} />}</Later>
    </>
  );
}

/** Background work on every home screen. Starts after the first render. */
function Background({ startsOnline }: { startsOnline: boolean }) {
  useLiveCounts(startsOnline);
  useFreshMembership();
  useFreshConversations();
  return null;
}

function useLiveCounts(startsOnline: boolean) {
  const dispatch = useAppDispatch();
  const online = useAppSelector(isOnline);
  const projectId = useAppSelector((state) => membership(state)?.attributes?.project_id);
  // Report a connection error only if the app started online. After an offline start there are automatic retries.
  const isStart = useRef(startsOnline);
  useEffect(() => {
    const tellsFailure = isStart.current;
    isStart.current = false;
    if (!online || projectId === undefined) return;
    dispatch(countLive(projectId, { tellsFailure }));
    dispatch(connectionData(true));
  }, [dispatch, online, projectId]);
}

/** Reloads the cached membership, which may be stale: the user may have lost access. */
function useFreshMembership() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(getProfileDetail.open());
    dispatch(getProjectUser.open());
  }, [dispatch]);
}

/** Staff can match people while the app is open: the buttons on home must find the present mentor. */
function useFreshConversations() {
  const dispatch = useAppDispatch();
  useOnVisit(useCallback(() => dispatch(channelsUser.open()), [dispatch]));
}

/**
 * Loads whether the mentor's profile is submitted, which decides about the home of mentors without mentees. Returns the
 * loading state until it is known.
 */
function useMentorProfile() {
  const dispatch = useAppDispatch();
  const online = useAppSelector(isOnline);
  const isNeeded = useAppSelector(needsMentorProfile);
  const isOpen = useAppSelector(
    (state) => membership(state)?.attributes?.state !== "matched" && isProfileSubmitted(state) === undefined,
  );
  const [stage, setStage] = useState<"busy" | "failed" | "settled">(online ? "busy" : "settled");
  const load = useCallback(
    () =>
      dispatch(typeformMentorData()).then(
        () => setStage("settled"),
        () => setStage("failed"),
      ),
    [dispatch],
  );
  useEffect(() => {
    if (isNeeded && online) load();
  }, [load, isNeeded, online]);
  if (!isNeeded || !isOpen || !online || stage === "settled") return undefined;
  const onRetry = () => {
    setStage("busy");
    return load();
  };
  return { busy: stage === "busy", failed: Strings.DASHBOARDS.PROFILE_NOT_LOADED, onRetry };
}

/** Thanks the user once after a completed survey. */
function useThanksForSurvey({ backPress }: Partial<HomeParams>) {
  const setParams = useSetParams<"LandingPage">();
  const isDone = useAppSelector((state) => membership(state)?.attributes?.survey_state === "completed");
  const isDue = isDone && backPress === true;
  useEffect(() => {
    if (!isDue) return;
    showToast(Strings.TOAST_MESSAGES.SURVEY_COMPLETED_SUCCESSFULLY);
    setParams({ backPress: false });
  }, [isDue, setParams]);
}
