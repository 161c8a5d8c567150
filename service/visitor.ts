import { DEMONSTRATION_PASSWORD, type Service } from "./index.ts";

type Attributes = Record<string, unknown>;
// biome-ignore lint/suspicious/noExplicitAny: tests read replies of every shape
export type Reply = { status: number; body: any };

/** An HTTP client for the service's own tests, which sends requests like the app. */
export async function visitor(service: Service, firstName?: string) {
  const headers: Record<string, string> = { "content-type": "application/vnd.api+json" };

  async function send(method: string, path: string, attributes?: Attributes): Promise<Reply> {
    const response = await fetch(service.config.BASE_URL + path, {
      method,
      headers,
      ...(attributes && { body: JSON.stringify({ data: { type: path.split("/")[0], attributes } }) }),
    });
    const text = await response.text();
    return { status: response.status, body: text ? JSON.parse(text) : undefined };
  }

  let sessionId = "";
  if (firstName) {
    const { body } = await send("POST", "sessions", {
      email_or_phone_number: `${firstName.toLowerCase()}@example.org`,
      password: DEMONSTRATION_PASSWORD,
    });
    sessionId = body.data.id;
    headers.authorization = `Token token="${body.data.attributes.token}"`;
  }
  return {
    sessionId,
    headers,
    get: (path: string) => send("GET", path),
    post: (path: string, attributes: Attributes = {}) => send("POST", path, attributes),
    patch: (path: string, attributes: Attributes) => send("PATCH", path, attributes),
    put: (path: string, attributes: Attributes) => send("PUT", path, attributes),
    delete: (path: string) => send("DELETE", path),
  };
}
