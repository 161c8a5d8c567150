import { useCallback, useEffect, useRef, useState } from "react";
import { CongraluationBadge, MissionAccomplishedScreen } from "../../../achievements";
import { loadBadges } from "../../../achievements/data";
import { useAppDispatch, useAppSelector } from "../../../core/state";
import { currentChannel, messageNoticed } from "../../messages/channelMessage";
import type { ChannelItem } from "../../records";
import {
  earnsBadges,
  findNewAward,
  isForWholeProgramme,
  missionCelebrated,
  missionToCelebrate,
} from "./news";

/** Celebrates what a mentee has just earned, one thing after the other. */
export function AwardNews({ channel, isJoined }: { channel: ChannelItem; isJoined: boolean }) {
  const dispatch = useAppDispatch();
  const isForViewer = useAppSelector(earnsBadges);
  const [earned, setEarned] = useState(0);
  const [seen, setSeen] = useState(0);
  const [mission, setMission] = useState<string>();
  const isMentoring = channel.channelType === "mentoring";

  const checkMission = useCallback(async () => {
    const award = isMentoring && (await dispatch(missionToCelebrate()));
    if (award) setMission(award);
  }, [dispatch, isMentoring]);
  useEffect(() => {
    if (isJoined && isForViewer) void checkMission();
  }, [isJoined, isForViewer, checkMission]);

  const message = useAppSelector((state) =>
    isForViewer ? findNewAward(currentChannel(state)?.messages ?? []) : undefined,
  );
  const hasCheckedLast = useRef(false);
  useEffect(() => {
    if (!message) return;
    const isLast = isForWholeProgramme(message);
    dispatch(messageNoticed(message));
    dispatch(loadBadges());
    if (!isLast) setEarned((count) => count + 1);
    if (!isLast || !hasCheckedLast.current) void checkMission();
    if (isLast) hasCheckedLast.current = true;
  }, [dispatch, message, checkMission]);

  return (
    <>
      <CongraluationBadge
        // Each badge has a pop-up of its own.
        key={seen}
        modalVisible={earned > seen}
        batchModalPress={() => setSeen((count) => count + 1)}
      />
      <MissionAccomplishedScreen
        visibleModal={mission !== undefined}
        closePopUp={() => {
          if (mission) void missionCelebrated(mission);
          setMission(undefined);
        }}
      />
    </>
  );
}
