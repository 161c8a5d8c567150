import { Endpoints } from "../core/Endpoints";
import { Abandoned, ApiClient, type RecordDocument, requestBody } from "../core/http";
import { membership } from "../core/project";
import { type RemoteState, remoteAction, remoteReducer, type Slice } from "../core/remote";
import type { RootState } from "../core/state";
import type { ProgrammeCertificate } from "./records";

type CertificateDocument = RecordDocument<ProgrammeCertificate>;

/** The certificate for completing an automated programme. */
export const getOffBoardingCertificate = remoteAction("OFF_BOARDING_CERTIFICATE", {
  async call(_: undefined, { getState }) {
    const { id, attributes } = membership(getState()) ?? {};
    if (!id) throw new Abandoned("The membership is not loaded");
    const body = { project_id: attributes?.project_id, project_user_id: id };
    return ApiClient.httpPost<CertificateDocument>(
      `${Endpoints.OFF_BOARDINGS_CERTIFICATE}/`,
      requestBody("automation_certificates", body),
    );
  },
  payload: "getOffBoardingCertificatePayload",
});
export const certificateReducer: Slice<RemoteState<"getOffBoardingCertificatePayload", CertificateDocument>> =
  remoteReducer(getOffBoardingCertificate);

/** A PNG as base64, in the format of `handleDownload`. Undefined until it is loaded. */
export const certificateImage = (state: RootState) =>
  state.getOffBoardingCertificateReducer.getOffBoardingCertificatePayload?.data?.attributes
    ?.certificate_img || undefined;
