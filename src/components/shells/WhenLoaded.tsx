import { type ReactNode, useEffect, useRef } from "react";
import { isOnline } from "../../core/connectivity";
import { mayBeIgnored } from "../../core/remote";
import { useAppSelector } from "../../core/state";
import { BusyView, EmptyView, FailedView, OfflineView } from "./StateView";

interface WhenLoadedProps {
  /** There is content to show. It stays visible during a reload and after a failed one. */
  ready: boolean;
  busy: boolean;
  /** The last request failed: true, or the error message. */
  failed?: boolean | string;
  onRetry: () => unknown;
  /** Title if the request succeeded without a result. */
  emptyTitle?: string;
  emptyText?: string;
  children?: ReactNode;
}

/**
 * Shows the content, or the loading, offline, failed or empty state. Retries automatically when the phone comes back
 * online.
 */
export function WhenLoaded({
  ready,
  busy,
  failed,
  onRetry,
  emptyTitle,
  emptyText,
  children,
}: WhenLoadedProps) {
  const online = useAppSelector(isOnline);
  const wasOffline = useRef(false);
  useEffect(() => {
    if (online && wasOffline.current) mayBeIgnored(Promise.resolve(onRetry()));
    wasOffline.current = !online && !ready && !busy;
  });
  if (ready) return children;
  if (busy) return <BusyView />;
  if (!online) return <OfflineView onRetry={onRetry} />;
  if (failed) return <FailedView text={failed === true ? undefined : failed} onRetry={onRetry} />;
  return <EmptyView title={emptyTitle} text={emptyText} />;
}
