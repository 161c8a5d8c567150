import { isOnline } from "../../core/connectivity";
import { checkData, routeNameOfScreens } from "../../core/menteeMentor";
import { errorHandler } from "../../core/messages";
import { navigateToScreen, navigationRef } from "../../core/navigation";
import { getProfileDetail, mustDoSurvey, refreshProject } from "../../core/project";
import { mayBeIgnored } from "../../core/remote";
import type { Thunk } from "../../core/state";
import { type SideMenuElement, Strings } from "../../core/texts";
import { activeExperts, expertWord, getAskGraduateDetail } from "../../knowledge/data";
import {
  type ChannelItem,
  closeChannel,
  currentChannel,
  openChannel,
  selectedChannelItemIndex,
} from "../../messaging/data";
import { loads } from "./entries";

/** Every use of the menu is an occasion to learn what changed in the project. */
export const learnOfChanges = (): Thunk => (dispatch, getState) =>
  afterwards(() => {
    if (isOnline(getState())) mayBeIgnored(dispatch(refreshProject()));
  });

/** Once the menu has begun to slide away: it doesn't wait. */
const meanwhile = (step: () => void) => void requestAnimationFrame(() => setTimeout(step));
/** For what nobody waits for: the new screen is drawn before. */
const afterwards = (step: () => void) => void setTimeout(step, 50);

/** Opens an entry's screen, and right after it loads what it shows. */
export const openEntry =
  (entry: SideMenuElement): Thunk =>
  (dispatch, getState) => {
    const { id, route } = entry;
    // Headings and what the menu does itself.
    if (route === "" || route === "Channels" || route === "LogOut" || route === "AskTheGuruScreen") return;
    if (id === "assignments" && mustDoSurvey(getState())) {
      dispatch(errorHandler(Strings.OPEN_SURVEY_IN_ASSIGNMENT));
      return;
    }
    // Whoever found no mentor the last time can look again from home.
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

/** The screen needs to know the project's word for its experts, and whether one can be asked. */
export const openExperts = (): Thunk<Promise<void>> => async (dispatch) => {
  dispatch(getProfileDetail.inBackground());
  const settings = await dispatch(getAskGraduateDetail());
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
    // The chat itself loads what it shows.
    meanwhile(() => {
      // Whatever was pressed before is open by now.
      const isOpen =
        selectedChannelItemIndex(getState()) >= 0 &&
        currentChannel(getState())?.channelId === channel.channelId;
      if (isOpen && navigationRef.currentRoute()?.name === "Message") return;
      dispatch(routeNameOfScreens("Message"));
      dispatch(openChannel(channel));
      afterwards(() => dispatch(getProfileDetail.inBackground()));
    });
  };
