import { Endpoints } from "../../core/Endpoints";
import { ApiClient, type RecordDocument } from "../../core/http";
import { remoteAction } from "../../core/remote";
import type { RootState } from "../../core/state";
import { appVersion } from "../../platform/appVersion";
import { device } from "../../platform/device";
import type { AppRelease } from "../records";

/** Loads the latest app versions. */
export const appUpdateCheck = remoteAction("GET_APP_UPDATE", {
  async call(_: undefined) {
    const reply = await ApiClient.httpGet<RecordDocument<AppRelease>>(Endpoints.APP_UPDATE);
    return { ...reply, data: reply.data?.data?.attributes ?? null };
  },
  payload: "appUpdatePayload",
});

export interface Update {
  isForced: boolean;
  storeLink: string;
}

const stores = { android: /^https:\/\/play\.google\.com\//, ios: /^https:\/\/(apps|itunes)\.apple\.com\// };

/** Compares version numbers: "1.10" is later than "1.9.2". */
export function isLater(version: string | undefined, installed: string): boolean {
  const numbers = (text: string) => (text.match(/\d+/g) ?? []).map(Number);
  const [next, own] = [numbers(version ?? ""), numbers(installed)];
  const difference = next.findIndex((number, place) => number !== (own[place] ?? 0));
  return difference >= 0 && (next[difference] ?? 0) > (own[difference] ?? 0);
}

/** The available update, if this platform's store has one. */
export function updateDue(
  release: Partial<AppRelease> | null | undefined,
  installed: string | null,
  platform: string,
): Update | undefined {
  // Browsers are treated as Android.
  const phone = platform === "ios" ? "ios" : "android";
  const storeLink = release?.[`${phone}_store_link`] ?? "";
  if (!installed || !stores[phone].test(storeLink) || !isLater(release?.[`${phone}_version`], installed)) {
    return undefined;
  }
  return { isForced: release?.[`is_${phone}_force_update`] === true, storeLink };
}

export const isUpdateForced = (state: RootState) =>
  updateDue(state.appUpdate.appUpdatePayload, appVersion, device.platform)?.isForced === true;
