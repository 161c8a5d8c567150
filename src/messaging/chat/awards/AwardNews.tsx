import { useCallback, useEffect, useRef, useState } from "react";
import { CongraluationBadge, MissionAccomplishedScreen } from "../../../achievements";
import { useAppDispatch, useAppSelector } from "../../../core/state";
import { currentChannel, messageNoticed } from "../../messages/channelMessage";
import type { ChannelItem } from "../../records";
import { earnsBadges, findNewAward, isForWholeProgramme, missionIsNew, reloadBadges } from "./news";

/** Celebrates what a mentee has just earned. News open the pop-ups, only their buttons close them. */
export function AwardNews({ channel, isJoined }: { channel: ChannelItem; isJoined: boolean }) {
  const dispatch = useAppDispatch();
  const isForViewer = useAppSelector(earnsBadges);
  const [hasBadge, setHasBadge] = useState(false);
  const [hasMission, setHasMission] = useState(false);
  const isMentoring = channel.channelType === "mentoring";

  const checkMission = useCallback(async () => {
    if (isMentoring && (await dispatch(missionIsNew()))) setHasMission(true);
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
    dispatch(reloadBadges());
    if (!isLast) setHasBadge(true);
    if (!isLast || !hasCheckedLast.current) void checkMission();
    if (isLast) hasCheckedLast.current = true;
  }, [dispatch, message, checkMission]);

  return (
    <>
      <MissionAccomplishedScreen visibleModal={hasMission} closePopUp={() => setHasMission(false)} />
      <CongraluationBadge
        modalVisible={hasBadge}
        batchModalPress={() => {
          setHasBadge(false);
          dispatch(reloadBadges());
        }}
      />
    </>
  );
}
