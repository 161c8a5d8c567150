import { useCallback, useEffect, useState } from "react";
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

/** The unread notifications held so far; every list that arrives, whoever asked for it, adds what is new. */
export function useNotifications() {
  const dispatch = useAppDispatch();
  const document = useAppSelector((state) => state.getNotificationReducer.userNotificationPayload);
  const [rows, setRows] = useState(none);
  const [status, setStatus] = useState<"busy" | "failed" | "ready">("busy");

  const reload = useCallback(async () => {
    try {
      const { data } = await dispatch(getUserNotification(1));
      setRows(data ?? none);
      setStatus("ready");
    } catch {
      setStatus("failed");
    }
  }, [dispatch]);
  useEffect(() => void reload(), [reload]);

  useEffect(() => {
    if (status === "ready") setRows((held) => withNotifications(held, document?.data ?? none));
  }, [document, status]);

  const dismiss = useCallback(
    async (id: string) => {
      try {
        await dispatch(updateUserNotification(id));
        setRows((held) => held.filter((row) => row.id !== id));
      } finally {
        // The bell counts anew, however it went.
        dispatch(getUserNotification(1));
      }
    },
    [dispatch],
  );

  const unread = rows.filter(({ attributes }) => attributes?.is_read === false);
  return {
    rows: unread,
    status,
    more: recordCount(document) > rows.length,
    loadMore: () => dispatch(getUserNotification(nextNotificationPage(rows.length))),
    reload,
    dismiss,
  };
}
