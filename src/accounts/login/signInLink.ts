import { Endpoints } from "../../core/Endpoints";
import { ApiClient, type RecordDocument, requestBody } from "../../core/http";
import { showToast } from "../../core/messages";
import { remoteAction, remoteReducer } from "../../core/remote";
import { plainContact } from "../../core/validation";
import { device } from "../../platform/device";
import { titleOrUnknownUser } from "../passwords/passwordReset";

// Always in English, and it mentions an e-mail even to users who entered a phone number.
const SENT = "A sign-in link has been sent to your email. Please check your inbox.";

export const getMagicLink = remoteAction("MAGIC_LINK", {
  async call(who: string) {
    const body = requestBody("sso_tokens", {
      email_or_phone_number: plainContact(who),
      ip_address: await device.ipAddress(),
      user_agent: device.platform,
      partner_id: "1",
    });
    return ApiClient.httpPost<RecordDocument>(Endpoints.SSO_TOKENS, body);
  },
  payload: "magicLinkPayload",
  result: ({ data }) => {
    showToast(SENT, { long: true });
    return data;
  },
  message: titleOrUnknownUser,
});

export const signInLinkReducer = remoteReducer(getMagicLink);
