import { type ReactNode, useEffect, useRef } from "react";
import { isOnline } from "../../core/connectivity";
import { mayBeIgnored } from "../../core/remote";
import { useAppSelector } from "../../core/state";
import { BusyView, EmptyView, FailedView, OfflineView } from "./StateView";

interface WhenLoadedProps {
  /** There is something to show: it stays while it is loaded anew, or when that fails. */
  ready: boolean;
  busy: boolean;
  /** The last load failed: true, or the words that say why. */
  failed?: boolean | string;
  onRetry: () => unknown;
  /** What to say when the load was fine but brought nothing. */
  emptyTitle?: string;
  emptyText?: string;
  children?: ReactNode;
}

/**
 * Shows content once it is there, and until then why it isn't: busy, offline, failed or empty. What was missing for
 * want of a connection is loaded as soon as there is one.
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
