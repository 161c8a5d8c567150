import type { ConnectivityRecord } from "./connectivity";

export type { ConnectivityRecord };

const now = (): ConnectivityRecord => ({ isConnected: navigator.onLine });

// The usual package listens for changes of the connection type, which many browsers don't report when the connection is
// lost.
export const readConnectivity = async (): Promise<ConnectivityRecord> => now();

export function watchConnectivity(report: (record: ConnectivityRecord) => void): () => void {
  const tell = () => report(now());
  tell();
  addEventListener("online", tell);
  addEventListener("offline", tell);
  return () => {
    removeEventListener("online", tell);
    removeEventListener("offline", tell);
  };
}
