// The user gives the same answer to every request for a permission.
import type { Launch } from "../protocol.ts";
import type { Fake } from "./modules.ts";

/** As Expo's modules give it. */
export const permissionAnswer =
  ({ permission: status }: Launch) =>
  async () => ({
    status,
    granted: status === "granted",
    canAskAgain: true,
    expires: "never",
    accessPrivileges: "all",
  });

export const permissions: Fake = ({ platform, permission }) => {
  const CallService = { askForMicrophone: async () => permission === "granted" };
  const PermissionsAndroid = {
    requestPermission: async () => permission,
    shouldShowRequestPermissionRationale: async () => false,
    requestMultiplePermissions: async (names: string[]) =>
      Object.fromEntries(names.map((name) => [name, permission])),
  };
  return platform === "ios" ? { expoModules: { CallService } } : { modules: { PermissionsAndroid } };
};
