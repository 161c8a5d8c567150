import type { Socket } from "phoenix";
import { logEventForAnalytics } from "../../core/analytics";
import type { Thunk } from "../../core/state";
import { showUnreadCounts } from "../channels/channelItems";
import { isVisited } from "../socket/visitChannel";
import { showNotificationCount } from "./notificationList";

/** Keeps the unread counts of conversations and notifications up to date while the connection lasts. */
export const joinNotifications =
  (socket: Socket, sessionId: string): Thunk =>
  (dispatch) => {
    const topic = socket.channel(`notification:${sessionId}`, {});
    topic.on("update", (counts: Record<string, number>) => {
      logEventForAnalytics("message_received");
      // Its user hasn't read what the app looks into.
      dispatch(showUnreadCounts(Object.fromEntries(Object.entries(counts).filter(([id]) => !isVisited(id)))));
    });
    topic.on("user_notification", ({ record_count }: { record_count: number }) =>
      dispatch(showNotificationCount(record_count)),
    );
    topic.join();
  };
