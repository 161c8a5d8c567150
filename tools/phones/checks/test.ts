/*
 * Provides the `test` that the checks import, with an `app` fixture that starts a service and a
 * fake phone for each check and stops both afterwards. Complaints gathered on the phone during the
 * check are thrown at the very end, once everything is closed.
 */
import { test as base } from "@playwright/test";
import { startService } from "../../../service/index.ts";
import { phoneSizes } from "../../phoneSizes.ts";
import { order } from "../order.ts";
import { Phone } from "../phone/Phone.ts";
import type { Platform } from "../protocol.ts";
import { PhoneApp } from "../steps/PhoneApp.ts";

export type Options = { platform: Platform };

const insets = { top: 47, bottom: 34, left: 0, right: 0 };

/**
 * Keeps at most four lines and 500 characters, so that long stack traces don't bury the other
 * complaints.
 */
const shortened = (complaint: string) => complaint.split("\n").slice(0, 4).join("\n").slice(0, 500);

/** Each check has its own phone and service, and fails if the phone has anything to complain of. */
export const test = base.extend<Options & { app: PhoneApp }>({
  platform: ["android", { option: true }],

  app: async ({ platform }, use) => {
    const service = await startService();
    const device = { platform, ...phoneSizes[order.size], insets, fontScale: order.letters };
    const phone = new Phone(device, JSON.parse(process.env.PHONE_BUILDS ?? "{}"), service.url);
    await use(new PhoneApp(phone, service));
    // A failing last inspection becomes one more complaint instead of an exception, which would
    // skip stopping the phone and the service.
    await phone.inspect().catch((error) => phone.complaints.add(String(error)));
    await phone.stop();
    await service.close();
    if (phone.complaints.size > 0) throw new Error([...phone.complaints].map(shortened).join("\n"));
  },
});
