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

/** Unread messages and notifications are counted live from here on, for the drawer and the bell. */
export const countLive =
  (projectId: number, { tellsFailure }: { tellsFailure: boolean }): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { stay } = getState();
    dispatch(countNotifications());
    try {
      await dispatch(socketConnect(projectId));
    } catch (reason) {
      // No news for whoever is offline by now, has signed out, or has gone to another project.
      const isNews = isOnline(getState()) && getState().stay === stay;
      if (tellsFailure && isNews) dispatch(errorHandler(String(reason)));
    }
  };

let wasOnline = false;

/** To be told every connectivity report: coming back online reconnects and sends what was written meanwhile. */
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

// A sleeping app's connection is cut sooner or later, often without its noticing.
const shortSleep = 5000;

/** Reconnects when the app comes back to the foreground; gives the way to stop. */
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

/** Gives the texts a last chance to go out before a sign-out; tells how many are left, which it would delete. */
export const sendBeforeSignOut = (): Thunk<Promise<number>> => async (dispatch, getState) => {
  const end = Date.now() + longestWait;
  while (Date.now() < end && (await within((end - Date.now()) / 1000, dispatch(sendTexts()))))
    await pause(0.2);
  return outbox(getState()).length;
};
