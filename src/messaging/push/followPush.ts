import { loadBadges } from "../../achievements/data";
import { isCallShown } from "../../calls/data";
import { isOnline } from "../../core/connectivity";
import { emitter } from "../../core/events";
import { Abandoned } from "../../core/http";
import { checkData, routeNameOfScreens } from "../../core/menteeMentor";
import { errorHandler, showToast } from "../../core/messages";
import { openInDrawer, resetStackAndNavigate, type Way } from "../../core/navigation";
import {
  currentProject,
  getSelectedProject,
  getUserDetails,
  isMentee,
  membership,
  mustDoSurvey,
  projectFlag,
  switchProject,
} from "../../core/project";
import { isSignedIn } from "../../core/session/authorization";
import type { Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";
import { Strings } from "../../core/texts";
import type { PushNotification } from "../../platform/push";
import { channelsUser, fetchChannel } from "../channels/channelDocuments";
import { getChannelsName } from "../channels/channelItems";
import { reloadProject } from "../channels/reloadProject";
import { isChannelOpen } from "../channels/selection";
import { loadAnnounced } from "../conversation/history";
import { closeChannel, openChannel } from "../conversation/openChannel";
import { anotherOpened } from "../conversation/stillThere";
import { decide, type Situation } from "./decide";
import { readPush } from "./readPush";

/** On a cold start, goes through the start-up screen, which then redirects to the route. */
async function show(...way: Way<"Message" | "achievement">) {
  const startUp = await deviceStorage.read("DataLoaded");
  if (startUp?.DataLoaded) openInDrawer(way);
  else resetStackAndNavigate("SplashScreen", { redirectTo: way[0] });
}

/** The notification tapped last. An earlier one that is still switching projects gives way to it. */
let latest: PushNotification | undefined;

/** While a project is loading, for example after a switch, a tapped notification would be ignored. */
const loadConversations = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const isLoaded = membership(getState()) && getChannelsName(getState())?.length;
  if (!isLoaded && (await isSignedIn())) await dispatch(reloadProject()).catch(() => undefined);
};

export const followPush =
  (notification: PushNotification, { hasSwitched = false } = {}): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (notification.wasTapped && !hasSwitched) {
      latest = notification;
      await dispatch(loadConversations());
      if (latest !== notification) return;
    }
    const state = getState();
    if (!membership(state)) return;
    const push = readPush(notification);
    const situation: Situation = {
      channels: getChannelsName(state),
      projectId: await deviceStorage.read("PROJECT_ID"),
      isActedOn: notification.wasTapped,
      isOnline: isOnline(state),
      mustDoSurvey: mustDoSurvey(state),
      collectsBadges: isMentee(state) && projectFlag("gamification_enabled")(state),
      isCalling: isCallShown(state),
      hasSwitched,
    };
    const decision = decide(push, situation);

    switch (decision.step) {
      case "open channel":
        if (isChannelOpen(getState(), decision.channel.channelId)) {
          dispatch(loadAnnounced());
          await show("Message");
          emitter.emit("messageAnnounced");
        } else dispatch(openChannel(decision.channel, { afterwards: (header) => show("Message", header) }));
        break;
      case "say where it came": {
        const text = `You've received a new message on ${decision.projectName} project. Please switch to read it`;
        dispatch(errorHandler(text, "Notice"));
        break;
      }
      case "ask for survey":
        dispatch(errorHandler(Strings.OPEN_SURVEY_INCOMPLETE));
        resetStackAndNavigate("SplashScreen", { redirectTo: "LandingPage" });
        break;
      case "reload badges":
        dispatch(loadBadges());
        if (decision.thenShow) await dispatch(showBadges());
        break;
      case "switch project":
        if (push?.kind !== "message") break;
        await dispatch(goToProject(push.projectId, push.channelId, () => latest === notification));
        await dispatch(followPush(notification, { hasSwitched: true }));
    }
  };

const showBadges = (): Thunk<Promise<void>> => async (dispatch) => {
  dispatch(checkData(true));
  dispatch(routeNameOfScreens("achievement"));
  await show("achievement");
  dispatch(closeChannel());
};

/**
 * Switches to the notification's project. Rejects if any step fails, or if the user opens another conversation or
 * notification meanwhile.
 */
const goToProject =
  (projectId: number, channelId: number, isLatest: () => boolean): Thunk<Promise<void>> =>
  async (dispatch) => {
    const hasGoneOn = dispatch(anotherOpened());
    const endIfGoneOn = () => {
      if (hasGoneOn() || !isLatest()) throw new Abandoned("The user has gone on");
    };
    const project = (await dispatch(currentProject(projectId))).data;
    endIfGoneOn();
    await dispatch(switchProject(project ?? {}));
    showToast(Strings.VALIDATION_MESSAGES.SWITCHING_TO_OTHER_PROJECT, { long: true });
    await dispatch(fetchChannel(channelId));
    await dispatch(getUserDetails());
    await dispatch(getSelectedProject(projectId));
    await dispatch(channelsUser());
    endIfGoneOn();
    resetStackAndNavigate("DrawerNavigator");
  };
