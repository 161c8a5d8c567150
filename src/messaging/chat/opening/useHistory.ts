import { useCallback, useEffect, useRef, useState } from "react";
import { isOnline } from "../../../core/connectivity";
import { useAppDispatch, useAppSelector } from "../../../core/state";
import type { ChannelItem } from "../../records";
import type { PageOutcome } from "../../socket/ChatTopic";
import { enterConversation, loadSurroundings } from "./enterConversation";

/**
 * Joins the channel when the phone is online and returns the outcome of the first page. After that, lost connections
 * are restored automatically.
 */
export function useHistory(channel: ChannelItem) {
  const dispatch = useAppDispatch();
  const online = useAppSelector(isOnline);
  const [outcome, setOutcome] = useState<PageOutcome | "awaited">(online ? "awaited" : "unanswered");
  const latest = useRef(channel);
  useEffect(() => {
    latest.current = channel;
  });
  const isJoined = outcome === "loaded" || outcome === "empty";

  const tries = useRef(0);
  const join = useCallback(async () => {
    const thisTry = ++tries.current;
    setOutcome("awaited");
    const answer = await dispatch(enterConversation(latest.current));
    if (thisTry !== tries.current) return;
    setOutcome(answer);
    // Deferred, so that the messages render first.
    setTimeout(() => dispatch(loadSurroundings(latest.current)));
  }, [dispatch]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: rejoin only when coming online
  useEffect(() => {
    if (online && !isJoined) void join();
  }, [online, join]);

  return { outcome, retry: join };
}
