import { useEffect } from "react";
import { Guard } from "../components";
import { showToast } from "../core/messages";
import { useAppDispatch, useAppSelector } from "../core/state";
import { Strings } from "../core/texts";
import { checkVideoCallStatus, isCalling, isFeedbackDue } from "./call/status";
import { FeedbackModal } from "./feedback/FeedbackModal";
import { type CallLayerProps, VideoCall, VideoCallZoom } from "./overlay/VideoCall";

/** Shows a call, and then its feedback form, above all screens. */
export const CallLayer = (props: CallLayerProps) => (
  <Guard instead={() => <BrokenCall />}>
    <Layer {...props} />
  </Guard>
);

function Layer(props: CallLayerProps) {
  const isUnderWay = useAppSelector(isCalling);
  const provider = useAppSelector((state) => state.serviceProvider.serviceProvider);
  if (useAppSelector(isFeedbackDue)) return <FeedbackModal />;
  if (!isUnderWay || !provider) return null;
  return provider === "Zoom" ? <VideoCallZoom {...props} /> : <VideoCall {...props} />;
}

/** Error boundary fallback: a crash in the call or its SDK ends the call, not the app. */
function BrokenCall() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    showToast(Strings.CALL_NOTICES.INTERRUPTED, { long: true });
    dispatch(checkVideoCallStatus(null));
  }, [dispatch]);
  return null;
}
