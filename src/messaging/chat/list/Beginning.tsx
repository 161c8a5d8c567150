import { type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { View } from "react-native";
import { PaginationSpinner, RetryLine } from "../../../components";
import { isOnline } from "../../../core/connectivity";
import { useAppDispatch, useAppSelector } from "../../../core/state";
import { Strings } from "../../../core/texts";
import { loadOlderMessages } from "../../conversation/history";
import { MentorCard, meetsMentor } from "../notices/MentorCard";

export interface OlderMessages {
  load(): void;
}

interface BeginningProps {
  ref: Ref<OlderMessages>;
  /** All older messages are loaded. */
  isComplete: boolean;
}

/**
 * Top of the history, with the loading state of older pages. Kept here so that a change doesn't re-render the messages.
 */
export function Beginning({ ref, isComplete }: BeginningProps) {
  const dispatch = useAppDispatch();
  const online = useAppSelector(isOnline);
  const hasMentorCard = useAppSelector(meetsMentor);
  const [status, setStatus] = useState<"busy" | "failed">();
  const isPostponed = useRef(false);
  async function load() {
    isPostponed.current = !online;
    if (isComplete || !online) return;
    setStatus("busy");
    const outcome = await dispatch(loadOlderMessages());
    setStatus(outcome === "unanswered" ? "failed" : undefined);
  }
  // No automatic retry after a failure: the user presses the retry button.
  useImperativeHandle(ref, () => ({ load: () => void (status === "failed" || load()) }));
  // Whoever scrolled to the end while offline can't scroll any further, so no event would load the rest.
  useEffect(() => {
    if (!online || !isPostponed.current) return;
    isPostponed.current = false;
    // Deferred: the socket first reconnects, which would break off the request.
    setTimeout(load);
  });
  return (
    <View>
      {isComplete && hasMentorCard && <MentorCard />}
      <PaginationSpinner animating={status === "busy"} />
      {/* Reconnecting may have loaded the rest in the meantime. */}
      {status === "failed" && !isComplete && (
        <RetryLine text={Strings.APP_NOTICES.OLDER_MESSAGES_NOT_LOADED} onPress={load} inset />
      )}
    </View>
  );
}
