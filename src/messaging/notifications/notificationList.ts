import { Abandoned, ApiClient, type ListDocument, type RecordDocument, requestBody } from "../../core/http";
import { remoteAction, remoteCases, type Slice, sliceReducer } from "../../core/remote";
import type { RootState, Thunk } from "../../core/state";
import { deviceStorage } from "../../core/storage";

export interface NotificationAttributes {
  notification_type: string;
  message: string;
  created_at: string;
  is_read: boolean;
}
type NotificationListDocument = ListDocument<NotificationAttributes>;

interface NotificationState {
  fetching: boolean;
  userNotificationPayload: NotificationListDocument | null;
  updatedUserNotificationPayload: RecordDocument<NotificationAttributes> | null;
  /** What the server last said live; null: the list's own count holds. */
  unread: number | null;
}

const path = "user_notifications";
const pageSize = 15;

/** A page of the unread notifications of the current project; shows nothing when it fails. */
export const getUserNotification = remoteAction("USER_NOTIFICATION", {
  async call(page: number) {
    const projectId = await deviceStorage.read("PROJECT_ID");
    if (!projectId) throw new Abandoned("No project is known yet");
    return ApiClient.httpGet<NotificationListDocument>(
      `${path}?filter[project_id]=${encodeURIComponent(projectId)}&filter[is_read]=false` +
        `&page[number]=${page}&page[size]=${pageSize}`,
    );
  },
  payload: "userNotificationPayload",
});

/** Dismisses a notification. */
export const updateUserNotification = remoteAction("UPDATE_USER_NOTIFICATION", {
  call: (id: string) =>
    ApiClient.httpPut<RecordDocument<NotificationAttributes>>(`${path}/${encodeURIComponent(id)}`, {
      // The server wants the id in both places.
      ...requestBody("user_notifications", { is_read: true }, id),
      id,
    }),
  payload: "updatedUserNotificationPayload",
});

export const notificationReducer: Slice<NotificationState> = sliceReducer(
  {
    fetching: false,
    userNotificationPayload: null,
    updatedUserNotificationPayload: null,
    unread: null,
  },
  {
    ...remoteCases(getUserNotification),
    [getUserNotification.types.success]: ({ userNotificationPayload }) => ({
      fetching: false,
      userNotificationPayload,
      unread: null,
    }),
    ...remoteCases(updateUserNotification),
    DISPLAY_NOTIFICATION_COUNT: ({ unread }: { unread: number }) => ({ unread }),
  },
);

export const showNotificationCount =
  (unread: number): Thunk =>
  (dispatch) => {
    dispatch({ type: "DISPLAY_NOTIFICATION_COUNT", unread });
  };

/** The number on the bell; 0 hides it. */
export const unreadNotifications = ({
  getNotificationReducer: { unread, userNotificationPayload },
}: RootState) => unread ?? userNotificationPayload?.meta?.record_count ?? 0;

/** The rows held and those of a newly loaded page; what is held already stays in its place. */
export function withNotifications<Row extends { id?: string }>(held: readonly Row[], loaded: readonly Row[]) {
  const ids = new Set(held.map(({ id }) => id));
  return [...held, ...loaded.filter(({ id }) => !ids.has(id))];
}

/** Dismissed rows shift the server's pages: the next one is reckoned from the rows held. */
export const nextNotificationPage = (held: number) => Math.floor(held / pageSize) + 1;
