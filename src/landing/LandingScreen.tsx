import { useEffect } from "react";
import { Container, StateView } from "../components";
import Images from "../components/Images";
import { isOnline } from "../core/connectivity";
import { errorHandler } from "../core/messages";
import { membership, person, projectName } from "../core/project";
import { useAppDispatch, useAppSelector } from "../core/state";
import { useLanguage } from "../core/texts";
import { countNotifications, socketConnect } from "../messaging/data";

/** The home of everybody who is signed in. */
export function LandingScreen() {
  useLanguage();
  useLiveCounts();
  const firstName = useAppSelector((state) => person(state)?.attributes?.first_name);
  const project = useAppSelector(projectName);
  return (
    <Container>
      <StateView picture={Images.HOMESCREEN_IMG} pictureStyle={size} title={project} text={firstName} />
    </Container>
  );
}

/** Unread messages and notifications are counted live from here on, for the drawer and the bell. */
function useLiveCounts() {
  const dispatch = useAppDispatch();
  const online = useAppSelector(isOnline);
  const projectId = useAppSelector((state) => membership(state)?.attributes?.project_id);
  useEffect(() => {
    if (!online || projectId === undefined) return;
    dispatch(countNotifications());
    dispatch(socketConnect(projectId)).catch((reason) => dispatch(errorHandler(String(reason))));
  }, [dispatch, online, projectId]);
}

const size = { width: 240, height: 200 };
