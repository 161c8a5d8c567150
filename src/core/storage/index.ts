// What the app keeps on the device by name, typed; secrets lie in protected storage.
export type { DeviceKey } from "./deviceKeys";
export { deviceStorage, forgetEarlierInstallation, rememberedCredentials } from "./deviceStorage";
