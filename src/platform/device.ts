import { modelName } from "expo-device";
import { getIpAddressAsync } from "expo-network";
import { Platform } from "react-native";

export const device = {
  /** "android" or "ios". */
  platform: Platform.OS as string,
  /** As the maker calls it: "iPhone 13", "Pixel 2". */
  modelName,
  /** Empty where the phone gives none. */
  ipAddress: (): Promise<string> => getIpAddressAsync().catch(() => ""),
};
