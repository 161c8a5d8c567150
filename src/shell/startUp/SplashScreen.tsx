import { useCallback, useEffect, useRef, useState } from "react";
import { signOut } from "../../accounts/data";
import { Button, Container, FailedView, NoInternetConnection } from "../../components";
import { AlertDialog } from "../../components/dialogs/AlertDialog";
import { isOnline } from "../../core/connectivity";
import { useList } from "../../core/lists";
import { tellFailure } from "../../core/messages";
import { navigateToScreen, useParams } from "../../core/navigation";
import { openLink } from "../../core/openLink";
import { getActiveProjects, getArchivedProjects } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { pushNotificationService } from "../../messaging/data";
import type { Update } from "./release";
import { type Stage, spinner, startUp } from "./startUp";

/** Shown on app start, after signing in and after switching projects. */
export function SplashScreen() {
  const dispatch = useAppDispatch();
  const { redirectTo } = useParams<"SplashScreen">();
  const [stage, setStage] = useState<Stage>(spinner);
  const stands = useRef(false);

  const start = useCallback(
    async (isUpdateSeen?: boolean) => {
      setStage(spinner);
      const next = await dispatch(startUp({ redirectTo, isUpdateSeen, isThere: () => stands.current }));
      if (stands.current) setStage(next);
    },
    [dispatch, redirectTo],
  );

  useEffect(() => {
    stands.current = true;
    start();
    dispatch(pushNotificationService());
    return () => {
      stands.current = false;
    };
  }, [dispatch, start]);

  const online = useAppSelector(isOnline);
  // biome-ignore lint/correctness/useExhaustiveDependencies: retry once the phone comes online, not after each failure
  useEffect(() => {
    if (online && stage.shows === "offline") start();
  }, [online]);

  if (stage.shows === "offline") return <NoInternetConnection handleSubmit={() => start()} />;
  if (stage.shows === "failure") return <Failure text={stage.text} retry={() => start()} />;
  if (stage.shows === "update") return <UpdateQuestion update={stage.update} goOn={() => start(true)} />;
  return <Container fetching />;
}

function Failure({ text, retry }: { text: string; retry: () => void }) {
  useLanguage();
  const dispatch = useAppDispatch();
  const leave = () => dispatch(signOut()).catch((reason) => dispatch(tellFailure(reason)));
  return (
    <Container>
      <FailedView text={text} onRetry={retry}>
        <OtherProjects />
        <Button onPress={leave}>{Strings.ALERT_MESSAGES.SIGN_OUT}</Button>
      </FailedView>
    </Container>
  );
}

/** Lets the user switch if the current project can't be opened. */
function OtherProjects() {
  const online = useAppSelector(isOnline);
  const several = useList(getActiveProjects).count + useList(getArchivedProjects).count > 1;
  if (!online || !several) return null;
  return (
    <Button onPress={() => navigateToScreen("ProjectListScreen")}>
      {Strings.HEADER_TEXTS.SWITCH_PROJECT}
    </Button>
  );
}

/** A mandatory update can't be dismissed. */
function UpdateQuestion({ update, goOn }: { update: Update; goOn: () => void }) {
  useLanguage();
  const dispatch = useAppDispatch();
  const { APP_UPDATE, APP_UPDATE_MESSAGE, UPDATE, CONTINUE } = Strings.SPLASH_SCREEN.ALERT_COMPONENT;
  return (
    <Container>
      <AlertDialog
        isVisible
        route={update.isForced ? undefined : "splashScreen"}
        alertTitle={APP_UPDATE}
        content={APP_UPDATE_MESSAGE}
        firstButtonText={UPDATE}
        secondButtonText={CONTINUE}
        handleSubmit={() => dispatch(openLink(update.storeLink))}
        handleDismiss={goOn}
      />
    </Container>
  );
}
