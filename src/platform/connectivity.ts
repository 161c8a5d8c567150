import NetInfo from "@react-native-community/netinfo";

/** The phone's network state. `isConnected` is null while it is unknown. */
export interface ConnectivityRecord {
  isConnected: boolean | null;
  type?: string;
}

export const readConnectivity = (): Promise<ConnectivityRecord> => NetInfo.fetch();

export const watchConnectivity = (report: (record: ConnectivityRecord) => void): (() => void) =>
  NetInfo.addEventListener((state) => report(state));
