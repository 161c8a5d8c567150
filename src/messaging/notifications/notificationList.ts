import { ApiClient, type ListDocument, type RecordDocument, recordCount, requestBody } from "../../core/http";
import { remoteList } from "../../core/lists";
import { knownProjectId } from "../../core/project";
import { remoteAction, remoteCases, type Slice, sliceReducer, type Tools } from "../../core/remote";
import type { RootState, Thunk } from "../../core/state";
import type { Notification } from "../records";

const path = "user_notifications";

async function unreadPage(page: string, tools: Pick<Tools, "getState">) {
  const projectId = await knownProjectId(tools);
  return ApiClient.httpGet<ListDocument<Notification>>(
    `${path}?filter[project_id]=${encodeURIComponent(projectId)}&filter[is_read]=false&${page}`,
  );
}

export const getUserNotification = remoteList("USER_NOTIFICATION", {
  call: (_: undefined, { page, ...tools }) => unreadPage(page, tools),
  pageSize: 15,
  belongs: ({ is_read }) => is_read === false,
});

/** Requests a page of one entry, only for the total count. */
export const countNotifications = remoteAction("USER_NOTIFICATION_COUNT", {
  call: (_: undefined, tools) => unreadPage("page[number]=1&page[size]=1", tools),
  members: (list) => ({ unread: recordCount(list) }),
});

const updateUserNotification = remoteAction("UPDATE_USER_NOTIFICATION", {
  call: (id: string) =>
    ApiClient.httpPut<RecordDocument<Notification>>(`${path}/${encodeURIComponent(id)}`, {
      // The server requires the id in both places.
      ...requestBody("user_notifications", { is_read: true }, id),
      id,
    }),
  members: (_, id) => ({ records: [{ type: "user_notifications", id, attributes: { is_read: true } }] }),
});

/**
 * Marks a notification as read. After a failure the list is reloaded: the request may have arrived, or the notification
 * may no longer exist.
 */
export const dismissNotification =
  (id: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(updateUserNotification(id)).catch(() =>
      dispatch(getUserNotification()).catch(() => undefined),
    );
    await dispatch(countNotifications()).catch(() => undefined);
  };

export const notificationReducer: Slice<{ fetching: boolean; unread: number | null }> = sliceReducer(
  { fetching: false, unread: null },
  {
    ...remoteCases(countNotifications),
    DISPLAY_NOTIFICATION_COUNT: ({ unread }: { unread: number }) => ({ unread }),
  },
);

/** The count on the bell. Null until it is known. */
export const unreadNotifications = ({ getNotificationReducer }: RootState) => getNotificationReducer.unread;
/** Sets the count from a live update. */
export const showNotificationCount =
  (unread: number): Thunk =>
  (dispatch) => {
    dispatch({ type: "DISPLAY_NOTIFICATION_COUNT", unread });
  };
