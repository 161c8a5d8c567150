/*
 * Shows an e-mail address and confirms addresses and phone numbers. Each PATCH marks its own row
 * as verified first and then updates the user that the row names.
 */
import { resource } from "../../api/documents.ts";
import type { Routes } from "../../api/routes.ts";

export type EmailAddress = { id: number; user_id: number; email_address: string; verified: boolean };
export type PhoneNumber = { id: number; user_id: number; phone_number: string; verified: boolean };

/** Called when the app opens a link that confirms an e-mail address or a phone number. */
export const confirmations: Routes = {
  "GET email_addresses/:id": (request) => {
    return { data: resource("email_addresses", request.records.emailAddresses.get(request.param())) };
  },

  "PATCH email_addresses/:id": (request) => {
    const { records } = request;
    const address = records.emailAddresses.change(request.param(), { verified: true });
    // Stamps the user but doesn't copy the address to `email`, unlike the phone route below.
    records.users.change(address.user_id, { verified_at: records.clock.now });
    return { data: resource("email_addresses", address) };
  },

  "PATCH phone_numbers/:id": (request) => {
    const { records } = request;
    const phone = records.phoneNumbers.change(request.param(), { verified: true });
    // The number is copied to the user at this point, so until it is confirmed the previous one
    // stays.
    records.users.change(phone.user_id, { phone_number: phone.phone_number });
    return { data: resource("phone_numbers", phone) };
  },
};
