import { flag, type Of, record, text } from "../core/incoming";

/** The latest version for each platform, and whether the update is mandatory. */
const app_releases = record("app_releases", {
  android_version: text,
  ios_version: text,
  is_android_force_update: flag,
  is_ios_force_update: flag,
  android_store_link: text,
  ios_store_link: text,
});
export interface AppRelease extends Of<typeof app_releases> {}

const email_addresses = record("email_addresses", { email_address: text, verified: flag });
export interface EmailAddress extends Of<typeof email_addresses> {}

export const shellRecords = { app_releases, email_addresses };
