import type { Socket } from "phoenix";
import { logEventForAnalytics } from "../../core/analytics";
import { dictionary, number, record } from "../../core/incoming";
import type { Thunk } from "../../core/state";
import { showUnreadCounts } from "../channels/channelItems";
import { reloadProject } from "../channels/reloadProject";
import { isVisited } from "../socket/visitChannel";
import { countNotifications, showNotificationCount } from "./notificationList";

const notificationCount = record("notification count", { record_count: number });

/** Keeps the unread counts up to date while connected. */
export const joinNotifications =
  (socket: Socket, sessionId: string): Thunk =>
  (dispatch) => {
    const topic = socket.channel(`notification:${sessionId}`, {});
    // Unknown before the first update, which lists the channels of all projects.
    let conversations: Set<string> | undefined;
    topic.on("update", (payload: unknown) => {
      const counts = dictionary(number)(payload) ?? {};
      logEventForAnalytics("message_received");
      const ids = Object.keys(counts);
      // An unknown channel: a new match has written, or a group was created.
      const isNew = conversations && ids.some((id) => !conversations?.has(id));
      conversations = new Set([...(conversations ?? []), ...ids]);
      if (isNew) dispatch(reloadProject()).catch(() => undefined);
      // The app's own visits to a channel reset the server's count, though the user hasn't read anything.
      dispatch(showUnreadCounts(Object.fromEntries(Object.entries(counts).filter(([id]) => !isVisited(id)))));
    });
    topic.on("user_notification", (payload: unknown) => {
      const unread = notificationCount(payload)?.record_count;
      if (unread === undefined) return;
      dispatch(showNotificationCount(unread));
      // The number may be that of another project: ask for this one's, or the bell shows news that no list has.
      dispatch(countNotifications()).catch(() => undefined);
    });
    topic.join();
  };
