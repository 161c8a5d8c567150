import { getIpAddressAsync } from "expo-network";
import { Platform } from "react-native";

export const device = {
  /** "android" or "ios". */
  platform: Platform.OS as string,
  /** Empty where the phone gives none. */
  ipAddress: (): Promise<string> => getIpAddressAsync().catch(() => ""),
};
