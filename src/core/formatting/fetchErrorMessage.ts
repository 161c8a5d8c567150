import { Constants } from "../Constants";
import type { Failure } from "../http";
import { Strings } from "../texts";

const { HTTP_ERROR_CODE, SERVER_NOT_FOUND, UNAUTHORIZED_ACCESS_CODE, REQ_FAILED } = Constants;

/** What to say of a failed request; the number 401 where the caller has to act on it instead. */
export function fetchErrorMessage({ status, data }: Failure): string | typeof UNAUTHORIZED_ACCESS_CODE {
  if (status === undefined) return Strings.NETWORK_ERROR;
  if (status === UNAUTHORIZED_ACCESS_CODE) return UNAUTHORIZED_ACCESS_CODE;
  const said = typeof data?.error === "object" ? data.error?.message : data?.error;
  return status === HTTP_ERROR_CODE || status === SERVER_NOT_FOUND || !said ? REQ_FAILED : said;
}
