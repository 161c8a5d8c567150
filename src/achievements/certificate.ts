import { saveToPhone } from "../core/device";
import { getRandomNumber } from "../core/formatting";
import { ApiClient, firstTitle, type RecordDocument, requestBody } from "../core/http";
import { showToast } from "../core/messages";
import { membership } from "../core/project";
import { remoteAction } from "../core/remote";
import type { Thunk } from "../core/state";
import { Strings } from "../core/texts";
import type { Certificate } from "./records";

/** The certificate of participation, a PDF in base64; null until the programme is completed. */
export const certficateDownload = remoteAction("CERTIFICATE_DATA", {
  call: (mentee: { project_id: string; project_user_id: string }) =>
    ApiClient.httpPost<RecordDocument<Certificate>>(
      "gamification_certificates",
      requestBody("gamification_certificates", mentee),
    ),
});

/** "%PDF-" in base64 */
const beginning = "JVBERi0";

/** Downloads the certificate of participation to the phone and shows the result. */
export const downloadCertificate = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { id, attributes } = membership(getState()) ?? {};
  if (!id) return;
  const { MISSION_ACCOMPLISHED_TOAST_TEXT, ERROR_TOAST_TEXT } = Strings.ACHIEVEMENT_SCREEN;
  try {
    const mentee = { project_id: String(attributes?.project_id), project_user_id: id };
    const base64 = (await dispatch(certficateDownload(mentee))).data?.attributes?.certificate_pdf;
    if (!base64) showToast(MISSION_ACCOMPLISHED_TOAST_TEXT);
    else if (!base64.startsWith(beginning)) showToast(ERROR_TOAST_TEXT);
    else {
      const name = `mentoring_journey_completed(${getRandomNumber(0, 999)}).pdf`;
      await saveToPhone({ name, content: { base64 } });
    }
  } catch (reason) {
    showToast(firstTitle(reason) || ERROR_TOAST_TEXT, { long: true });
  }
};
