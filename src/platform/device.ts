import { getIpAddressAsync } from "expo-network";
import { Platform } from "react-native";

export const device = {
  platform: Platform.OS as string,
  /** Empty if the phone reports none. */
  ipAddress: (): Promise<string> => getIpAddressAsync().catch(() => ""),
};
