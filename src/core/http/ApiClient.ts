import axios, { type AxiosError, type AxiosResponse } from "axios";
import { Config } from "../Config";
import { authorization, tokenHeader } from "../session/authorization";
import { madeSound } from "../sound";
import { deviceStorage } from "../storage";
import { type Failure, noReply } from "./failure";
import type { RequestBody } from "./jsonApi";
import { withPatience } from "./withPatience";

/** What a successful request gives. `data` is missing where the server answered without a body. */
export interface Reply<Body> {
  status: number;
  headers: Record<string, unknown>;
  data: Body;
}

interface Patience {
  /** After so long the request counts as failed. */
  secondsWithoutAnswer?: number;
}

const http = axios.create({
  headers: { "Cache-Control": "no-cache" },
  // Only what cannot be read as JSON stays text, and `received` refuses that.
  responseType: "json",
});

const root = () => `${Config.BASE_URL.replace(/\/+$/, "")}/`;
const addressOf = (path: string) => (/^https?:\/\//.test(path) ? path : root() + path.replace(/^\/+/, ""));

async function signedIn(): Promise<Record<string, string>> {
  const token = await authorization();
  const projectId = token && (await deviceStorage.readOrFail("PROJECT_ID"));
  return {
    ...(token ? { Authorization: token } : {}),
    ...(projectId ? { "project-id": projectId } : {}),
  };
}

async function headersNow(address: string, token: string | undefined): Promise<Record<string, string>> {
  // Addresses also come out of documents: who the user is concerns nobody but our server.
  if (!address.startsWith(root())) return {};
  const language = await deviceStorage.readOrFail("ENGLISH");
  return {
    ...(language === "en" || language === "cy" ? { "accept-language": language } : {}),
    ...(token === undefined ? await signedIn() : { Authorization: tokenHeader(token) }),
  };
}

function received<Body>({ status, headers, data }: AxiosResponse<unknown>): Reply<Body> {
  // A page instead of a document comes from a hotspot's sign-in page, say, not from the server.
  if (typeof data === "string" && data.trim() !== "") throw noReply();
  return { status, headers: { ...headers }, data: (madeSound(data) || undefined) as Body };
}

/** The reply where there is one, else the network entries. */
function errorParser(reply: AxiosResponse<unknown> | undefined): Failure {
  if (!reply) return noReply();
  const { status, data } = reply;
  return { status, data: typeof data === "object" && data !== null ? madeSound(data) : {} };
}

async function send<Body>(
  method: string,
  path: string,
  body?: RequestBody | object | string,
  { token, secondsWithoutAnswer = 60 }: Patience & { token?: string } = {},
): Promise<Reply<Body>> {
  let reply: AxiosResponse<unknown>;
  try {
    const url = addressOf(path);
    const headers = await headersNow(url, token);
    const contentType = body === undefined ? {} : { "Content-Type": "application/vnd.api+json" };
    const data = body === undefined || typeof body === "string" ? body : JSON.stringify(body);
    reply = await withPatience(secondsWithoutAnswer, (signal, signOfLife) =>
      http.request({
        method,
        url,
        data,
        headers: { ...headers, ...contentType },
        signal,
        onDownloadProgress: signOfLife,
      }),
    );
  } catch (reason) {
    throw errorParser((reason as AxiosError).response);
  }
  return received<Body>(reply);
}

/** The one way to the REST server. It never retries, never shows anything and never changes the store. */
export const ApiClient = {
  /** `token` stands in for the stored sign-in, for a session that is not the device's own yet. */
  httpGet: <Body>(path: string, options?: { token?: string }) => send<Body>("GET", path, undefined, options),
  httpDelete: <Body>(path: string) => send<Body>("DELETE", path),
  httpPost: <Body>(path: string, body?: RequestBody | object | string, patience?: Patience) =>
    send<Body>("POST", path, body, patience),
  httpPut: <Body>(path: string, body: RequestBody | object | string) => send<Body>("PUT", path, body),
  httpPatch: <Body>(path: string, body: RequestBody | object | string) => send<Body>("PATCH", path, body),
};
