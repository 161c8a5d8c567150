import { checkNetwork, isOnline } from "../../core/connectivity";
import { errorHandler } from "../../core/messages";
import { pause, within } from "../../core/running";
import type { Thunk } from "../../core/state";
import { watchAppState } from "../../platform/appState";
import type { ConnectivityRecord } from "../../platform/connectivity";
import { displayChannelItems, getChannelsName } from "../channels/channelItems";
import { countNotifications } from "../notifications/notificationList";
import { outbox } from "../outbox/outbox";
import { socketConnect, socketReconnect } from "../socket/connection";
import { sendAllTexts, sendTexts } from "./sendMessage";

/** Connects to receive live unread counts for the drawer and the bell. */
export const countLive =
  (projectId: number, { tellsFailure }: { tellsFailure: boolean }): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { stay } = getState();
    dispatch(countNotifications());
    try {
      await dispatch(socketConnect(projectId));
    } catch (reason) {
      // Don't report the error if the user is offline, has signed out or has switched projects.
      const isNews = isOnline(getState()) && getState().stay === stay;
      if (tellsFailure && isNews) dispatch(errorHandler(String(reason)));
    }
  };

let wasOnline = false;

/** Call this for every connectivity change. Coming back online reconnects and sends the waiting texts. */
export const networkChanged =
  (record: ConnectivityRecord): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(checkNetwork(record));
    const items = getChannelsName(getState());
    if (items) dispatch(displayChannelItems(items));
    const cameOnline = record.isConnected === true && !wasOnline;
    wasOnline = record.isConnected === true;
    if (!cameOnline) return;
    socketReconnect();
    await dispatch(sendAllTexts());
  };

// In milliseconds. After a longer time in the background the connection may be dead without the app noticing.
const shortSleep = 5000;

/** Reconnects when the app returns to the foreground. Returns the cleanup function. */
export const watchForeground = (): Thunk<() => void> => (dispatch) => {
  let leftAt = Number.POSITIVE_INFINITY;
  return watchAppState((inForeground) => {
    if (inForeground && Date.now() - leftAt > shortSleep) {
      socketReconnect();
      dispatch(sendAllTexts());
    }
    leftAt = inForeground ? Number.POSITIVE_INFINITY : Date.now();
  });
};

const longestWait = 10_000;

/** Last attempt to send before a sign-out. Resolves to the number of unsent texts, which the sign-out would delete. */
export const sendBeforeSignOut = (): Thunk<Promise<number>> => async (dispatch, getState) => {
  const end = Date.now() + longestWait;
  while (Date.now() < end && (await within((end - Date.now()) / 1000, dispatch(sendTexts()))))
    await pause(0.2);
  return outbox(getState()).length;
};
