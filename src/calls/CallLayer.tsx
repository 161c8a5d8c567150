import { useAppSelector } from "../core/state";
import { callStatus, isCalling } from "./call/status";
import { FeedbackModal } from "./feedback/FeedbackModal";
import { type CallLayerProps, VideoCall, VideoCallZoom } from "./overlay/VideoCall";

/** Above every screen: the call that is under way, or the question how it was. */
export function CallLayer(props: CallLayerProps) {
  const isUnderWay = useAppSelector(isCalling);
  const isOver = useAppSelector((state) => callStatus(state) === "disconnected");
  const provider = useAppSelector((state) => state.serviceProvider.serviceProvider);
  if (isOver) return <FeedbackModal />;
  if (!isUnderWay) return null;
  return provider === "Zoom" ? (
    <VideoCallZoom {...props} />
  ) : provider === "twilio" ? (
    <VideoCall {...props} />
  ) : null;
}
