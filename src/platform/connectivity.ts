import NetInfo from "@react-native-community/netinfo";

/** What the phone reports of its connection; `isConnected` is null while it does not know yet. */
export interface ConnectivityRecord {
  isConnected: boolean | null;
  type?: string;
}

export const readConnectivity = (): Promise<ConnectivityRecord> => NetInfo.fetch();

export const watchConnectivity = (report: (record: ConnectivityRecord) => void): (() => void) =>
  NetInfo.addEventListener((state) => report(state));
