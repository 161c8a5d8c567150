import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { isOnline } from "../core/connectivity";
import { errorHandler, showToast } from "../core/messages";
import { useParams } from "../core/navigation";
import { getProfileDetail, getProjectUser, type HomeParams, membership } from "../core/project";
import { useAppDispatch, useAppSelector } from "../core/state";
import { Strings, useLanguage } from "../core/texts";
import { needsMentorProfile, typeformMentorData } from "../matching/data";
import { countNotifications, socketConnect } from "../messaging/data";
import { chooseHome } from "./home/chooseHome";
import { homes } from "./home/homes";

/** The home of everybody who is signed in: one of `homes`, chosen anew whenever something changes. */
export function LandingScreen() {
  useLanguage();
  useLiveCounts();
  useFreshMembership();
  useMentorProfile();
  const params = useParams<HomeParams>();
  useThanksForSurvey(params);
  const Home = homes[useAppSelector((state) => chooseHome(state, params))]();
  return <Home />;
}

/** Unread messages and notifications are counted live from here on, for the drawer and the bell. */
function useLiveCounts() {
  const dispatch = useAppDispatch();
  const online = useAppSelector(isOnline);
  const projectId = useAppSelector((state) => membership(state)?.attributes?.project_id);
  useEffect(() => {
    if (!online || projectId === undefined) return;
    dispatch(countNotifications());
    dispatch(socketConnect(projectId)).catch((reason) => dispatch(errorHandler(String(reason))));
  }, [dispatch, online, projectId]);
}

/** What the phone has kept may be out of date, the right to be here as well. */
function useFreshMembership() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(getProfileDetail());
    dispatch(getProjectUser());
  }, [dispatch]);
}

/** Whether a mentor's profile is still to be written decides about the home. */
function useMentorProfile() {
  const dispatch = useAppDispatch();
  const isNeeded = useAppSelector(needsMentorProfile);
  useEffect(() => {
    if (isNeeded) dispatch(typeformMentorData());
  }, [dispatch, isNeeded]);
}

/** Whoever comes back from a survey is thanked once, if it is complete. */
function useThanksForSurvey({ backPress }: Partial<HomeParams>) {
  const navigation = useNavigation();
  const isDone = useAppSelector((state) => membership(state)?.attributes?.survey_state === "completed");
  const isDue = isDone && backPress === true;
  useEffect(() => {
    if (!isDue) return;
    showToast(Strings.TOAST_MESSAGES.SURVEY_COMPLETED_SUCCESSFULLY);
    navigation.setParams({ backPress: false } as never);
  }, [isDue, navigation]);
}
