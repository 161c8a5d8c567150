import NetInfo, { type NetInfoState } from "@react-native-community/netinfo";

/** What the phone reports of its connection; `isConnected` is null while it does not know yet. */
export type ConnectivityRecord = Pick<NetInfoState, "isConnected"> & { [detail: string]: unknown };

export const readConnectivity = (): Promise<ConnectivityRecord> => NetInfo.fetch();

export const watchConnectivity = (report: (record: ConnectivityRecord) => void): (() => void) =>
  NetInfo.addEventListener(report);
