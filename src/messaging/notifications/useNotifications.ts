import { useCallback, useEffect, useState } from "react";
import { isOnline } from "../../core/connectivity";
import type { Resource } from "../../core/http";
import { recordCount } from "../../core/http";
import { useAppDispatch, useAppSelector } from "../../core/state";
import {
  getUserNotification,
  type NotificationAttributes,
  nextNotificationPage,
  updateUserNotification,
  withNotifications,
} from "./notificationList";

type Rows = readonly Resource<NotificationAttributes>[];
const none: Rows = [];

/**
 * The unread notifications known so far, at first those that the bell has counted. Every list that arrives, whoever
 * asked for it, adds what is new.
 */
export function useNotifications() {
  const dispatch = useAppDispatch();
  const document = useAppSelector((state) => state.getNotificationReducer.userNotificationPayload);
  const online = useAppSelector(isOnline);
  const [loaded, setLoaded] = useState<Rows>(document?.data ?? none);
  const [dismissed, setDismissed] = useState<readonly string[]>([]);
  const [status, setStatus] = useState<"busy" | "failed" | "ready">("busy");

  const reload = useCallback(async () => {
    setStatus("busy");
    try {
      const { data } = await dispatch(getUserNotification(1));
      setLoaded(data ?? none);
      setStatus("ready");
    } catch {
      setStatus("failed");
    }
  }, [dispatch]);
  useEffect(() => {
    if (online) void reload();
    else setStatus("failed");
  }, [online, reload]);

  useEffect(() => {
    if (status === "ready") setLoaded((before) => withNotifications(before, document?.data ?? none));
  }, [document, status]);

  const dismiss = useCallback(
    async (id: string) => {
      const isDone = await dispatch(updateUserNotification(id)).then(
        () => true,
        () => false,
      );
      if (isDone) setDismissed((before) => [...before, id]);
      // The bell counts anew, however it went.
      dispatch(getUserNotification(1));
    },
    [dispatch],
  );

  // A list that was on its way may still hold what has just been dismissed.
  const rows = loaded.filter(
    ({ id = "", attributes }) => attributes?.is_read === false && !dismissed.includes(id),
  );
  return {
    rows,
    status,
    more: recordCount(document) > rows.length,
    loadMore: () => dispatch(getUserNotification(nextNotificationPage(rows.length))),
    reload,
    dismiss,
  };
}
