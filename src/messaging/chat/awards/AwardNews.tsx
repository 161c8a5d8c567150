import { useEffect, useState } from "react";
import { CongraluationBadge, MissionAccomplishedScreen } from "../../../achievements";
import { celebratesMission, loadBadges } from "../../../achievements/data";
import { useAppDispatch, useAppSelector } from "../../../core/state";
import { currentChannel, messageNoticed } from "../../messages/channelMessage";
import type { ChannelItem } from "../../records";
import { checkMission, closeMission, earnsBadges, findNewAward, isForWholeProgramme } from "./news";

/** Shows the pop-ups for newly earned badges one after another, then the one for the whole programme. */
export function AwardNews({ channel, isJoined }: { channel: ChannelItem; isJoined: boolean }) {
  const dispatch = useAppDispatch();
  const isForViewer = useAppSelector(earnsBadges);
  const [isCelebrating, setCelebrating] = useState(false);
  const isMentoring = channel.channelType === "mentoring";

  const isAccomplished = useAppSelector(celebratesMission);
  useEffect(() => {
    if (isMentoring && isJoined && isForViewer) dispatch(checkMission());
  }, [dispatch, isMentoring, isJoined, isForViewer]);

  const message = useAppSelector((state) =>
    isForViewer ? findNewAward(currentChannel(state)?.messages ?? []) : undefined,
  );
  useEffect(() => {
    // The next one stays new until its turn: a notification may lead away from the chat, or the app may end.
    if (!message || isCelebrating) return;
    const isMission = isForWholeProgramme(message);
    dispatch(messageNoticed(message));
    dispatch(loadBadges());
    setCelebrating(!isMission);
    if (isMentoring) dispatch(checkMission({ isAnnounced: isMission }));
  }, [dispatch, message, isCelebrating, isMentoring]);

  return (
    <>
      <CongraluationBadge modalVisible={isCelebrating} batchModalPress={() => setCelebrating(false)} />
      <MissionAccomplishedScreen
        // Only after all badge pop-ups have been closed.
        visibleModal={isMentoring && isAccomplished && !isCelebrating && !message}
        closePopUp={() => dispatch(closeMission())}
      />
    </>
  );
}
