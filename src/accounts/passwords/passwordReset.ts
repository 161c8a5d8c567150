import { Constants } from "../../core/Constants";
import { Endpoints } from "../../core/Endpoints";
import {
  ApiClient,
  errorEntries,
  firstRecord,
  firstTitle,
  isEmptyList,
  isFailure,
  type ListDocument,
  type MessageChoice,
  mayHaveArrived,
  type RecordDocument,
  type Resource,
  requestBody,
  unusable,
  withRecord,
} from "../../core/http";
import { remoteAction, remoteReducer } from "../../core/remote";
import { briefly } from "../../core/running";
import type { Thunk } from "../../core/state";
import { Strings } from "../../core/texts";
import { plainContact } from "../../core/validation";

const unknownUser = 100;

/** The server answers with an error code in place of a message if no user has this address or number. */
export const titleOrUnknownUser: MessageChoice = (reason) =>
  errorEntries(reason)[0]?.code === unknownUser ? Constants.USER_NOT_PASSWORD : firstTitle(reason);

/** Requests a link by e-mail, or a code by text message. */
export const forgotPassword = remoteAction("FORGOT_PASSWORD", {
  call: (who: string) =>
    ApiClient.httpPost<RecordDocument>(
      Endpoints.FORGOT_PASSWORD,
      requestBody("password_resets", { email_or_phone_number: plainContact(who) }),
    ),
  accept: withRecord,
  payload: "forgotPasswordPayload",
  message: titleOrUnknownUser,
});

const lookUp = (token: string) =>
  ApiClient.httpGet<ListDocument>(
    `${Endpoints.FORGOT_PASSWORD}?filter[token]=${encodeURIComponent(token)}&page[number]=1&page[size]=1`,
  );

/** Finds the password reset for a code from a text message. */
export const passwordValidationCode = remoteAction("VALIDATE_PASSCODE", {
  call: lookUp,
  accept(found, { getState }) {
    // A five-digit code may match another user's reset: only the one that this user has requested counts.
    const id = firstRecord(found)?.id;
    if (id && id === getState().forgotPassword.forgotPasswordPayload?.data?.id) return found;
    throw unusable(Strings.VALIDATION_MESSAGES.INVALID_VALIDATION_CODE);
  },
  payload: "validationCodePayload",
  message: firstTitle,
});

const checkResetPasswordLink = remoteAction("CHECK_PASSWORD_LINK", {
  call: lookUp,
  payload: "passwordLinkPayload",
  message: firstTitle,
});

/** Finds the resets for a link's token: one, or none if it was used already. */
export const fetchUserDataById = (token: string): Thunk<Promise<Resource[]>> => {
  return async () => (await lookUp(token)).data?.data ?? [];
};

/** Error message for a failed look-up. This endpoint may respond with plain text in place of a document. */
export const lookUpMessage: MessageChoice = (reason) => {
  const text = isFailure(reason) ? reason.data?.error : undefined;
  return text && typeof text === "string" ? text : firstTitle(reason);
};

interface NewPassword {
  /** The reset's id. */
  id: string;
  /** The link's token, or the code from the text message. */
  token: string;
  password: string;
}
/** The attempt whose response was lost. Only in memory, as it holds the password. */
let inDoubt: NewPassword | undefined;
const isInDoubt = ({ id, password }: NewPassword) => inDoubt?.id === id && inDoubt.password === password;

export const resetPassword = remoteAction("RESET_PASSWORD", {
  async call(attempt: NewPassword) {
    const { id, token, password } = attempt;
    try {
      const reply = await ApiClient.httpPatch<RecordDocument>(
        `${Endpoints.FORGOT_PASSWORD}/${encodeURIComponent(id)}`,
        requestBody("password_resets", { password }, id),
      );
      inDoubt = undefined;
      return reply;
    } catch (reason) {
      if (mayHaveArrived(reason)) inDoubt = attempt;
      if (!isInDoubt(attempt)) throw reason;
      // A reset works only once, so the server refuses a retry: if it is gone, the password has been changed.
      const found = await briefly(lookUp(token)).catch(() => undefined);
      if (!isEmptyList(found?.data)) throw reason;
      inDoubt = undefined;
      return { status: 200, headers: {}, data: {} };
    }
  },
  // The screen continues when the payload changes, so an empty response needs a new object too.
  accept: (document) => document ?? {},
  payload: "resetPasswordPayload",
  message: firstTitle,
});

export const passwordResetReducers = {
  forgotPassword: remoteReducer(forgotPassword),
  passwordValidationCode: remoteReducer(passwordValidationCode),
  checkResetPasswordLink: remoteReducer(checkResetPasswordLink),
  resetPassword: remoteReducer(resetPassword),
};
