import type { ConnectivityRecord } from "./connectivity";

export type { ConnectivityRecord };

const now = (): ConnectivityRecord => ({ isConnected: navigator.onLine });

// The usual package listens for changes of the kind of connection, of which a lost one is none in many browsers.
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
