import { useCallback, useEffect, useRef } from "react";
import { Container, PagedList } from "../../components";
import { useList } from "../../core/lists";
import { useBackPress, useHeader } from "../../core/navigation";
import { goHome } from "../../core/project";
import { useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { NotificationRow } from "./NotificationRow";
import { dismissNotification, getUserNotification } from "./notificationList";

/** The unread notifications: decisions, reminders, calls and badges. Dismissing one marks it as read. */
export function NotificationScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const notifications = useList(getUserNotification);
  const dismiss = useCallback((id: string) => void dispatch(dismissNotification(id)), [dispatch]);

  const count = useRef(0);
  useEffect(() => {
    count.current = notifications.rows.length;
  });
  const leave = useCallback(() => {
    dispatch(goHome({ count: count.current }, { anew: false }));
  }, [dispatch]);
  useHeader({ handleBackButtonNavigation: leave });
  useBackPress(() => {
    leave();
    return true;
  });

  return (
    <Container>
      <PagedList
        list={notifications}
        emptyText={Strings.PROJECT_LIST_SCREEN.NO_RECORDS_FOUND}
        renderItem={({ item, index }) => (
          <NotificationRow notification={item} place={index} onDismiss={dismiss} />
        )}
      />
    </Container>
  );
}
