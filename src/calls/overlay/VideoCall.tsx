import { useEffect, useLayoutEffect, useState, useSyncExternalStore } from "react";
import { BackHandler, Keyboard, Platform } from "react-native";
import { useReadOut } from "../../components";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { useLanguage } from "../../core/texts";
import type { Call } from "../call/Call";
import { createCall } from "../call/outside";
import { called } from "../call/status";
import type { CalledChannel, ServiceProvider } from "../records";
import { FullCall } from "./FullCall";
import { SmallCall } from "./SmallCall";
import { statusWords } from "./words";

export interface CallLayerProps {
  /** Called when the full-screen call covers or uncovers the screens below. */
  onCover: (isCovered: boolean) => void;
}

/** Starts the call when mounted and closes it when unmounted. */
function VideoCallOf({ provider, onCover }: CallLayerProps & { provider: ServiceProvider }) {
  const dispatch = useAppDispatch();
  const channel = useAppSelector(called);
  const [call, setCall] = useState<Call>();
  // Layout effect: its cleanup runs before the child views are removed, which some SDKs need to leave the room.
  useLayoutEffect(() => {
    if (!channel) return;
    const begun = dispatch(createCall(channel, provider));
    setCall(begun);
    void begun.begin();
    return begun.close;
  }, [dispatch, channel, provider]);
  return call && channel ? <Shown {...{ call, channel, provider, onCover }} /> : null;
}

export const VideoCall = (props: CallLayerProps) => <VideoCallOf provider="twilio" {...props} />;
export const VideoCallZoom = (props: CallLayerProps) => <VideoCallOf provider="Zoom" {...props} />;

interface ShownProps extends CallLayerProps {
  call: Call;
  channel: CalledChannel;
  provider: ServiceProvider;
}

function Shown({ onCover, ...props }: ShownProps) {
  useLanguage();
  const { call } = props;
  const view = useSyncExternalStore(call.subscribe, call.view);
  const [isSmall, setSmall] = useState(false);
  const [isAbove, setAbove] = useState(false);
  // iOS has no live regions. Elsewhere the text itself is one.
  useReadOut(Platform.OS === "ios" && statusWords(view, props.channel));
  // Block the back button: it would navigate the hidden screens below.
  useEffect(() => {
    if (isSmall) return;
    const back = BackHandler.addEventListener("hardwareBackPress", () => true);
    onCover(true);
    return () => {
      back.remove();
      onCover(false);
    };
  }, [isSmall, onCover]);
  function minimise() {
    setSmall(true);
    Keyboard.dismiss();
  }
  const shown = { ...props, view, onMinimise: minimise };
  return (
    <>
      {call.service.room}
      {isSmall ? (
        <SmallCall
          {...shown}
          isAbove={isAbove}
          onMove={() => setAbove(!isAbove)}
          onRestore={() => setSmall(false)}
        />
      ) : (
        <FullCall {...shown} />
      )}
    </>
  );
}
