import { useCallback, useEffect, useRef } from "react";
import { Container, PagedList, WhenLoaded } from "../../components";
import { useBackPress, useHeader } from "../../core/navigation";
import { goHome } from "../../core/project";
import { useAppDispatch } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { NotificationRow } from "./NotificationRow";
import { useNotifications } from "./useNotifications";

/** What happened around the user: decisions, reminders, calls and badges, each until it is dismissed. */
export function NotificationScreen() {
  useLanguage();
  const dispatch = useAppDispatch();
  const { rows, status, more, loadMore, reload, dismiss } = useNotifications();
  const count = useRef(0);
  useEffect(() => {
    count.current = rows.length;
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
      <WhenLoaded
        ready={rows.length > 0}
        busy={status === "busy"}
        failed={status === "failed"}
        onRetry={reload}
        emptyText={Strings.PROJECT_LIST_SCREEN.NO_RECORDS_FOUND}
      >
        <PagedList
          data={rows}
          keyExtractor={({ id = "" }) => id}
          renderItem={({ item }) => <NotificationRow notification={item} onDismiss={dismiss} />}
          more={more}
          onNextPage={loadMore}
          afterScroll="once"
          onReload={reload}
        />
      </WhenLoaded>
    </Container>
  );
}
