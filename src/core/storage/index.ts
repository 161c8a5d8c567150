// Named values on the device. Secrets are kept in protected storage.
export type { DeviceKey } from "./deviceKeys";
export { deviceStorage, forgetEarlierInstallation, rememberedCredentials } from "./deviceStorage";
