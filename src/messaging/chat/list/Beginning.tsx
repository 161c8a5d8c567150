import { type Ref, useImperativeHandle, useState } from "react";
import { View } from "react-native";
import { PaginationSpinner, RetryLine } from "../../../components";
import { isOnline } from "../../../core/connectivity";
import { useAppDispatch, useAppSelector } from "../../../core/state";
import { Strings } from "../../../core/texts";
import { loadOlderMessages } from "../../conversation/history";
import { MentorCard, meetsMentor } from "../notices/MentorCard";

/** Lets the list ask for a further page. */
export interface OlderMessages {
  load(): void;
}

interface BeginningProps {
  ref: Ref<OlderMessages>;
  /** The first message of all is there. */
  isComplete: boolean;
}

/** Stands above the oldest known message. While it loads, the messages below are not drawn again. */
export function Beginning({ ref, isComplete }: BeginningProps) {
  const dispatch = useAppDispatch();
  const online = useAppSelector(isOnline);
  const hasMentorCard = useAppSelector(meetsMentor);
  const [status, setStatus] = useState<"busy" | "failed">();
  async function load() {
    if (isComplete || !online) return;
    setStatus("busy");
    const outcome = await dispatch(loadOlderMessages());
    setStatus(outcome === "unanswered" ? "failed" : undefined);
  }
  // After a failure the user decides when to try again.
  useImperativeHandle(ref, () => ({ load: () => void (status === "failed" || load()) }));
  return (
    <View>
      {isComplete && hasMentorCard && <MentorCard />}
      <PaginationSpinner animating={status === "busy"} />
      {status === "failed" && (
        <RetryLine text={Strings.APP_NOTICES.OLDER_MESSAGES_NOT_LOADED} onPress={load} inset />
      )}
    </View>
  );
}
