import { saveToPhone } from "../core/device";
import { getRandomNumber } from "../core/formatting";
import { requestBody } from "../core/http";
import { showToast } from "../core/messages";
import { membership } from "../core/project";
import type { Thunk } from "../core/state";
import { Strings } from "../core/texts";
import { certficateDownload } from "./badges";

/** Fetches a mentee's certificate of participation and saves it on the phone; says how it went. */
export const downloadCertificate = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { id, attributes } = membership(getState()) ?? {};
  if (!id) return;
  const project = { project_id: String(attributes?.project_id), project_user_id: id };
  const reply = await dispatch(certficateDownload(requestBody("gamification_certificates", project))).catch(
    () => undefined,
  );
  // The request has said what went wrong.
  if (!reply) return;
  const base64 = reply.data?.attributes?.certificate_pdf;
  if (!base64) {
    showToast(Strings.ACHIEVEMENT_SCREEN.MISSION_ACCOMPLISHED_TOAST_TEXT);
    return;
  }
  const name = `mentoring_journey_completed(${getRandomNumber(0, 999)}).pdf`;
  await saveToPhone({ name, content: { base64 } });
};
