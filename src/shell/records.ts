import { flag, type Of, record, text } from "../core/incoming";

/** The newest version for each kind of phone, and whether it must be installed. */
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

/** What the server tells of the app's versions and of confirmed addresses, by type. */
export const shellRecords = { app_releases, email_addresses };
