import { Endpoints } from "../../core/Endpoints";
import { ApiClient, firstTitle, type RecordDocument, requestBody } from "../../core/http";
import { remoteAction } from "../../core/remote";
import type { EmailAddress } from "../records";

type EmailDocument = RecordDocument<EmailAddress>;

/** Confirms an e-mail address. Returns its record, also if it was confirmed before. */
export const verifyEmail = remoteAction("VERIFY_EMAIL", {
  async call(id: string) {
    const path = `${Endpoints.VERIFY_EMAIL}/${id}`;
    const known = await ApiClient.httpGet<EmailDocument>(path);
    if (known.data?.data?.attributes?.verified) return known;
    return ApiClient.httpPatch<EmailDocument>(path, requestBody("email_addresses", { verified: true }, id));
  },
  message: firstTitle,
});

export const verifyPhoneNumber = remoteAction("VERIFY_PHONE_NUMBER", {
  call: (id: string) =>
    ApiClient.httpPatch<RecordDocument>(
      `${Endpoints.VERIFY_PHONE_NUMBER}/${id}`,
      requestBody("phone_numbers", { verified: true }, id),
    ),
  message: firstTitle,
});
