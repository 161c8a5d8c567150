import { Constants } from "../Constants";
import type { Failure } from "../http";
import { Strings } from "../texts";

const { HTTP_ERROR_CODE, SERVER_NOT_FOUND, UNAUTHORIZED_ACCESS_CODE, REQ_FAILED } = Constants;

/** The error text for a failed request, or the number 401, which the caller has to handle. */
export function fetchErrorMessage({ status, data }: Failure): string | typeof UNAUTHORIZED_ACCESS_CODE {
  if (status === undefined) return Strings.NETWORK_ERROR;
  if (status === UNAUTHORIZED_ACCESS_CODE) return UNAUTHORIZED_ACCESS_CODE;
  const said = typeof data?.error === "object" ? data.error?.message : data?.error;
  return status === HTTP_ERROR_CODE || status === SERVER_NOT_FOUND || !said ? REQ_FAILED : said;
}
