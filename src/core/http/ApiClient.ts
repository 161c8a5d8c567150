import { Config } from "../Config";
import { cleaned } from "../incoming";
import { heardBeforeLeaving } from "../running/beforeLeaving";
import { authorization, tokenHeader } from "../session/authorization";
import { deviceStorage } from "../storage";
import { type Failure, noReply } from "./failure";
import type { RequestBody } from "./jsonApi";
import { onAnyNetwork } from "./readsUnderWay";
import { withPatience } from "./withPatience";

/** `data` is undefined when the server answers without a body. */
export interface Reply<Body> {
  status: number;
  headers: Record<string, unknown>;
  data: Body;
}

interface Patience {
  /** Timeout without any data from the server */
  secondsWithoutAnswer?: number;
}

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
  // Addresses can come from server documents: never send the token to another host.
  if (!address.startsWith(root())) return {};
  const language = await deviceStorage.readOrFail("ENGLISH");
  return {
    ...(language === "en" || language === "cy" ? { "accept-language": language } : {}),
    ...(token === undefined ? await signedIn() : { Authorization: tokenHeader(token) }),
  };
}

/** Text that isn't JSON is returned as it is. */
function contentOf(text: string): unknown {
  try {
    return cleaned(JSON.parse(text));
  } catch {
    return text;
  }
}

function received<Body>({ ok, status, headers }: Response, content: unknown): Reply<Body> {
  if (!ok) {
    const data = typeof content === "object" && content !== null ? content : {};
    throw { status, data } satisfies Failure;
  }
  // Captive portal: a Wi-Fi hotspot answers with its sign-in page in place of JSON. Treat this as offline.
  if (typeof content === "string" && content.trim() !== "") throw noReply();
  return { status, headers: Object.fromEntries(headers), data: (content || undefined) as Body };
}

async function send<Body>(
  method: string,
  path: string,
  body?: RequestBody | object | string,
  {
    token,
    secondsWithoutAnswer = 60,
    controller,
  }: Patience & { token?: string; controller?: AbortController } = {},
): Promise<Reply<Body>> {
  let reply: Response;
  let text: string;
  try {
    const url = addressOf(path);
    const headers = {
      Accept: "application/json, text/plain, */*",
      "Cache-Control": "no-cache",
      ...(await headersNow(url, token)),
      ...(body === undefined ? {} : { "Content-Type": "application/vnd.api+json" }),
    };
    const content = typeof body === "object" ? JSON.stringify(body) : body;
    const ask = async (signal: AbortSignal, signOfLife: () => void): Promise<[Response, string]> => {
      const answer = await fetch(url, { method, headers, body: content, signal });
      // The headers have arrived: restart the timeout for the body.
      signOfLife();
      return [answer, await answer.text()];
    };
    [reply, text] = await withPatience(secondsWithoutAnswer, ask, controller);
  } catch {
    throw noReply();
  }
  return received<Body>(reply, contentOf(text));
}

const change = <Body>(...request: Parameters<typeof send>) => heardBeforeLeaving(send<Body>(...request));

/**
 * The only client for the REST server. No messages, no changes to the store, and no retries but for reads that a change
 * of networks has cut off: callers do that.
 */
export const ApiClient = {
  /**
   * `token` replaces the stored token, for a session that isn't saved on the device yet. `once`: never repeated, because
   * the server gives its answer only the first time.
   */
  httpGet: <Body>(path: string, { token, once }: { token?: string; once?: boolean } = {}) =>
    onAnyNetwork((controller) => send<Body>("GET", path, undefined, { token, controller }), { once }),
  /** A POST that changes nothing and only asks for what is calculated: treated like a GET. */
  httpQuery: <Body>(path: string, body: RequestBody) =>
    onAnyNetwork((controller) => send<Body>("POST", path, body, { controller })),
  httpDelete: <Body>(path: string, patience?: Patience) => change<Body>("DELETE", path, undefined, patience),
  httpPost: <Body>(path: string, body?: RequestBody | object | string, patience?: Patience) =>
    change<Body>("POST", path, body, patience),
  httpPut: <Body>(path: string, body: RequestBody | object | string) => change<Body>("PUT", path, body),
  httpPatch: <Body>(path: string, body: RequestBody | object | string) => change<Body>("PATCH", path, body),
};
