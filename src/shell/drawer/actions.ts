import { isOnline } from "../../core/connectivity";
import { errorEntries, isNoReply } from "../../core/http";
import { checkData, routeNameOfScreens } from "../../core/menteeMentor";
import { errorHandler } from "../../core/messages";
import { navigateToScreen, navigationRef } from "../../core/navigation";
import { getProfileDetail, mustDoSurvey, refreshProject } from "../../core/project";
import { mayBeIgnored } from "../../core/remote";
import { briefly } from "../../core/running";
import type { Thunk } from "../../core/state";
import { type SideMenuElement, Strings } from "../../core/texts";
import { activeExperts, expertSettings, expertWord, getAskGraduateDetail } from "../../knowledge/data";
import { type ChannelItem, closeChannel, isChannelOpen, openChannel, stillThere } from "../../messaging/data";
import { loads } from "./entries";

/** Refreshes the project in the background each time that the menu is used. */
export const learnOfChanges = (): Thunk => (dispatch, getState) =>
  afterwards(() => {
    if (isOnline(getState())) mayBeIgnored(dispatch(refreshProject()));
  });

/** Runs after the drawer's closing animation has started, so that the work doesn't delay it. */
const meanwhile = (step: () => void) => void requestAnimationFrame(() => setTimeout(step));
/** For background requests: runs after the new screen has rendered. */
const afterwards = (step: () => void) => void setTimeout(step, 50);

/** Navigates first and loads the screen's data right after. */
export const openEntry =
  (entry: SideMenuElement): Thunk =>
  (dispatch, getState) => {
    const { id, route } = entry;
    // Headings, and entries that the menu handles itself.
    if (route === "" || route === "Channels" || route === "LogOut" || route === "AskTheGuruScreen") return;
    if (id === "assignments" && mustDoSurvey(getState())) {
      dispatch(errorHandler(Strings.OPEN_SURVEY_IN_ASSIGNMENT));
      return;
    }
    // Resets `match`, so that mentees who found no mentor last time can search again from home.
    if (id === "home") navigationRef.navigate("LandingPage", { match: null });
    else navigateToScreen(route);
    meanwhile(() => {
      dispatch(routeNameOfScreens(route));
      if (id === "myAchievement") dispatch(checkData(true));
      dispatch(closeChannel());
      dispatch(getProfileDetail.inBackground());
      const load = loads[id];
      if (load) Promise.resolve(dispatch(load())).catch(() => undefined);
    });
  };

/** Without words for the user nothing is told while cached settings exist, and the press would seem dead. */
const unlessTold = (reason: unknown) => {
  if (!isNoReply(reason) && errorEntries(reason).length > 0) throw reason;
};

/**
 * Loads the settings first: the screen needs the project's word for its experts and whether one is available. Cached ones
 * will do if the server doesn't answer soon.
 */
export const openExperts = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const isThere = dispatch(stillThere());
  dispatch(getProfileDetail.inBackground());
  const held = expertSettings(getState());
  const loading = dispatch(getAskGraduateDetail());
  const settings = held ? ((await briefly(loading.catch(unlessTold))) ?? held) : await loading;
  if (!isThere()) return;
  dispatch(routeNameOfScreens("AskTheGuruScreen"));
  dispatch(closeChannel());
  navigationRef.navigate("AskTheGuruScreen", {
    expertTitle: expertWord(settings) ?? Strings.ASK_THE_GURU_SCREEN.GRADUATE,
    expertIsAvailable: activeExperts(settings).length > 0,
  });
};

export const openConversation =
  (channel: ChannelItem): Thunk =>
  (dispatch, getState) => {
    if (mustDoSurvey(getState())) {
      dispatch(errorHandler(Strings.OPEN_SURVEY_INCOMPLETE));
      return;
    }
    // The chat loads its own data.
    meanwhile(() => {
      // Checked only now: an earlier press may have opened this conversation meanwhile.
      const isOpen = isChannelOpen(getState(), channel.channelId);
      if (isOpen && navigationRef.currentRoute()?.name === "Message") return;
      dispatch(routeNameOfScreens("Message"));
      dispatch(openChannel(channel));
      afterwards(() => dispatch(getProfileDetail.inBackground()));
    });
  };
