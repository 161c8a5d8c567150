import { useEffect, useState } from "react";
import { Text } from "react-native";
import { isCalling } from "../../../calls/data";
import { Icon } from "../../../components";
import { Touchable } from "../../../components/buttons/Touchable";
import Colors from "../../../components/Colors";
import { firstWord, formatLocalDate } from "../../../core/formatting";
import { showToast } from "../../../core/messages";
import { type Thunk, useAppDispatch } from "../../../core/state";
import { Strings } from "../../../core/texts";
import type { Kind } from "./kinds";
import { MessageStyles } from "./MessageStyles";
import { Said } from "./Said";

interface AppointmentBubbleProps {
  appointment: Extract<Kind, { is: "appointment" }>;
  time: string;
  channelName: string;
  joinCall?: () => void;
}

/** Before, during or after the agreed time of the call. */
type Phase = "waiting" | "open" | "over";

const phaseAt = (now: number, start: number, end: number): Phase => {
  if (now <= start) return "waiting";
  return now <= end ? "open" : "over";
};

const longestTimer = 2 ** 31 - 1;

/** Sets a timer for the next phase, so that the bubble updates without new data. */
function usePhase(start: number, end: number): Phase {
  const [now, setNow] = useState(Date.now);
  const phase = phaseAt(now, start, end);
  useEffect(() => {
    if (phase === "over") return;
    const rest = (phase === "waiting" ? start : end) - now + 1;
    const timer = setTimeout(() => setNow(Date.now()), Math.min(rest, longestTimer));
    return () => clearTimeout(timer);
  }, [phase, start, end, now]);
  return phase;
}

const joinUnlessInCall =
  (joinCall?: () => void): Thunk =>
  (_, getState) => {
    if (!isCalling(getState())) joinCall?.();
  };

export function AppointmentBubble({ appointment, time, channelName, joinCall }: AppointmentBubbleProps) {
  const dispatch = useAppDispatch();
  const { start, seconds } = appointment;
  const phase = usePhase(start, start + seconds * 1000);
  const { JOIN_CALL, SCHEDULE_CALL_EXPIRED, WAIT_FOR_CALL } = Strings.SCHEDULE_SCREEN;
  const isOver = phase === "over";
  function press() {
    if (phase === "open") dispatch(joinUnlessInCall(joinCall));
    else if (isOver) showToast(SCHEDULE_CALL_EXPIRED, { long: true });
    else showToast(`${WAIT_FOR_CALL}: ${formatLocalDate(start, "MMM Do [at] HH:mm")}`, { long: true });
  }
  return (
    <Said by="team" heading={{ time }}>
      <Touchable
        style={[MessageStyles.joinCallBubbleMessage, isOver && MessageStyles.pastCall]}
        onPress={press}
      >
        <Icon set="awesome" name="video-camera" size={20} color={isOver ? Colors.GRAY : Colors.WHITE} />
        <Text style={[MessageStyles.callStatusText, isOver && MessageStyles.pastCallText]}>
          {isOver ? SCHEDULE_CALL_EXPIRED : `${JOIN_CALL} ${firstWord(channelName)}`}
        </Text>
      </Touchable>
    </Said>
  );
}
